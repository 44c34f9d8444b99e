import { DatePicker } from '@ant-design/react-native';
import type { DatePickerPropsType } from '@ant-design/react-native/lib/date-picker/PropsType';
import dayjs, { type ConfigType } from 'dayjs';
import { useMemo } from 'react';
import type { FieldLabelProps } from '../../ui/rows/FieldParts';
import { useWheel } from '../../ui/useWheel';
import { PickRow } from './PickRow';

const EARLIEST = new Date(1970, 0, 1);
const LATEST = new Date(2120, 0, 1);

type Precision = NonNullable<DatePickerPropsType['precision']>;

const precisions: Record<string, Precision> = { date: 'day', datetime: 'minute' };
const formats: Record<string, string> = { year: 'YYYY', month: 'YYYY-MM', datetime: 'YYYY-MM-DD HH:mm' };

export interface DateEntryProps
  extends FieldLabelProps, Omit<DatePickerPropsType, 'value' | 'onChange' | 'children' | 'mode' | 'minDate' | 'maxDate'> {
  /** "date", "datetime", "year" or another precision of the kit's picker. */
  type?: string;
  placeholder?: string;
  disabled?: boolean;
  minDate?: ConfigType;
  maxDate?: ConfigType;
  value?: ConfigType;
  onChange?: (date: Date) => void;
}

const toDate = (value: ConfigType) => (value ? dayjs(value).toDate() : undefined);

/** A row that opens the kit's date picker, on today while nothing is chosen. */
export function DateEntry(props: DateEntryProps) {
  const { type = 'date', minDate, maxDate, format = formats[type] ?? 'YYYY-MM-DD', value, onChange } = props;
  const { label, icon, required, placeholder, disabled, ...picker } = props;
  // The picker starts again with each new date object that it is given.
  const date = useMemo(() => toDate(value), [value]);
  const text = date && (typeof format === 'function' ? format(date) : dayjs(date).format(format));
  const { wheel, isMounted, open } = useWheel();
  return (
    <>
      {isMounted && (
        <DatePicker
          {...picker}
          {...wheel}
          precision={precisions[type] ?? (type as Precision)}
          minDate={toDate(minDate) ?? EARLIEST}
          maxDate={toDate(maxDate) ?? LATEST}
          value={date}
          onChange={(chosen) => onChange?.(chosen)}
        />
      )}
      <PickRow label={label} icon={icon} required={required} text={text} placeholder={placeholder} disabled={disabled} onPress={open} />
    </>
  );
}
