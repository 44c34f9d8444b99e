import dayjs from 'dayjs';
import { isMissing } from '../../services/utils/data';

const NOTHING = '暂无';

/** The text of a record's field, or "暂无" when it is missing. */
export const isStrNull = (value?: any): string => value || NOTHING;

export const isNumNull = (value?: any): string => value || '0';

export function isTimeNull(time?: any, nothing = NOTHING) {
  const date = dayjs(time);
  return isMissing(time) || !date.isValid() ? nothing : date.format('YYYY/MM/DD HH:mm');
}

export const isAmountNull = (fen?: any) => (isMissing(fen) ? '0元' : `${(fen / 100).toFixed(2)}元`);
