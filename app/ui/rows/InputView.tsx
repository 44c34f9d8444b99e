import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, TextInput, type ViewStyle } from 'react-native';
import { notice } from '../../services/notices/notice';
import { RangeRow } from '../filter/RangeRow';
import { theme } from '../theme';

type Amount = string | number | null;

interface InputViewProps {
  inputTitle?: string;
  initialStartValue?: Amount;
  initialEndValue?: Amount;
  onChangeStartValue?: (text: string) => void;
  onChangeEndValue?: (text: string) => void;
  placeholderStr?: string;
  placeholderEnd?: string;
  minValue?: number;
  maxValue?: number;
  last?: boolean;
  style?: StyleProp<ViewStyle>;
  leftStyle?: StyleProp<ViewStyle>;
  rightStyle?: StyleProp<ViewStyle>;
}

/** The text of a box after a key press: only digits, and no number outside the limits. */
export function cleanNumber(text: string, minValue: number, maxValue: number) {
  const number = Number(text);
  if (number >= maxValue) return String(maxValue);
  if (number < minValue) return String(minValue);
  return text.replace(/\D/g, '');
}

function useText(initial?: Amount) {
  const state = useState('');
  const [, setText] = state;
  useEffect(() => setText(String(initial ?? '')), [initial, setText]);
  return state;
}

/** A number range of a filter screen. */
export function InputView({
  inputTitle,
  initialStartValue,
  initialEndValue,
  onChangeStartValue,
  onChangeEndValue,
  placeholderStr,
  placeholderEnd,
  minValue = 0,
  maxValue = 9999,
  ...layout
}: InputViewProps) {
  const [start, setStart] = useText(initialStartValue);
  const [end, setEnd] = useText(initialEndValue);

  const compare = () => {
    if (start && end && Number(start) > Number(end)) notice.text('最小值不能大于最大值');
  };
  const box = (text: string, placeholder: string | undefined, setText: (text: string) => void, onChange?: (text: string) => void) => (
    <TextInput
      value={text}
      placeholder={placeholder}
      placeholderTextColor={theme.color_text_placeholder}
      keyboardType="number-pad"
      style={styles.input}
      onBlur={compare}
      onChangeText={(typed) => {
        const cleaned = cleanNumber(typed, minValue, maxValue);
        setText(cleaned);
        onChange?.(cleaned);
      }}
    />
  );
  return (
    <RangeRow
      {...layout}
      title={inputTitle}
      start={box(start, placeholderStr, setStart, onChangeStartValue)}
      end={box(end, placeholderEnd, setEnd, onChangeEndValue)}
    />
  );
}

const styles = StyleSheet.create({
  input: { flex: 1, width: '100%', padding: 0, textAlign: 'center', fontSize: 13, color: theme.color_text_paragraph },
});
