import Big from 'big.js';

const AMOUNT = /^-?(\d+\.?\d*|\.\d+)$/;

/** Converts fen to yuan without superfluous zeros: 12345 becomes "123.45", 100 becomes "1". A missing amount gives an empty text. */
export const fenToYuan = (fen?: number | string | null) => (fen == null || fen === '' ? '' : new Big(fen).div(100).toFixed());

/** Converts a typed amount to whole fen. Undefined if it isn't a number. */
export function yuanToFen(yuan: number | string) {
  const text = String(yuan).trim();
  return AMOUNT.test(text) ? new Big(text).times(100).round().toNumber() : undefined;
}
