import { useEffect } from 'react';
import { CalendarButton } from '../../../crm/lessons/CalendarButton';
import { Header } from '../../../navigation/ScreenFrame';
import type { ScheduleCell } from '../week/mergeWeek';
import { ScheduleView } from '../week/ScheduleView';
import type { ScheduleViewStore } from '../week/ScheduleViewStore';
import { calendarStyle } from '../week/sizes';

interface LessonWeekProps {
  week: ScheduleViewStore;
  onClickSchedule: (cell: ScheduleCell) => void;
}

/** Somebody's lessons, week by week, with a calendar in the header. */
export function LessonWeek({ week, onClickSchedule }: LessonWeekProps) {
  useEffect(() => void week.load(), [week]);
  return (
    <>
      <Header headerRight={() => <CalendarButton style={calendarStyle} onChange={week.load} />} />
      <ScheduleView store={week} onWeekChange={week.load} onClickSchedule={onClickSchedule} />
    </>
  );
}
