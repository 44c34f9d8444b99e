import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { AccountInput, type AccountInputProps } from '../../../forms/AccountInput';
import { theme } from '../../../ui/theme';
import { Unfinished } from '../../../ui/views/AskToLeave';
import { ACCOUNT_COLORS } from './AccountStyles';

const WAIT = 60;
const LENGTH = 6;

/** People also paste a code with blanks, or the whole message that it came in. */
const codeIn = (text: string) => text.replace(/\D/g, '').slice(0, LENGTH);

export interface SmsCodeHandle {
  /** Starts the countdown until the next code can be requested. */
  onInterval(): void;
}

interface SmsCodeInputProps extends AccountInputProps {
  ref?: Ref<SmsCodeHandle>;
  /** Requests a code. */
  onPress: () => void;
}

function SmsCodeField({ ref, onPress, onChange, ...input }: SmsCodeInputProps) {
  const [left, setLeft] = useState(0);
  const end = useRef(0);

  const onInterval = () => {
    end.current = Date.now() + WAIT * 1000;
    setLeft(WAIT);
  };
  useImperativeHandle(ref, () => ({ onInterval }), []);

  useEffect(() => {
    if (!left) return;
    // Uses the clock, because timers stop while the user reads the message in another app.
    const timer = setTimeout(() => setLeft(Math.max(0, Math.round((end.current - Date.now()) / 1000))), 1000);
    return () => clearTimeout(timer);
  }, [left]);

  const send = (
    <TouchableOpacity style={styles.send} disabled={left > 0} onPress={onPress} accessibilityRole="button">
      <Text style={[styles.text, left > 0 && styles.waiting]}>{left ? `${left}s后重新获取` : '获取验证码'}</Text>
    </TouchableOpacity>
  );
  return (
    <>
      <Unfinished when={() => left > 0 || !!input.value} />
      <AccountInput
        {...input}
        keyboardType="number-pad"
        textContentType="oneTimeCode"
        onChange={(text) => onChange?.(codeIn(text))}
        extra={send}
      />
    </>
  );
}

export const SmsCodeInput = Object.assign(SmsCodeField, { custom: true });

const styles = StyleSheet.create({
  send: { justifyContent: 'center', height: '100%', paddingLeft: 16 },
  text: { fontSize: 14, color: ACCOUNT_COLORS[0] },
  waiting: { color: theme.color_text_caption, fontVariant: ['tabular-nums'] },
});
