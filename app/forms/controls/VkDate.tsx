import { bindField } from '../bindField';
import { control, type ControlProps } from '../contract';
import { FieldRow } from '../rows';
import { DateEntry, type DateEntryProps } from '../rows/DateEntry';

type VkDateProps = Omit<DateEntryProps, keyof ControlProps | 'icon' | 'value'> & ControlProps<Date, DateEntryProps['value']>;

export const VkDate = control<VkDateProps>(function VkDate({ form, id, initialValue, rules, last: _, ...entry }) {
  return <FieldRow error={form.getFieldError(id)}>{bindField(form, id, initialValue, rules)(<DateEntry {...entry} />)}</FieldRow>;
});
