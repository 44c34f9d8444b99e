import { NumberConverter } from '../services/utils';

const MOST_CHARACTERS = 16;

/** A typed amount in capital numerals; nothing for what is no number. */
export function inCapitals(amount: string) {
  if (/[a-z]/i.test(amount) || Number.isNaN(Number(amount))) return '';
  return amount.length > MOST_CHARACTERS ? '大写转换最多支持16位数的金额!' : NumberConverter.toMoney(amount);
}
