import { plainPhone } from '../services/utils/plainText';

/** What a search asks for: a name without the blanks that were pasted with it, a mobile number as it is stored. */
export function searchedText(text: string) {
  const phone = plainPhone(text);
  return /^1\d{10}$/.test(phone) ? phone : text.trim();
}
