import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { notice } from '../../services/notices/notice';
import { calendarRange } from '../../services/timetables/weeks';
import { theme } from '../theme';
import { type DateWheelOptions, useDateWheel } from '../wheels/useDateWheel';
import { RangeRow } from './RangeRow';

type Time = Date | string | number | null;

interface TimeViewProps {
  timeText?: string;
  initialStartTime?: Time;
  initialEndTime?: Time;
  onChangeStartDate?: (date: Date) => void;
  onChangeEndDate?: (date: Date) => void;
  format?: string;
  mode?: 'date' | 'datetime';
  last?: boolean;
  style?: StyleProp<ViewStyle>;
  leftStyle?: StyleProp<ViewStyle>;
  rightStyle?: StyleProp<ViewStyle>;
}

const toDate = (time?: Time) => (time || time === 0 ? dayjs(time).toDate() : undefined);

/** The date that is shown. It follows the screen's value when that changes. */
function useDate(initial?: Time) {
  const state = useState(() => toDate(initial));
  const [, setDate] = state;
  const stamp = toDate(initial)?.getTime();
  useEffect(() => setDate(stamp === undefined ? undefined : new Date(stamp)), [stamp, setDate]);
  return state;
}

/** A date range of a filter screen. A day that was picked as its end belongs to it. */
export function TimeView({
  timeText,
  initialStartTime,
  initialEndTime,
  onChangeStartDate,
  onChangeEndDate,
  format = 'YYYY-MM-DD',
  mode = 'date',
  ...layout
}: TimeViewProps) {
  const [start, setStart] = useDate(initialStartTime);
  const [end, setEnd] = useDate(initialEndTime);
  const { minDate, maxDate } = calendarRange();

  const pickStart = (date: Date) => {
    if (end && dayjs(date).isAfter(end)) {
      notice.text('开始时间必须小于结束时间');
      return;
    }
    setStart(date);
    onChangeStartDate?.(date);
  };
  const pickEnd = (picked: Date) => {
    const date = mode === 'date' ? dayjs(picked).endOf('day').toDate() : picked;
    setEnd(date);
    onChangeEndDate?.(date);
  };

  const box = (placeholder: string, value: Date | undefined, earliest: Date, onPick: (date: Date) => void) => (
    <DateBox
      text={value && dayjs(value).format(format)}
      placeholder={placeholder}
      value={value}
      type={mode}
      minDate={earliest}
      maxDate={maxDate}
      onChange={onPick}
    />
  );
  return (
    <RangeRow
      {...layout}
      title={timeText}
      start={box('开始日期', start, minDate, pickStart)}
      end={box('结束日期', end, start ?? minDate, pickEnd)}
    />
  );
}

function DateBox({ text, placeholder, ...picker }: DateWheelOptions & { text?: string; placeholder: string }) {
  const { wheels, open } = useDateWheel(picker);
  return (
    <>
      {wheels}
      <TouchableOpacity accessibilityRole="button" style={styles.box} onPress={open}>
        <Text numberOfLines={1} style={[styles.date, !text && styles.placeholder]}>
          {text ?? placeholder}
        </Text>
      </TouchableOpacity>
    </>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, justifyContent: 'center' },
  date: { textAlign: 'center', fontSize: 13, color: theme.color_text_paragraph },
  placeholder: { color: theme.color_text_placeholder },
});
