import Big from 'big.js';
import { plainNumber } from './plainText';

/** There is nothing smaller than a fen. */
const AMOUNT = /^-?\d+(\.\d{1,2})?$/;

/** Converts fen to yuan without superfluous zeros: 12345 becomes "123.45", 100 becomes "1". The platform leaves out amounts of 0. */
export const fenToYuan = (fen: number | string = 0) => new Big(fen).div(100).toFixed();

/** Converts a typed amount to whole fen. Undefined for what is no amount, such as one with three decimals. */
export function yuanToFen(yuan: number | string) {
  const text = typeof yuan === 'number' ? yuan.toFixed(2) : plainNumber(yuan);
  return AMOUNT.test(text) ? new Big(text).times(100).toNumber() : undefined;
}
