import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';

const DURATION = 100;

/** Fades what it holds in and out. What is closed is not drawn at all. */
export function Fold({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const [opacity] = useState(() => new Animated.Value(isOpen ? 1 : 0));
  const [isDrawn, setDrawn] = useState(isOpen);
  useEffect(() => {
    const fade = Animated.timing(opacity, { toValue: isOpen ? 1 : 0, duration: DURATION, useNativeDriver: true });
    fade.start(({ finished }) => finished && setDrawn(isOpen));
    return () => fade.stop();
  }, [isOpen, opacity]);
  return isOpen || isDrawn ? <Animated.View style={{ opacity }}>{children}</Animated.View> : null;
}
