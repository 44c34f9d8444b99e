import { textOf } from '../shapes';

const MEGA = 1024 ** 2;
const GIGA = 1024 ** 3;
const TERA = 1024 ** 4;

const inUnit = (size: number, unit: number, name: string) => `${size === unit ? 1 : (size / unit).toFixed(2)}${name}`;

/** The size of an attachment. A text that is no number is shown as it stands. */
export function sizeText(stored: unknown) {
  const size = Number(textOf(stored));
  if (Number.isNaN(size)) return textOf(stored);
  if (size < MEGA) return `${(size / 1024).toFixed(2)}KB`;
  if (size < GIGA) return inUnit(size, MEGA, 'MB');
  return size < TERA ? inUnit(size, GIGA, 'GB') : '文件超过1TB';
}
