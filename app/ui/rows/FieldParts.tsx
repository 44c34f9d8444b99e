import { Image, StyleSheet, Text, View } from 'react-native';
import { theme } from '../theme';

/** What a row needs of the form that it stands in. */
export interface FieldErrors {
  getFieldError(id: string): string[] | undefined;
}

export interface FieldProps {
  id?: string;
  form?: FieldErrors;
  showError?: boolean;
  required?: boolean;
  /** No line under the row. */
  last?: boolean;
}

export function FieldTitle({ title, required }: { title?: string; required?: boolean }) {
  return (
    <View style={styles.titleRow}>
      {required && <Image accessibilityLabel="必填" source={require('../../images/required.png')} style={styles.required} />}
      <Text style={styles.title}>{title}</Text>
    </View>
  );
}

export function FieldError({ form, id, showError }: FieldProps) {
  const messages = showError && id ? form?.getFieldError(id) : undefined;
  return messages?.length ? <Text style={styles.error}>{messages}</Text> : null;
}

export const rowStyle = ({ last }: FieldProps) => [styles.row, last && styles.last];

const MARK = 9;

const styles = StyleSheet.create({
  row: {
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  last: { borderBottomWidth: 0 },
  titleRow: { flexDirection: 'row', alignItems: 'center', flexShrink: 0 },
  // It stands in the margin, so that titles with and without it are aligned.
  required: { position: 'absolute', left: -MARK, width: MARK, height: MARK },
  title: { fontSize: theme.font_size_heading, color: theme.color_text_base },
  error: { paddingBottom: theme.v_spacing_sm, fontSize: theme.font_size_caption_sm, color: theme.brand_error },
});
