import Big from 'big.js';
import { plainNumber } from './plainText';

/** There is nothing smaller than a fen. */
const AMOUNT = /^-?\d+(\.\d{1,2})?$/;

/** Fen in yuan, as short as it can be written: 12345 is "123.45", 100 is "1". What is missing stays empty. */
export const fenToYuan = (fen?: number | string | null) => (fen == null || fen === '' ? '' : new Big(fen).div(100).toFixed());

/** An amount in yuan, in fen. Gives nothing for a typed text that is no amount, such as one with three decimals. */
export function yuanToFen(yuan: number | string) {
  const text = typeof yuan === 'number' ? yuan.toFixed(2) : plainNumber(yuan);
  return AMOUNT.test(text) ? new Big(text).times(100).toNumber() : undefined;
}
