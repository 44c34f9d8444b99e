import dayjs from 'dayjs';
import { fenToYuan } from '../../services/utils/money';
import { textOf } from './shapes';

/** Reads a stored time. Values that are no time give nothing, while the date library would read a missing one as now. */
export function momentOf(value: unknown) {
  if (!value || !(typeof value === 'string' || typeof value === 'number' || value instanceof Date)) return undefined;
  const moment = dayjs(value);
  return moment.isValid() ? moment : undefined;
}

export const formatTime = (value: unknown, format = 'YYYY/MM/DD HH:mm') => momentOf(value)?.format(format) ?? '';

export const formatDate = (value: unknown, format = 'YYYY/MM/DD') => formatTime(value, format);

/** Shows fen as yuan. Both 0 and a missing amount give an empty text. */
export const formatAmount = (fen: unknown) => (Number(textOf(fen)) ? fenToYuan(Number(fen)) : '');
