const DIGITS = '零壹贰叁肆伍陆柒捌玖';

const UNITS = [
  [8, '亿'],
  [4, '万'],
  [3, '仟'],
  [2, '佰'],
  [1, '拾'],
] as const;

/** `digits` has no leading zeros. */
function read(digits: string): string {
  const [size, unit] = UNITS.find(([places]) => digits.length > places) ?? [];
  if (!size) return digits && DIGITS[Number(digits)];
  const rest = digits.slice(-size).replace(/^0+/, '');
  return read(digits.slice(0, -size)) + unit + (rest && rest.length < size ? '零' : '') + read(rest);
}

export const NumberConverter = {
  /** Writes an amount in yuan in capital numerals, as on receipts. The amount is handled as text, so that no digit is lost. */
  toMoney(amount: string | number) {
    const [, sign, digits, decimals = ''] = /^\s*([+-]?)0*(\d*)\.?(\d*)/.exec(String(amount))!;
    const [jiao, fen] = decimals.padEnd(2, '0');
    const yuan = digits && `${read(digits)}元`;
    const tenths = jiao === '0' ? (yuan && fen !== '0' ? '零' : '') : `${DIGITS[Number(jiao)]}角`;
    const hundredths = fen === '0' ? '' : `${DIGITS[Number(fen)]}分`;
    const change = tenths + hundredths;
    return (sign === '-' ? '负' : '') + (yuan || (change ? '' : '零元')) + (change || '整');
  },
};
