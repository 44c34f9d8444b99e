import dayjs from 'dayjs';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Calendar from 'react-native-calendars/src/calendar';
import XDate from 'xdate';
import type { DayMark } from './calendarMarks';

const dayNames = [...'日一二三四五六'];
const monthNames = Array.from({ length: 12 }, (_, month) => `${month + 1}月`);

const AttendanceCalendarLocale = {
  dayNames,
  dayNamesShort: dayNames,
  monthNames,
  monthNamesShort: monthNames,
  today: '今天',
  formatAccessibilityLabel: 'yyyy年M月d日 星期dddd',
};

XDate.locales.fr = AttendanceCalendarLocale;
XDate.defaultLocale = 'fr';
// Makes the calendar highlight the school's present day, not the phone's.
XDate.today = () => new XDate(dayjs().format('YYYY-MM-DD'));

const CalendarTheme = {
  selectedDayBackgroundColor: '#3296FA',
  dayTextColor: '#4a4a4a',
  todayTextColor: '#3296FA',
  textDayHeaderFontSize: 16,
  textSectionTitleColor: '#4a4a4a',
};

interface MonthGridProps {
  /** YYYY-MM */
  month: string;
  marks?: Record<string, DayMark>;
  onSelect: (day: string) => void;
}

export const GRID_HEIGHT = 326;

/** One month from Monday to Sunday. */
export const MonthGrid = memo(function MonthGrid({ month, marks, onSelect }: MonthGridProps) {
  return (
    <Calendar
      current={`${month}-01`}
      firstDay={1}
      hideArrows
      renderHeader={noTitle}
      showSixWeeks
      disableMonthChange
      theme={CalendarTheme}
      markedDates={marks}
      onDayPress={({ dateString }: { dateString: string }) => onSelect(dateString)}
      style={styles.grid}
    />
  );
});

const noTitle = () => null;

const styles = StyleSheet.create({ grid: { height: GRID_HEIGHT } });
