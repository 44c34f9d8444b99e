import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, Text, TextInput, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { plainNumber } from '../../services/utils/plainText';
import { theme } from '../theme';
import { type FieldProps, LabelledRow } from './FieldParts';

type Count = number | string;

interface StepperItemViewProps extends FieldProps {
  label?: string;
  min?: number;
  max?: number;
  value?: Count;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Called with 0 for an empty field, and with the text itself if it is no number. */
  onChange?: (count: Count) => void;
}

/** How long the row waits before it corrects a number that is still being typed. */
const PATIENCE = 500;

function countOf(text: string): Count {
  const count = Number(plainNumber(text));
  return Number.isNaN(count) ? text : count;
}

const StepButton = ({ sign, label, disabled, onPress }: { sign: string; label: string; disabled: boolean; onPress: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    disabled={disabled}
    hitSlop={{ top: 10, bottom: 10, left: sign === '-' ? 10 : 0, right: sign === '+' ? 10 : 0 }}
    style={[styles.step, disabled && styles.disabled]}
    onPress={onPress}
  >
    <Text style={styles.sign}>{sign}</Text>
  </TouchableOpacity>
);

/** A form row for a number of pieces. What is typed above `max` becomes `max` a moment later. */
export function StepperItemView({
  label = '',
  min = 0,
  max = Infinity,
  value = min,
  disabled = false,
  onChange,
  ...row
}: StepperItemViewProps) {
  /** Keeps a text such as "1." that is not finished yet. */
  const [typed, setTyped] = useState(() => String(value));
  const text = countOf(typed) === value ? typed : String(value);
  const count = Number(value) || 0;
  const step = (by: number) => onChange?.(Math.min(max, Math.max(min, count + by)));

  const isTooMuch = !disabled && count > max;
  const lower = useEffectEvent(() => onChange?.(max));
  useEffect(() => {
    if (!isTooMuch) return;
    const timer = setTimeout(lower, PATIENCE);
    return () => clearTimeout(timer);
  }, [isTooMuch, value]);

  return (
    <LabelledRow {...row} label={label}>
      <View style={styles.stepper}>
        <StepButton sign="-" label={`减少${label}`} disabled={disabled || count <= min} onPress={() => step(-1)} />
        <TextInput
          accessibilityLabel={label}
          editable={!disabled}
          keyboardType="number-pad"
          selectTextOnFocus
          maxLength={12}
          value={text}
          style={[styles.input, disabled && styles.disabled]}
          onChangeText={(entered) => {
            setTyped(entered);
            onChange?.(countOf(entered));
          }}
          onBlur={() => setTyped(String(value))}
        />
        <StepButton sign="+" label={`增加${label}`} disabled={disabled || count >= max} onPress={() => step(1)} />
      </View>
    </LabelledRow>
  );
}

StepperItemView.custom = true;

const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', gap: 2 },
  step: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', borderRadius: 2, backgroundColor: theme.fill_grey },
  sign: { fontSize: 20, lineHeight: 24, color: theme.brand_primary },
  input: {
    width: 72,
    height: 32,
    padding: 0,
    textAlign: 'center',
    fontSize: theme.font_size_subhead,
    color: theme.color_text_base,
    backgroundColor: theme.fill_grey,
  },
  disabled: { opacity: 0.4 },
});
