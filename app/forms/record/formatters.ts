import dayjs from 'dayjs';
import { fenToYuan } from '../../services/utils/money';
import { textOf } from './shapes';

/** The moment that a value means, if it means one: the date library itself reads a missing time as now. */
export function momentOf(value: unknown) {
  if (!value || !(typeof value === 'string' || typeof value === 'number' || value instanceof Date)) return undefined;
  const moment = dayjs(value);
  return moment.isValid() ? moment : undefined;
}

export const formatTime = (value: unknown, format = 'YYYY/MM/DD HH:mm') => momentOf(value)?.format(format) ?? '';

export const formatDate = (value: unknown, format = 'YYYY/MM/DD') => formatTime(value, format);

/** Fen as yuan; no amount and none to speak of are the same here. */
export const formatAmount = (fen: unknown) => (Number(textOf(fen)) ? fenToYuan(Number(fen)) : '');
