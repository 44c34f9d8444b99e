import { Picker } from '@ant-design/react-native';
import type { PickerValue } from '@ant-design/react-native/lib/picker-view/PropsType';
import dayjs, { type ConfigType, type Dayjs } from 'dayjs';
import { useMemo, useState } from 'react';
import { useWheel } from './useWheel';

/** How far the wheels go when their screen sets no limit. */
const EARLIEST = '1970-01-01';
const LATEST = '2120-01-01';

const units = ['year', 'month', 'date', 'hour', 'minute'] as const;

type Unit = (typeof units)[number];

const precisions = { year: 'year', month: 'month', date: 'date', datetime: 'minute' } as const;

const labels: Record<Unit, (value: number) => string> = {
  year: (year) => `${year}年`,
  month: (month) => `${month + 1}月`,
  date: (date) => `${date}日`,
  hour: (hour) => `${String(hour).padStart(2, '0')}时`,
  minute: (minute) => `${String(minute).padStart(2, '0')}分`,
};

/** One that depends on the present, such as "not before now", is a function: it is asked when the wheels open. */
export type DateLimit = ConfigType | (() => ConfigType);

export interface DateWheelOptions {
  type?: keyof typeof precisions;
  /** The date at which the wheels open; now by default. */
  value?: ConfigType;
  minDate?: DateLimit;
  maxDate?: DateLimit;
  onChange: (date: Date) => unknown;
}

interface Turned {
  date: Dayjs;
  first: Dayjs;
  last: Dayjs;
}

const limitOf = (limit: DateLimit, otherwise: string) => dayjs((typeof limit === 'function' ? limit() : limit) || otherwise);

const earlier = (one: Dayjs, other: Dayjs) => (one.isBefore(other) ? one : other);
const later = (one: Dayjs, other: Dayjs) => (one.isAfter(other) ? one : other);

/** A date that was turned past a limit stops there. */
const stopped = ({ date, first, last }: Turned): Turned => ({ date: earlier(later(date, first), last), first, last });

/** What a wheel offers, with the wheels on its left where they are. */
function optionsOf(unit: Unit, { date, first, last }: Turned) {
  const around = units[units.indexOf(unit) - 1];
  const from = !around || date.isSame(first, around) ? first : date.startOf(around);
  const to = !around || date.isSame(last, around) ? last : date.endOf(around);
  return Array.from({ length: to.get(unit) - from.get(unit) + 1 }, (_, index) => {
    const value = from.get(unit) + index;
    return { value, label: labels[unit](value) };
  });
}

/** The wheels of a date, for a row or button that opens them: it draws `wheels` beside itself. */
export function useDateWheel({ type = 'date', value, minDate, maxDate, onChange }: DateWheelOptions) {
  const { wheel, isMounted, open } = useWheel();
  const [turned, setTurned] = useState<Turned>();
  const precision = precisions[type];
  const shown = useMemo(() => units.slice(0, units.indexOf(precision) + 1), [precision]);
  // The kit turns its wheels back when it is given new lists.
  const lists = useMemo(
    () => turned && { data: shown.map((unit) => optionsOf(unit, turned)), value: shown.map((unit) => turned.date.get(unit)) },
    [shown, turned],
  );

  const openNow = () => {
    const last = limitOf(maxDate, LATEST);
    const first = earlier(limitOf(minDate, EARLIEST), last);
    setTurned(stopped({ date: dayjs(value || undefined), first, last }));
    open();
  };
  // Wheels that are stopped together report one after the other.
  const turn = (values: PickerValue[], index: number) =>
    setTurned((before) => before && stopped({ ...before, date: before.date.set(shown[index], Number(values[index])) }));
  const confirm = ({ date, first }: Turned) => {
    const chosen = date.startOf(precision);
    onChange((type === 'datetime' ? later(chosen, first) : chosen).toDate());
  };

  const wheels = isMounted && turned && (
    <Picker {...wheel} {...lists!} cascade={false} cols={shown.length} onPickerChange={turn} onChange={() => confirm(turned)} />
  );
  return { wheels, open: openNow };
}
