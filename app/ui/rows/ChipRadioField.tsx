import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { theme } from '../theme';
import { type FieldProps, LabelledRow } from './FieldParts';

type Value = string | number;

interface ChipRadioFieldProps extends FieldProps {
  title?: string;
  data: { label: string; value: Value }[];
  value?: Value;
  onChange?: (value: any) => void;
  style?: StyleProp<ViewStyle>;
}

/** A form row whose few options are chips. */
export const ChipRadioField = ({ title, data, value, onChange, ...row }: ChipRadioFieldProps) => (
  <LabelledRow {...row} label={title}>
    <View style={styles.chips}>
      {data.map((option) => {
        const checked = option.value === value;
        return (
          <TouchableOpacity
            key={option.value}
            accessibilityRole="radio"
            aria-checked={checked}
            hitSlop={HIT}
            style={[styles.chip, checked && styles.chosen]}
            onPress={() => onChange?.(option.value)}
          >
            <Text style={[styles.label, checked && styles.chosenLabel]}>{option.label}</Text>
          </TouchableOpacity>
        );
      })}
    </View>
  </LabelledRow>
);

ChipRadioField.custom = true;

const HIT = { top: 8, bottom: 8 };

const styles = StyleSheet.create({
  chips: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 10 },
  chip: { height: 26, justifyContent: 'center', paddingHorizontal: 9, borderWidth: 1, borderRadius: 4, borderColor: '#D8D8D8' },
  chosen: { borderColor: theme.brand_primary },
  label: { fontSize: 13, color: theme.color_text_paragraph },
  chosenLabel: { color: theme.brand_primary },
});
