import { NavigationContainerRefContext } from '@react-navigation/native';
import { useContext, useEffect, useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';
import { isCovered } from '../ui/cover';
import { leafOf } from './NavigationService';

interface Spot {
  x: number;
  y: number;
}

/** So soon after a screen has changed nobody has aimed at what it shows. */
const DOUBLE_TAP = 300;
const REACH = 32;

const isNear = (one: Spot, other: Spot) => Math.max(Math.abs(one.x - other.x), Math.abs(one.y - other.y)) < REACH;

/**
 * Whoever taps a button twice means that button. When the first tap leads to another screen, the second one must not press what
 * lies at the same place there; a tap anywhere else counts at once. When it has set off work that covers the screens, none counts.
 */
export function DoubleTapGuard({ children }: { children: ReactNode }) {
  const container = useContext(NavigationContainerRefContext)!;
  const host = useRef<View>(null);
  const origin = useRef<Spot>({ x: 0, y: 0 });
  const touched = useRef<Spot>(undefined);
  const guarded = useRef<Spot>(undefined);
  const [shield, setShield] = useState<Spot>();

  useEffect(() => {
    let front = leafOf(container.getRootState())?.key;
    let timer: ReturnType<typeof setTimeout>;
    const guard = (spot?: Spot) => {
      guarded.current = spot;
      setShield(spot && { x: spot.x - origin.current.x, y: spot.y - origin.current.y });
    };
    const stop = container.addListener('state', () => {
      const next = leafOf(container.getRootState())?.key;
      if (next === front) return;
      front = next;
      clearTimeout(timer);
      guard(touched.current);
      timer = setTimeout(guard, DOUBLE_TAP);
    });
    return () => {
      stop();
      clearTimeout(timer);
    };
  }, [container]);

  /** A phone finds out what a finger touches before it hears of the new screen. */
  const takeSecondTap = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) => {
    touched.current = { x: pageX, y: pageY };
    return isCovered() || (!!guarded.current && isNear(guarded.current, touched.current));
  };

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
