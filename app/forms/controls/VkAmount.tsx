import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { theme } from '../../ui/theme';
import { bindField } from '../bindField';
import { control, type ControlProps } from '../contract';
import { inCapitals } from '../inCapitals';
import { FieldLabel, FieldRow, TextEntry, type TextEntryProps, toText } from '../rows';

interface VkAmountProps extends Omit<TextEntryProps, keyof ControlProps>, ControlProps<string, string | number> {
  /** Shows the amount in capital numerals too. */
  upper?: boolean;
}

export const VkAmount = control<VkAmountProps>(function VkAmount(props) {
  const { form, id, label, required, last, initialValue, rules = [], upper = true, textAlign = 'right', ...entry } = props;
  const [first] = useState(toText(initialValue));
  const bind = bindField(form, id, first, [...rules, 'decimalPoint', 'money']);
  return (
    <FieldRow error={form.getFieldError(id)} last={last}>
      <View style={styles.row}>
        <FieldLabel label={label} required={required} />
        {bind(<TextEntry accessibilityLabel={label} clear extra="￥" {...entry} type="number" textAlign={textAlign} />)}
      </View>
      {upper && (
        <View style={[styles.row, styles.capitals]}>
          <Text style={styles.title}>大写</Text>
          <Text style={styles.amount}>{inCapitals(toText(form.getFieldValue(id)))}</Text>
        </View>
      )}
    </FieldRow>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  capitals: { paddingRight: theme.h_spacing_lg, paddingBottom: theme.v_spacing_md },
  title: { flexShrink: 0, color: theme.color_text_caption, fontSize: theme.font_size_base },
  amount: {
    flexShrink: 1,
    marginLeft: theme.h_spacing_lg,
    textAlign: 'right',
    color: theme.color_text_paragraph,
    fontSize: theme.font_size_base,
  },
});
