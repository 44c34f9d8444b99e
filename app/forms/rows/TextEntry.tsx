import { InputItem } from '@ant-design/react-native';
import type { InputItemProps } from '@ant-design/react-native/lib/input-item';
import { growingText } from '../../native/growingText';
import { theme } from '../../ui/theme';

export const toText = (value: unknown) => (value == null ? '' : String(value));

export type TextEntryProps = Omit<InputItemProps, 'value'> & { value?: unknown };

/**
 * The kit's text input as it stands in a form row. A phone shows texts only, so a number is turned into one. The kit
 * chooses the keyboard by `type` alone.
 */
export function TextEntry({ value, maxLength = 0, keyboardType, type = keyboardType, style, ...input }: TextEntryProps) {
  // Nobody moves along a text that is only to be read: it is shown whole.
  const multiline = input.multiline || input.editable === false;
  return (
    <InputItem
      placeholderTextColor={theme.color_text_placeholder}
      {...input}
      type={type}
      value={toText(value)}
      multiline={multiline}
      maxLength={maxLength > 0 ? maxLength : undefined}
      last
      styles={{ container: { flex: 1, height: 'auto', minHeight: theme.list_item_height, marginLeft: 0 } }}
      style={[{ minWidth: 0, textAlign: input.textAlign }, multiline && area, style]}
    />
  );
}

const area = { height: 'auto', paddingVertical: theme.v_spacing_md, ...growingText } as const;
