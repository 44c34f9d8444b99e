import { type ComponentType, useState } from 'react';
import type { TextInputChangeEvent, TextInputProps } from 'react-native';
import { isUnchosen } from './textField';

const HALF_AN_EMOJI = /[\uD800-\uDBFF]$/;

/** Cuts a typed text to the limit. What was there before stays; the new part is cut. */
function fit(text: string, before: string, maxLength: number) {
  const excess = text.length - Math.max(maxLength, before.length);
  if (excess <= 0) return { fitting: text, isOnTheWay: false };
  let same = 0;
  while (same < before.length && text[same] === before[same]) same++;
  let kept = 0;
  while (kept < before.length - same && text.at(-1 - kept) === before.at(-1 - kept)) kept++;
  const entered = text.slice(0, text.length - kept);
  const fitting = entered.slice(0, -excess).replace(HALF_AN_EMOJI, '') + text.slice(entered.length);
  return { fitting, isOnTheWay: isUnchosen(entered) };
}

const limited = (Original: ComponentType<TextInputProps>) =>
  function TextInput({ maxLength, ...props }: TextInputProps) {
    const { value, keyboardType = 'default', secureTextEntry, onChange, onChangeText, onBlur } = props;
    const [unchosen, setUnchosen] = useState<{ text: string; fitting: string }>();
    if (!maxLength || value === undefined || secureTextEntry || keyboardType !== 'default')
      return <Original {...props} maxLength={maxLength} />;

    const change = (event: TextInputChangeEvent) => {
      const { text } = event.nativeEvent;
      const { fitting, isOnTheWay } = fit(text, value, maxLength);
      setUnchosen(isOnTheWay ? { text, fitting } : undefined);
      onChange?.(Object.create(event, { nativeEvent: { value: { ...event.nativeEvent, text: fitting } } }));
      onChangeText?.(fitting);
    };
    return (
      <Original
        {...props}
        value={unchosen?.fitting === value ? unchosen.text : value}
        onChange={change}
        onChangeText={undefined}
        onBlur={(event) => {
          setUnchosen(undefined);
          onBlur?.(event);
        }}
      />
    );
  };

/**
 * iPhones count the letters of an unfinished word: 总经理 begins as "zong jing li" and wouldn't fit into a field for six characters. So on
 * iPhones the app itself keeps the limit of all text fields.
 */
export function limitChosenWords(reactNative = require('react-native')) {
  if (!ios) return;
  const Original = reactNative.TextInput;
  const Limited = Object.assign(limited(Original), { State: Original.State });
  Object.defineProperty(reactNative, 'TextInput', { configurable: true, get: () => Limited });
}
