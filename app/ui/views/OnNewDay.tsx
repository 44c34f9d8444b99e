import { useFocusEffect } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useCallback, useRef } from 'react';
import { AppState } from 'react-native';

const EVERY = 10_000;

/** Calls `run` with the last day when a new one has begun, as soon as the user looks at the screen again. */
export function OnNewDay({ run }: { run: (lastDay: string) => unknown }) {
  const lastDay = useRef(dayjs().format('YYYY-MM-DD'));
  useFocusEffect(
    useCallback(() => {
      const check = () => {
        const [last, today] = [lastDay.current, dayjs().format('YYYY-MM-DD')];
        lastDay.current = today;
        if (today !== last) run(last);
      };
      check();
      const timer = setInterval(check, EVERY);
      const subscription = AppState.addEventListener('change', (state) => state === 'active' && check());
      return () => {
        clearInterval(timer);
        subscription.remove();
      };
    }, [run]),
  );
  return null;
}
