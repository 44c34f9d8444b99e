import { plainNumber } from '../../../services/utils/plainText';

export const MOST = 999999;

export const PRICE = /^\d{1,9}(\.\d*)?$/;
export const WHOLE = /^\d+$/;

/** Removes separators such as in "1,500". A text like ".5" stays as it is, and is refused. */
export const plainPrice = (text: string) => (text.trim().startsWith('.') ? text : plainNumber(text));

/** The price at the start of a text, in fen: cut to whole ones, never rounded. */
export function priceInFen(text: string) {
  const [, yuan, fen] = /^(\d*)\.?(\d{0,2})/.exec(text)!;
  return Math.min(Number(yuan) * 100 + Number(fen.padEnd(2, '0')), MOST * 100);
}
