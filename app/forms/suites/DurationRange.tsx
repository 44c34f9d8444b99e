import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { notice } from '../../services/notices/notice';
import type { EngineServices } from '../contract';
import { FieldRow } from '../rows';
import { DateEntry } from '../rows/DateEntry';
import { constant } from '../template/constant';
import { useQuestion } from './Question';
import { ShownRow } from './ShownRow';

const { DATE_TYPE, DURATION_UNIT } = constant;

export interface TimeSpan {
  /** ISO texts, empty until they are picked. */
  startTime: string;
  endTime: string;
  /** Counted by the platform. Missing until it has answered for these two times. */
  duration?: number;
}

interface DurationRangeProps extends Pick<EngineServices, 'getTimeDuration'> {
  unit?: number;
  /** How many days from today can be picked at most. */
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

/** A leave in days is sent from midnight, even if the user had picked times of day before changing the type. */
function spanOf({ start, end }: Dates, unit?: number): TimeSpan {
  const textOf = (date?: Date) =>
    date
      ? dayjs(date)
          .startOf(unit === DURATION_UNIT.HOUR ? 'minute' : 'day')
          .toISOString()
      : '';
  return { startTime: textOf(start), endTime: textOf(end) };
}

const dateOf = (text?: string) => (text ? dayjs(text).toDate() : undefined);

/** A day that was picked without a time counts to its end, also when its hours are asked for later. */
const endOf = (date?: Date, unit?: number) => (date && unit !== DURATION_UNIT.HOUR ? dayjs(date).endOf('day').toDate() : date);

/** Start and end of a leave or a trip, with the working time between them. */
export function DurationRange({ unit, reach, getTimeDuration, initialSpan, onChange }: DurationRangeProps) {
  const [dates, setDates] = useState<Dates>(() => ({
    start: dateOf(initialSpan?.startTime),
    end: endOf(dateOf(initialSpan?.endTime), unit),
  }));
  /** A new object for each change, so that going back to an earlier type asks again. */
  const asked = useMemo(() => ({ dates, unit }), [dates, unit]);
  const [answer, setAnswer] = useState({ asked, duration: initialSpan?.duration });
  const [today] = useState(() => dayjs());
  const question = useQuestion();
  const isAnswered = answer.asked === asked && answer.duration !== undefined;

  const pick = (picked: Dates) => {
    const next = { ...dates, ...picked };
    setDates(next);
    onChange?.(spanOf(next, unit));
  };

  const take = useEffectEvent((duration: number) => {
    setAnswer({ asked, duration });
    onChange?.({ ...spanOf(dates, unit), duration });
  });

  const ask = useEffectEvent(() => {
    const { startTime, endTime } = spanOf(dates, unit);
    question.drop();
    if (!startTime || !endTime || endTime < startTime || isAnswered) return;
    if (unit === undefined) return notice.text('请选择请假类型');
    question.ask(() => getTimeDuration!(startTime, endTime, unit), take);
  });
  useEffect(() => ask(), [asked]);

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
          onChange={(end) => pick({ end: endOf(end, unit) })}
        />
      </FieldRow>
      <ShownRow label="时长" text={isAnswered ? durationText(answer.duration, unit) : ''} />
    </>
  );
}
