import { useEffect } from 'react';
import { CalendarButton } from '../../../crm/lessons/CalendarButton';
import { Header } from '../../../navigation/ScreenFrame';
import type { ScheduleCell } from '../week/mergeWeek';
import { ScheduleView } from '../week/ScheduleView';
import { calendarStyle } from '../week/sizes';
import type { LessonWeekStore } from './LessonWeekStore';

interface LessonWeekProps {
  store: Pick<LessonWeekStore<object>, 'week' | 'getScheduleData'>;
  onClickSchedule: (cell: ScheduleCell) => void;
}

/** Somebody's lessons, week by week, with a calendar in the header. */
export function LessonWeek({ store: { week, getScheduleData }, onClickSchedule }: LessonWeekProps) {
  useEffect(() => void getScheduleData(), [getScheduleData]);
  return (
    <>
      <Header headerRight={() => <CalendarButton style={calendarStyle} onChange={getScheduleData} />} />
      <ScheduleView store={week} onWeekChange={getScheduleData} onClickSchedule={onClickSchedule} />
    </>
  );
}
