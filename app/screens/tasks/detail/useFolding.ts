import { useMemo, useState } from 'react';
import { Animated, Easing, type GestureResponderEvent, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

const DURATION = 400;
/** A finger that moves less than this has tapped. */
const TAP = 5;

const placeOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.changedTouches[0].pageY;

/** Folds the card above a list when the user scrolls down, and opens it again at the list's top. */
export function useFolding() {
  const [openness] = useState(() => new Animated.Value(1));

  const { turn, ...scrolling } = useMemo(() => {
    let isOpen = true;
    let offset = 0;
    let start = { offset: 0, y: 0 };

    const turn = (open: boolean) => {
      if (isOpen === open) return;
      isOpen = open;
      const toValue = open ? 1 : 0;
      Animated.timing(openness, { toValue, duration: DURATION, easing: Easing.ease, useNativeDriver: false, isInteraction: false }).start();
    };
    const begin = (y = 0) => void (start = { offset, y });
    const end = () => {
      if (offset > start.offset) turn(false);
      else if (offset <= 0) turn(true);
    };

    return {
      turn,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => void (offset = nativeEvent.contentOffset.y),
      onScrollBeginDrag: () => begin(),
      onScrollEndDrag: end,
      // Follows the finger itself: on Android a list that fits the screen does not scroll, and browsers report no drag.
      onTouchStart: (event: GestureResponderEvent) => begin(placeOf(event)),
      onTouchEnd: (event: GestureResponderEvent) => void (Math.abs(placeOf(event) - start.y) > TAP && end()),
    };
  }, [openness]);

  return { openness, scrolling, turn };
}
