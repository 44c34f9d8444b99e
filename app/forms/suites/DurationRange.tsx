import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { notice } from '../../services/notice';
import type { EngineServices } from '../contract';
import { FieldRow } from '../rows';
import { DateEntry } from '../rows/DateEntry';
import { constant } from '../template/constant';
import { ShownRow } from './ShownRow';

const { DATE_TYPE, DURATION_UNIT } = constant;

export interface TimeSpan {
  /** ISO texts, empty until they are picked. */
  startTime: string;
  endTime: string;
  /** As the platform counts it; nothing while it has not said so for exactly these two. */
  duration?: number;
}

interface DurationRangeProps extends Pick<EngineServices, 'getTimeDuration'> {
  unit?: number;
  /** The most days from today that can be picked. */
  reach?: number;
  /** What was picked before. */
  initialSpan?: Partial<TimeSpan>;
  onChange?: (span: TimeSpan) => void;
}

interface Dates {
  start?: Date;
  end?: Date;
}

export const durationText = (duration: number | undefined, unit?: number) =>
  duration === undefined ? '' : `${duration}${unit === DURATION_UNIT.DAY ? '天' : '小时'}`;

/** Whole days begin at midnight, also after a time of day was picked for a type that is counted in hours. */
function spanOf({ start, end }: Dates, unit?: number): TimeSpan {
  const textOf = (date?: Date) =>
    date
      ? dayjs(date)
          .startOf(unit === DURATION_UNIT.HOUR ? 'minute' : 'day')
          .toISOString()
      : '';
  return { startTime: textOf(start), endTime: textOf(end) };
}

const dateOf = (text?: string) => (text ? new Date(text) : undefined);

/** Start and end of a leave or a trip, with the working time between them. */
export function DurationRange({ unit, reach, getTimeDuration, initialSpan, onChange }: DurationRangeProps) {
  const [dates, setDates] = useState<Dates>(() => ({ start: dateOf(initialSpan?.startTime), end: dateOf(initialSpan?.endTime) }));
  const [answer, setAnswer] = useState({ dates, unit, duration: initialSpan?.duration });
  const [today] = useState(() => dayjs());
  const isAnswered = answer.dates === dates && answer.unit === unit && answer.duration !== undefined;

  const pick = (picked: Dates) => {
    const next = { ...dates, ...picked };
    setDates(next);
    onChange?.(spanOf(next, unit));
  };

  const ask = useEffectEvent(async () => {
    const { startTime, endTime } = spanOf(dates, unit);
    return getTimeDuration!(startTime, endTime, unit!);
  });

  const take = useEffectEvent((duration: number) => {
    setAnswer({ dates, unit, duration });
    onChange?.({ ...spanOf(dates, unit), duration });
  });

  const isKnown = useEffectEvent(() => isAnswered);

  useEffect(() => {
    const { startTime, endTime } = spanOf(dates, unit);
    if (!startTime || !endTime || endTime < startTime || isKnown()) return;
    if (unit === undefined) return notice.text('请选择请假类型');
    let isCurrent = true;
    ask().then(
      (duration) => isCurrent && take(duration),
      // The client tells of a failure. Until the next pick there is no duration then.
      () => {},
    );
    return () => {
      isCurrent = false;
    };
  }, [dates, unit]);

  const type = unit === DURATION_UNIT.HOUR ? DATE_TYPE.DATETIME : DATE_TYPE.DATE;
  const earliest = reach && today.subtract(reach, 'day').startOf('day');
  const latest = reach && today.add(reach, 'day').endOf('day');
  return (
    <>
      <FieldRow>
        <DateEntry
          type={type}
          label="开始时间"
          placeholder="开始时间"
          required
          minDate={earliest || undefined}
          maxDate={dates.end ?? (latest || undefined)}
          value={dates.start}
          onChange={(start) => pick({ start })}
        />
      </FieldRow>
      <FieldRow>
        <DateEntry
          type={type}
          label="结束时间"
          placeholder="结束时间"
          required
          minDate={dates.start ?? (earliest || undefined)}
          maxDate={latest || undefined}
          value={dates.end}
          onChange={(end) => pick({ end })}
        />
      </FieldRow>
      <ShownRow label="时长" text={isAnswered ? durationText(answer.duration, unit) : ''} />
    </>
  );
}
