export const MOST = 999999;

export const PRICE = /^\d{1,9}(\.\d*)?$/;
export const WHOLE = /^\d+$/;

/** Amounts are pasted with commas between their thousands. */
export const withoutCommas = (text: string) =>
  /^\s*\d{1,3}([,，]\d{3})+(\.\d*)?\s*$/.test(text) ? text.replace(/[\s,，]/g, '') : text.trim();

/** The price at the start of a text, in fen: cut to whole ones, never rounded. */
export function priceInFen(text: string) {
  const [, yuan, fen] = /^(\d*)\.?(\d{0,2})/.exec(text)!;
  return Math.min(Number(yuan) * 100 + Number(fen.padEnd(2, '0')), MOST * 100);
}
