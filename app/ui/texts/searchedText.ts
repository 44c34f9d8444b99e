import { plainPhone } from '../../services/utils/plainText';

/** Cleans a search text: blanks around it are removed, and a mobile number is written as it is stored. */
export function searchedText(text: string) {
  const phone = plainPhone(text);
  return /^1\d{10}$/.test(phone) ? phone : text.trim();
}
