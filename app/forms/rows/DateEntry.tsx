import dayjs, { type ConfigType } from 'dayjs';
import type { FieldLabelProps } from '../../ui/rows/FieldParts';
import { type DateWheelOptions, useDateWheel } from '../../ui/wheels/useDateWheel';
import { PickRow } from './PickRow';

const formats = { year: 'YYYY', month: 'YYYY-MM', date: 'YYYY-MM-DD', datetime: 'YYYY-MM-DD HH:mm' };

export interface DateEntryProps extends FieldLabelProps, Omit<DateWheelOptions, 'onChange'> {
  format?: string | ((date: Date) => string);
  placeholder?: string;
  disabled?: boolean;
  /** The date at which the wheels open while nothing is chosen; now by default. */
  defaultValue?: ConfigType;
  onChange?: (date: Date) => void;
}

/** A row that opens the wheels of a date. */
export function DateEntry(props: DateEntryProps) {
  const { type = 'date', minDate, maxDate, format = formats[type], value, defaultValue, onChange } = props;
  const { label, icon, required, placeholder, disabled } = props;
  const { wheels, open } = useDateWheel({ type, minDate, maxDate, value: value || defaultValue, onChange: (date) => onChange?.(date) });
  const date = value ? dayjs(value) : undefined;
  const text = date && (typeof format === 'function' ? format(date.toDate()) : date.format(format));
  return (
    <>
      {wheels}
      <PickRow label={label} icon={icon} required={required} text={text} placeholder={placeholder} disabled={disabled} onPress={open} />
    </>
  );
}
