import { useState } from 'react';
import { bindField } from '../bindField';
import { control, type ControlProps } from '../contract';
import { FieldLabel, FieldRow, TextEntry, type TextEntryProps, toText } from '../rows';

export interface InputProps extends Omit<TextEntryProps, keyof ControlProps>, ControlProps<string, string | number> {
  /** A picture at an HTTPS address, in place of the label. */
  icon?: string;
  height?: number;
}

export const Input = control<InputProps>(function Input(props) {
  const { form, id, label, icon, required, last, initialValue, rules, height, textAlign = 'right', style, ...entry } = props;
  const [first] = useState(toText(initialValue));
  const bind = bindField(form, id, first, rules);
  return (
    <FieldRow error={form.getFieldError(id)} last={last} isInput>
      <FieldLabel label={label} icon={icon} required={required} />
      {bind(
        <TextEntry
          accessibilityLabel={label}
          // The return key closes the keyboard even where the text may wrap, because names and numbers have no line breaks.
          submitBehavior="blurAndSubmit"
          {...entry}
          textAlign={textAlign}
          style={[height ? { height } : undefined, style]}
        />,
      )}
    </FieldRow>
  );
});
