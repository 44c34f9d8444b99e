import dayjs from 'dayjs';
import { useState } from 'react';
import { bindField } from '../bindField';
import { control, type ControlProps } from '../contract';
import { daysText, minutesText } from '../duration';
import { FieldRow, PickRow } from '../rows';
import { DateEntry } from '../rows/DateEntry';

type Pair<Item> = [start: Item, end: Item];

interface VkDateRangeProps extends Omit<ControlProps<Pair<Date>>, 'id' | 'label' | 'placeholder' | 'initialValue' | 'last'> {
  /** The fields of start, end and duration. */
  id: [string, string, string];
  initialValue?: any[];
  label?: Pair<string>;
  placeholder?: Pair<string>;
  type?: 'date' | 'datetime';
  /** Shows how long the range is, once both ends were picked. */
  calcDuration?: boolean;
  durationLabel?: string;
}

const Duration = ({ value, label, shown }: { value?: string; label?: string; shown?: boolean }) =>
  shown ? <PickRow label={label} text={value} /> : null;

export const VkDateRange = control<VkDateRangeProps>(function VkDateRange(props) {
  const { form, id, initialValue = [], rules, required, label, placeholder, type = 'date', calcDuration, durationLabel, onChange } = props;
  const [startId, endId, durationId] = id;
  const [first] = useState(initialValue);
  const [range] = useState(() => ({
    dates: [0, 1].map((end) => (first[end] ? dayjs(first[end]).toDate() : new Date())) as Pair<Date>,
    picked: [!!first[0], !!first[1]],
  }));

  const durationAfter = (end: number) => {
    if (!calcDuration || !range.picked[1 - end]) return '';
    if (type === 'datetime') return minutesText(...range.dates);
    const [from, to] = range.dates;
    return end === 0 && from > to ? '' : daysText(from, to);
  };

  const entryOf = (end: number) => ({
    type,
    required,
    label: label?.[end],
    placeholder: placeholder?.[end],
    onChange: (date: Date) => {
      range.dates[end] = date;
      range.picked[end] = true;
      onChange?.([...range.dates]);
      form.setFieldsValue({ [durationId]: durationAfter(end) });
    },
  });

  return (
    <>
      <FieldRow error={form.getFieldError(startId)}>
        {bindField(form, startId, first[0], rules)(<DateEntry {...entryOf(0)} maxDate={form.getFieldValue(endId)} />)}
      </FieldRow>
      <FieldRow error={form.getFieldError(endId)}>
        {bindField(form, endId, first[1], rules)(<DateEntry {...entryOf(1)} minDate={form.getFieldValue(startId)} />)}
      </FieldRow>
      <FieldRow last={!calcDuration}>
        {/* Nobody can enter the duration, so no rule may hold the form back for it. */}
        {bindField(form, durationId, first[2] ?? '')(<Duration label={durationLabel} shown={calcDuration} />)}
      </FieldRow>
    </>
  );
});
