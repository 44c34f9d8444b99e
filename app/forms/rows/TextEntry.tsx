import { InputItem } from '@ant-design/react-native';
import type { InputItemProps } from '@ant-design/react-native/lib/input-item';
import { StyleSheet, type TextStyle } from 'react-native';
import { theme } from '../../ui/theme';

export const toText = (value: unknown) => (value == null ? '' : String(value));

export type TextEntryProps = Omit<InputItemProps, 'value'> & { value?: unknown };

/** The kit's text input as it stands in a form row. A phone shows texts only, so a number is turned into one. */
export function TextEntry({ value, maxLength = 0, style, ...input }: TextEntryProps) {
  return (
    <InputItem
      placeholderTextColor={theme.color_text_placeholder}
      {...input}
      value={toText(value)}
      maxLength={maxLength > 0 ? maxLength : undefined}
      last
      styles={{ container: { flex: 1, height: 'auto', minHeight: theme.list_item_height, marginLeft: 0 } }}
      style={[{ minWidth: 0, textAlign: input.textAlign }, input.multiline && styles.multiline, style]}
    />
  );
}

const styles = StyleSheet.create({
  // A browser's text area keeps its height unless it is told to follow its text.
  multiline: { height: 'auto', paddingVertical: theme.v_spacing_md, fieldSizing: 'content' } as TextStyle,
});
