import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { theme } from '../theme';
import { ChoiceMark } from './ChoiceMark';
import { type FieldProps, LabelledRow } from './FieldParts';

type Value = string | number | boolean;

interface RadioGroupFieldProps extends FieldProps {
  title?: string;
  data: { label: string; value: Value }[];
  value?: Value;
  onChange?: (value: any) => void;
  style?: StyleProp<ViewStyle>;
}

/** A form row with a few radio options. */
export const RadioGroupField = ({ title, data, value, onChange, ...row }: RadioGroupFieldProps) => (
  <LabelledRow {...row} label={title}>
    <View style={styles.options}>
      {data.map((option) => {
        const checked = option.value === value;
        return (
          <TouchableOpacity
            key={String(option.value)}
            accessibilityRole="radio"
            aria-checked={checked}
            style={styles.option}
            onPress={() => onChange?.(option.value)}
          >
            <ChoiceMark chosen={checked} />
            <Text style={styles.label}>{option.label}</Text>
          </TouchableOpacity>
        );
      })}
    </View>
  </LabelledRow>
);

RadioGroupField.custom = true;

const styles = StyleSheet.create({
  options: {
    minHeight: 50,
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'center',
    justifyContent: 'flex-end',
    columnGap: theme.h_spacing_lg,
  },
  option: { flexDirection: 'row', alignItems: 'center', gap: theme.h_spacing_sm, paddingVertical: theme.v_spacing_md },
  label: { fontSize: theme.font_size_subhead, color: theme.color_text_paragraph },
});
