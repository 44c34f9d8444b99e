import { List, Switch as KitSwitch } from '@ant-design/react-native';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { bindField } from '../bindField';
import { control, type ControlProps } from '../contract';
import { FieldLabel, FieldRow, rowInField } from '../rows';

interface SwitchButtonProps {
  checked?: boolean;
  onChange?: (checked: boolean) => void;
  disabled?: boolean;
  /** The colour of the switch while it is on. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
}

export default function SwitchButton({ checked = false, disabled = false, color = '#4dd865', ...rest }: SwitchButtonProps) {
  return <KitSwitch checked={checked} aria-checked={checked} disabled={disabled} color={color} {...rest} />;
}

interface SwitchRowProps {
  label?: string;
  required?: boolean;
  disabled?: boolean;
  value?: boolean;
  onChange?: (checked: boolean) => void;
}

const SwitchRow = ({ label, required, disabled, value, onChange }: SwitchRowProps) => (
  <List.Item extra={<SwitchButton checked={value} disabled={disabled} onChange={onChange} />} styles={rowInField}>
    <FieldLabel label={label} required={required} />
  </List.Item>
);

export const Switch = control<ControlProps<boolean> & { disabled?: boolean }>(function Switch(props) {
  const { form, id, initialValue, rules, last, ...row } = props;
  const [first] = useState(!!initialValue);
  return (
    <FieldRow error={form.getFieldError(id)} last={last}>
      {bindField(form, id, first, rules)(<SwitchRow {...row} />)}
    </FieldRow>
  );
});
