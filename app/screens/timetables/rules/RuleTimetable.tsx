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
  /** Above the week: whose it is. */
  children: ReactNode;
  emptyText: string;
}

/** Both timetables whose slots get rules. They load whenever they come to the front: other screens change the rules. */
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
