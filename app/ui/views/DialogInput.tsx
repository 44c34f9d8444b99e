import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { theme } from '../theme';

/** The text field of a dialog. */
export const DialogInput = ({ style, ...input }: TextInputProps) => (
  <TextInput placeholderTextColor={theme.color_text_placeholder} {...input} style={[styles.input, style]} />
);

const styles = StyleSheet.create({
  input: {
    height: 36,
    paddingVertical: 0,
    paddingHorizontal: theme.h_spacing_md,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.border_color_base,
    borderRadius: theme.radius_sm,
    fontSize: 15,
    color: theme.color_text_base,
  },
});
