import { useEffect, useRef } from 'react';
import { BackHandler } from '../native/backHandler';
import { tellUncovered } from './lastTouch';

/** Sends Android's back key to `onPress`, and to nobody who took it before, until the returned function is called. */
export function takeBackKey(onPress?: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onPress?.();
    return true;
  });
  return () => subscription.remove();
}

/**
 * For dialogs and menus: Android's back key calls `onPress` instead of closing the screen below. Without `onPress` the key does nothing.
 */
export function useBackKey(onPress?: () => void, isOpen = true) {
  const latest = useRef(onPress);
  useEffect(() => void (latest.current = onPress));
  useEffect(() => {
    if (!isOpen) return;
    const freeBackKey = takeBackKey(() => latest.current?.());
    return () => {
      freeBackKey();
      tellUncovered();
    };
  }, [isOpen]);
}

/** The same as an element, for class components. */
export function BackKey({ onPress }: { onPress: () => void }) {
  useBackKey(onPress);
  return null;
}
