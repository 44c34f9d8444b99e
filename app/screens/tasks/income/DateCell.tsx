import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, useWindowDimensions } from 'react-native';
import { now } from '../../../services/utils/days';
import { type DateWheelOptions, useDateWheel } from '../../../ui/wheels/useDateWheel';

interface DateCellProps extends Pick<DateWheelOptions, 'minDate' | 'onChange'> {
  /** Empty before a day was picked. */
  time: string;
  placeholder: string;
}

/** One end of a range; no day after today can be picked. */
export function DateCell({ time, placeholder, ...limits }: DateCellProps) {
  const date = time && dayjs(time).isValid() ? dayjs(time) : undefined;
  const { width } = useWindowDimensions();
  const { wheels, open } = useDateWheel({ ...limits, value: date, maxDate: now });
  return (
    <>
      {wheels}
      <TouchableOpacity accessibilityRole="button" style={[styles.cell, { width: width / 3 }]} onPress={open}>
        <Text style={styles.text}>{date?.format('YYYY/MM/DD') ?? placeholder}</Text>
      </TouchableOpacity>
    </>
  );
}

const styles = StyleSheet.create({
  cell: {
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 17,
    backgroundColor: '#F2F2F2',
  },
  text: { fontSize: 13, color: '#9B9B9B' },
});
