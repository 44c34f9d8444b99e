import Big from 'big.js';

const AMOUNT = /^-?(\d+\.?\d*|\.\d+)$/;

/** Fen in yuan, as short as it can be written: 12345 is "123.45", 100 is "1". What is missing stays empty. */
export const fenToYuan = (fen?: number | string | null) => (fen == null || fen === '' ? '' : new Big(fen).div(100).toFixed());

/** An amount as somebody typed it, in whole fen; nothing unless it is a number. */
export function yuanToFen(yuan: number | string) {
  const text = String(yuan).trim();
  return AMOUNT.test(text) ? new Big(text).times(100).round().toNumber() : undefined;
}
