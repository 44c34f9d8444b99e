import { useEffect, useRef } from 'react';
import { BackHandler } from '../native/backHandler';
import { tellUncovered } from './lastTouch';

/** Android's back key goes to whoever took it last, and no further, until the returned function is called. */
export function takeBackKey(onPress?: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onPress?.();
    return true;
  });
  return () => subscription.remove();
}

/** For whatever lies above a screen: Android's back key closes it instead of the screen. A cover without `onPress` stays. */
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

/** The same where there are no hooks. */
export function BackKey({ onPress }: { onPress: () => void }) {
  useBackKey(onPress);
  return null;
}
