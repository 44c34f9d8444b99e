import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../../ui/theme';
import { bindField } from '../bindField';
import { control, type ControlProps } from '../contract';
import { FieldLabel, FieldRow, TextEntry, type TextEntryProps, toText } from '../rows';

const LINE_HEIGHT = 24;

interface TextareaProps extends Omit<TextEntryProps, keyof ControlProps | 'maxLength'>, ControlProps<string> {
  /** The most characters, shown with a counter. */
  count?: number;
  /** Without it the area grows with its text. */
  rows?: number;
}

export const Textarea = control<TextareaProps>(function Textarea(props) {
  const { form, id, label, required, last, initialValue, rules, count = 0, rows, style, ...entry } = props;
  const [first] = useState(initialValue);
  const bind = bindField(form, id, first, rules);
  return (
    <FieldRow error={form.getFieldError(id)} last={last}>
      <View style={styles.header}>
        <FieldLabel label={label} required={required} />
        {count > 0 && (
          <Text style={styles.counter}>
            {toText(form.getFieldValue(id)).length} / {count}
          </Text>
        )}
      </View>
      {bind(
        <TextEntry
          accessibilityLabel={label}
          clear
          {...entry}
          multiline
          maxLength={count}
          style={[styles.area, rows ? { height: rows * LINE_HEIGHT + 2 * theme.v_spacing_md } : undefined, style]}
        />,
      )}
    </FieldRow>
  );
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', paddingRight: theme.h_spacing_lg },
  counter: { color: theme.color_text_caption, fontSize: theme.font_size_base },
  area: { textAlignVertical: 'top', lineHeight: LINE_HEIGHT },
});
