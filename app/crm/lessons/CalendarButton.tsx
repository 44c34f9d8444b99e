import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { calendarRange } from '../../services/timetables/weeks';
import { Icon } from '../../ui/icons';
import { useDateWheel } from '../../ui/wheels/useDateWheel';

interface CalendarButtonProps {
  onChange: (date: Date) => unknown;
  /** The date at which the wheels open; today by default. */
  value?: Date;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Opens the wheels of a date, from the beginning of last year to the end of the next one. */
export function CalendarButton({
  onChange,
  value,
  children = <Icon name="rili1" size={20} color="#333333" />,
  style,
}: CalendarButtonProps) {
  const { wheels, open } = useDateWheel({ ...calendarRange(), value, onChange });
  return (
    <>
      {wheels}
      <TouchableOpacity accessibilityRole="button" accessibilityLabel="选择日期" hitSlop={12} style={style} onPress={open}>
        {children}
      </TouchableOpacity>
    </>
  );
}
