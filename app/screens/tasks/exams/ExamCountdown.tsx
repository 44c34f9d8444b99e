import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { theme } from '../../../ui/theme';

const OFTEN = 250;

/** The last minute is counted in seconds alone. */
export function clockText(seconds: number) {
  if (seconds <= 60) return String(seconds);
  return [Math.floor(seconds / 60), seconds % 60].map((part) => String(part).padStart(2, '0')).join(':');
}

interface ExamCountdownProps {
  /** In seconds. */
  timeTotal: number;
  timeoutTrigger: () => void;
}

/** Goes by the clock: timers stand still while the phone is locked or shows another app. */
export function ExamCountdown({ timeTotal, timeoutTrigger }: ExamCountdownProps) {
  const [end] = useState(() => Date.now() + timeTotal * 1000);
  const [left, setLeft] = useState(timeTotal);
  const finish = useEffectEvent(timeoutTrigger);

  useEffect(() => {
    const timer = setInterval(() => {
      const seconds = Math.max(0, Math.ceil((end - Date.now()) / 1000));
      setLeft(seconds);
      if (seconds) return;
      clearInterval(timer);
      finish();
    }, OFTEN);
    return () => clearInterval(timer);
  }, [end]);

  return (
    <Text style={styles.line}>
      倒计时：<Text style={styles.time}>{clockText(left)}</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { fontSize: 14, color: theme.color_text_paragraph },
  time: { color: theme.brand_primary, fontVariant: ['tabular-nums'] },
});
