import { InputItem } from '@ant-design/react-native';
import type { InputItemProps } from '@ant-design/react-native/lib/input-item';
import { growingText } from '../../native/growingText';
import { plainNumber, plainPhone } from '../../services/utils/plainText';
import { theme } from '../../ui/theme';
import { usePlainText } from './usePlainText';

export const toText = (value: unknown) => (value == null ? '' : String(value));

export type TextEntryProps = Omit<InputItemProps, 'value'> & {
  value?: unknown;
  /** Makes what the form gets of a typed text. Usually that is the text without the blanks around it: they come along when a name is pasted. */
  plain?: (text: string) => string;
};

const PLAIN: { [keyboard: string]: TextEntryProps['plain'] } = {
  number: plainNumber,
  numeric: plainNumber,
  'decimal-pad': plainNumber,
  'phone-pad': plainPhone,
  password: (text) => text,
};

const trimmed = (text: string) => text.trim();

/**
 * The kit's text input as it stands in a form row. A phone shows texts only, so a number is turned into one. The kit
 * chooses the keyboard by `type` alone.
 */
export function TextEntry(props: TextEntryProps) {
  const { value, onChange, maxLength = 0, keyboardType, type = keyboardType, plain = PLAIN[type!] ?? trimmed, style, ...input } = props;
  const [text, change] = usePlainText(toText(value), onChange, plain);
  // A text that can't be edited can't be scrolled either, so it is shown in full.
  const multiline = input.multiline || input.editable === false;
  return (
    <InputItem
      placeholderTextColor={theme.color_text_placeholder}
      {...input}
      type={type}
      value={text}
      onChange={change}
      multiline={multiline}
      // Android cuts a text to its limit, also one that was stored when it could be longer.
      maxLength={maxLength > 0 ? Math.max(maxLength, text.length) : undefined}
      last
      styles={{ container: { flex: 1, height: 'auto', minHeight: theme.list_item_height, marginLeft: 0 } }}
      style={[{ minWidth: 0, textAlign: input.textAlign }, multiline && area, style]}
    />
  );
}

const area = { height: 'auto', paddingVertical: theme.v_spacing_md, ...growingText } as const;
