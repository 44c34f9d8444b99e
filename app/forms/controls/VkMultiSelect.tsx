import type { Ref } from 'react';
import { bindField } from '../bindField';
import { control, type ControlProps } from '../contract';
import type { Option } from '../options';
import { FieldRow } from '../rows';
import { type MultiSelectRef, VKMultiSelectView } from './VKMultiSelectView';

interface VkMultiSelectProps extends ControlProps<Option[]> {
  ref?: Ref<MultiSelectRef>;
  options?: Option[];
  onNoOptions?: () => unknown;
}

/** Lets the user choose any number of options. The value lists them as they stand in `options`. */
export const VkMultiSelect = control<VkMultiSelectProps>(function VkMultiSelect({ form, id, initialValue, rules, last, ...view }) {
  return (
    <FieldRow error={form.getFieldError(id)} last={last}>
      {bindField(form, id, initialValue, rules)(<VKMultiSelectView {...view} />)}
    </FieldRow>
  );
});
