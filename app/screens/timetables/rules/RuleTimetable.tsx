import type { ReactNode } from 'react';
import { CalendarButton } from '../../../crm/lessons/CalendarButton';
import { Header } from '../../../navigation/ScreenFrame';
import { OnFocus } from '../../../ui/views/OnFocus';
import { ScheduleView } from '../week/ScheduleView';
import { calendarStyle } from '../week/sizes';
import type { PreScheduleStore } from './PreScheduleStore';
import { SlotRuleSheet } from './SlotRuleSheet';

interface RuleTimetableProps {
  store: PreScheduleStore;
  /** Says above the week whose it is. */
  children: ReactNode;
  emptyText: string;
}

/** A timetable whose slots get rules. It loads whenever it comes to the front, because other screens change the rules. */
export const RuleTimetable = ({ store, children, emptyText }: RuleTimetableProps) => (
  <>
    <Header headerRight={() => <CalendarButton style={calendarStyle} onChange={store.onSelectDate} />} />
    <OnFocus run={store.fetchData} />
    {children}
    <ScheduleView
      store={store.week}
      onWeekChange={store.onSelectDate}
      onClickSchedule={store.onClickSchedule}
      onPickerChange={store.onClickSchedule}
      emptyText={emptyText}
    />
    <SlotRuleSheet store={store} />
  </>
);
