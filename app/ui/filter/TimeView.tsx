import { DatePicker } from '@ant-design/react-native';
import type { DatePickerPropsType } from '@ant-design/react-native/lib/date-picker/PropsType';
import dayjs from 'dayjs';
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { notice } from '../../services/notice';
import { theme } from '../theme';
import { useWheel } from '../useWheel';
import { RangeRow } from './RangeRow';

type Time = Date | string | number | null;

const PRECISION = { date: 'day', datetime: 'minute' } as const;

interface TimeViewProps {
  timeText?: string;
  initialStartTime?: Time;
  initialEndTime?: Time;
  onChangeStartDate?: (date: Date) => void;
  onChangeEndDate?: (date: Date) => void;
  format?: string;
  mode?: keyof typeof PRECISION;
  minDate?: Date;
  maxDate?: Date;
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

/** A date range of a filter screen. */
export function TimeView({
  timeText,
  initialStartTime,
  initialEndTime,
  onChangeStartDate,
  onChangeEndDate,
  format = 'YYYY-MM-DD',
  mode = 'date',
  minDate = dayjs().subtract(1, 'year').startOf('year').toDate(),
  maxDate = dayjs().add(1, 'year').endOf('year').toDate(),
  ...layout
}: TimeViewProps) {
  const [start, setStart] = useDate(initialStartTime);
  const [end, setEnd] = useDate(initialEndTime);
  const [today] = useState(() => new Date());

  const pickStart = (date: Date) => {
    if (end && dayjs(date).isAfter(end, PRECISION[mode])) {
      notice.text('开始时间必须小于结束时间');
      return;
    }
    setStart(date);
    onChangeStartDate?.(date);
  };
  const pickEnd = (date: Date) => {
    setEnd(date);
    onChangeEndDate?.(date);
  };

  const box = (placeholder: string, value: Date | undefined, earliest: Date, onPick: (date: Date) => void) => (
    <DateBox
      text={value && dayjs(value).format(format)}
      placeholder={placeholder}
      value={value ?? today}
      precision={PRECISION[mode]}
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

function DateBox({ text, placeholder, ...picker }: DatePickerPropsType & { text?: string; placeholder: string }) {
  const { wheel, isMounted, open } = useWheel();
  return (
    <>
      {isMounted && <DatePicker {...picker} {...wheel} />}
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
