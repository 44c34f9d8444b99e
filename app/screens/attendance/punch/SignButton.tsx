import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { AppState, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { PunchDisc } from './PunchDisc';
import { type ButtonProps, SignButtonStore } from './SignButtonStore';

interface SignButtonProps extends ButtonProps {
  /** Takes the time on the clock, and returns the function that a press calls. */
  onSignButtonClick: (time: number) => () => unknown;
}

const TICK = 300;

/** Ticks as long as the app is in front. */
function useClock(tick: () => void) {
  useEffect(() => {
    let timer: ReturnType<typeof setInterval> | undefined;
    const follow = () => {
      clearInterval(timer);
      if (AppState.currentState !== 'active') return;
      tick();
      timer = setInterval(tick, TICK);
    };
    follow();
    const subscription = AppState.addEventListener('change', follow);
    return () => {
      clearInterval(timer);
      subscription.remove();
    };
  }, [tick]);
}

/** The large round button of a punch that is still to be made, with a clock that runs on the platform's time. */
export const SignButton = observer(function SignButton({ onSignButtonClick, ...props }: SignButtonProps) {
  const [store] = useState(() => new SignButtonStore(props));
  const { selectedTime, diffTime, positionStatus, enableFieldPunch, signTime, signType } = props;
  useEffect(
    () => store.setProps({ selectedTime, diffTime, positionStatus, enableFieldPunch, signTime, signType }),
    [store, selectedTime, diffTime, positionStatus, enableFieldPunch, signTime, signType],
  );
  useClock(store.updateShowTimeString);
  const { color, label, hint } = store.state;
  return (
    <View style={styles.place}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={label}
        activeOpacity={0.8}
        style={styles.button}
        onPress={() => onSignButtonClick(store.showTime)()}
      >
        <PunchDisc color={color} />
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.clock}>{store.showTimeString}</Text>
      </TouchableOpacity>
      {!!hint && <Text style={styles.hint}>{hint}</Text>}
    </View>
  );
});

const SIZE = 170;

const styles = StyleSheet.create({
  place: { alignItems: 'center' },
  button: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center', gap: 6 },
  label: { fontSize: 17, color: '#fff' },
  clock: { fontSize: 15, color: '#fff', fontVariant: ['tabular-nums'] },
  hint: { fontSize: 13, color: '#4A4A4A' },
});
