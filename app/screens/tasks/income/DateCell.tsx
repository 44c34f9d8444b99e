import { DatePicker } from '@ant-design/react-native';
import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { useWheel } from '../../../ui/useWheel';

interface DateCellProps {
  /** Empty before a day was picked. */
  time: string;
  placeholder: string;
  minDate: Date;
  onChange: (date: Date) => void;
}

/** One end of a range; no day after today can be picked. */
export function DateCell({ time, placeholder, minDate, onChange }: DateCellProps) {
  const { wheel, isMounted, open } = useWheel();
  const today = dayjs().endOf('day').toDate();
  const date = time && dayjs(time).isValid() ? dayjs(time) : undefined;
  const value = date?.isBefore(today) ? date.toDate() : today;
  return (
    <>
      {isMounted && <DatePicker {...wheel} precision="day" value={value} minDate={minDate} maxDate={today} onChange={onChange} />}
      <TouchableOpacity accessibilityRole="button" style={styles.cell} onPress={open}>
        <Text style={styles.text}>{date?.format('YYYY/MM/DD') ?? placeholder}</Text>
      </TouchableOpacity>
    </>
  );
}

const styles = StyleSheet.create({
  cell: {
    width: windowWidth / 3,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: '#F2F2F2',
  },
  text: { fontSize: 13, color: '#9B9B9B' },
});
