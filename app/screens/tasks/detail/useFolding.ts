import { useRef, useState } from 'react';
import { Animated, Easing, type GestureResponderEvent, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

const DURATION = 400;
/** So far and so long a finger moves down on purpose. */
const [FAR, LONG] = [5, 100];

/** The card above a list: it folds when the list is read on, and opens again at the list's top. */
export function useFolding() {
  const [openness] = useState(() => new Animated.Value(1));
  const isOpen = useRef(true);
  const startedAt = useRef(0);
  const finger = useRef<{ y: number; time: number }>(undefined);

  const turn = (open: boolean) => {
    if (isOpen.current === open) return;
    isOpen.current = open;
    const toValue = open ? 1 : 0;
    Animated.timing(openness, { toValue, duration: DURATION, easing: Easing.ease, useNativeDriver: false, isInteraction: false }).start();
  };

  const offsetOf = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => nativeEvent.contentOffset.y;
  /** A list that fits its screen does not scroll on Android: it has only the finger to go by. */
  const followFinger = ({ nativeEvent: { pageY } }: GestureResponderEvent) => {
    if (isOpen.current) return;
    finger.current ??= { y: pageY, time: Date.now() };
    const { y, time } = finger.current;
    if (pageY - y > FAR && Date.now() - time > LONG) turn(true);
  };

  return {
    openness,
    scrolling: {
      onScrollBeginDrag: (event: NativeSyntheticEvent<NativeScrollEvent>) => void (startedAt.current = offsetOf(event)),
      onScrollEndDrag(event: NativeSyntheticEvent<NativeScrollEvent>) {
        const offset = offsetOf(event);
        if (offset > startedAt.current) turn(false);
        else if (offset <= 0) turn(true);
      },
      ...(android && { onTouchMove: followFinger, onTouchEnd: () => void (finger.current = undefined) }),
    },
  };
}
