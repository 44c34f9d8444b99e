import { NavigationContainerRefContext } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isCovered } from '../ui/dialogs/cover';
import { DOUBLE_TAP, isNear, lastTouch, onUncovered, REACH, type Spot } from '../ui/touch/lastTouch';
import { leafOf } from './NavigationService';

/**
 * Ignores the second tap of a double tap when the first one has changed what lies under the finger: it opened another screen or a folder,
 * or closed a dialog. Taps elsewhere count at once. While a loading toast covers the screens, no tap counts.
 */
export function DoubleTapGuard({ children }: { children: ReactNode }) {
  const container = useContext(NavigationContainerRefContext)!;
  const host = useRef<View>(null);
  const origin = useRef<Spot>({ x: 0, y: 0 });
  const guarded = useRef<Spot>(undefined);
  const [shield, setShield] = useState<Spot>();

  useEffect(() => {
    let front = leafOf(container.getRootState())?.key;
    let timer: ReturnType<typeof setTimeout>;
    const guard = (spot?: Spot) => {
      guarded.current = spot;
      setShield(spot && { x: spot.x - origin.current.x, y: spot.y - origin.current.y });
    };
    const guardLastTouch = () => {
      clearTimeout(timer);
      guard(lastTouch());
      timer = setTimeout(guard, DOUBLE_TAP);
    };
    const stopWatchingScreens = container.addListener('state', () => {
      const next = leafOf(container.getRootState())?.key;
      if (next !== front) guardLastTouch();
      front = next;
    });
    const stopWatchingLayers = onUncovered(guardLastTouch);
    return () => {
      stopWatchingScreens();
      stopWatchingLayers();
      clearTimeout(timer);
    };
  }, [container]);

  /** Phones decide what a finger touches before the shield below is drawn, so the guard takes the touch itself. */
  const takeSecondTap = () => isCovered() || (!!guarded.current && isNear(guarded.current, lastTouch()!));

  const findOrigin = () => host.current?.measure((_x, _y, _width, _height, x, y) => void (origin.current = { x, y }));

  return (
    <View ref={host} style={styles.host} onLayout={findOrigin} onStartShouldSetResponderCapture={takeSecondTap}>
      {children}
      {shield && <View collapsable={false} style={[styles.shield, { left: shield.x - REACH, top: shield.y - REACH }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  host: { flex: 1 },
  shield: { position: 'absolute', width: 2 * REACH, height: 2 * REACH },
});
