import dayjs from 'dayjs';
import type { ParentRecord } from '../../../services/parents/ParentRecord';

const NOT_THIS_WEEK = { title: '本周未呼出', backgroundColor: '#FFDEDE', textColor: '#F17069' };

/** Tells how recently a parent was called. The limits are worked out once for a whole list. */
export function callStatusAt(moment = dayjs()) {
  const today = moment.startOf('day');
  const endOfToday = moment.endOf('day').valueOf();
  const buckets = [
    { start: today, title: '今日呼出', backgroundColor: '#E6F3DA', textColor: '#6AC116' },
    { start: today.subtract(1, 'day'), title: '昨日呼出', backgroundColor: '#D3F3FE', textColor: '#12BEFF' },
    { start: today.subtract((today.day() + 6) % 7, 'day'), title: '本周呼出', backgroundColor: '#FFEFC9', textColor: '#FD8A00' },
  ].map(({ start, ...look }) => ({ start: start.valueOf(), ...look }));

  return ({ lastContactTime, lastContactSuccess }: Pick<ParentRecord, 'lastContactTime' | 'lastContactSuccess'>) => {
    const time = lastContactTime ? dayjs(lastContactTime).valueOf() : NaN;
    const bucket = time <= endOfToday && buckets.find(({ start }) => time > start);
    if (!bucket) return NOT_THIS_WEEK;
    const { title, backgroundColor, textColor } = bucket;
    return { title: lastContactSuccess === false ? `${title}未接通` : title, backgroundColor, textColor };
  };
}
