import { Picker } from '@ant-design/react-native';
import type { PickerPropsType } from '@ant-design/react-native/lib/picker/PropsType';
import { useMemo } from 'react';
import { useWheel } from '../../ui/wheels/useWheel';
import { bindField } from '../bindField';
import { control, type ControlProps } from '../contract';
import { labelOf, type Option, valueOf, withoutEmptyLevels } from '../options';
import { FieldRow, PickRow } from '../rows';
import { useOpening } from '../useOpening';

type KitPickerProps = Omit<PickerPropsType, 'data' | 'value' | 'onChange' | 'children'>;

interface SelectEntryProps extends KitPickerProps {
  label?: string;
  icon?: string;
  required?: boolean;
  placeholder?: string;
  options?: Option[];
  /** Called before an empty wheel would open, for example to load options again that did not load. */
  onNoOptions?: () => unknown;
  /** With more than one, `options` are the kit's cascading data. */
  cols?: number;
  value?: any[];
  onChange?: (value: any[]) => void;
}

const nothing: any[] = [];

/** The labels of the chosen values, column by column. */
function chosenLabels(data: any[], [value, ...rest]: any[]): string[] {
  const option = data.find((item) => item.value === value);
  return option ? [option.label, ...chosenLabels(option.children ?? nothing, rest)] : [];
}

function SelectEntry({
  label,
  icon,
  required,
  placeholder,
  options = nothing,
  onNoOptions,
  cols = 1,
  value = nothing,
  onChange,
  ...picker
}: SelectEntryProps) {
  const data = useMemo(
    () => (cols > 1 ? withoutEmptyLevels(options as any[]) : options.map((option) => ({ label: labelOf(option), value: valueOf(option) }))),
    [cols, options],
  );
  const { wheel, isMounted, open } = useWheel();
  const onPress = useOpening(open, data.length > 0, onNoOptions);
  return (
    <>
      {isMounted && (
        <Picker {...picker} {...wheel} data={data as any} cols={cols} value={value} onChange={(chosen) => onChange?.(chosen)} />
      )}
      <PickRow
        label={label}
        icon={icon}
        required={required}
        text={chosenLabels(data, value).join(',')}
        placeholder={placeholder}
        disabled={picker.disabled}
        onPress={onPress}
      />
    </>
  );
}

interface VkSelectProps extends KitPickerProps, ControlProps<any[], any> {
  icon?: string;
  options?: Option[];
  onNoOptions?: () => unknown;
  cols?: number;
}

/** Templates of drop-downs give an empty list when nothing is chosen. */
function firstChoice(initialValue: any) {
  if (Array.isArray(initialValue)) return initialValue.length ? initialValue : undefined;
  return initialValue || initialValue === 0 ? [initialValue] : undefined;
}

/** Lets the user choose an option on a wheel. The value is a list, with one element for each column of the wheel. */
export const VkSelect = control<VkSelectProps>(function VkSelect({ form, id, initialValue, rules, last, ...entry }) {
  const first = firstChoice(initialValue);
  return (
    <FieldRow error={form.getFieldError(id)} last={last}>
      {bindField(form, id, first, rules)(<SelectEntry {...entry} />)}
    </FieldRow>
  );
});
