import { useCallback, useEffect, useLayoutEffect, useRef } from 'react';
import { BackHandler } from '../../native/backHandler';
import { onAppEvent } from '../../services/notices/appEvents';
import { tellUncovered } from '../touch/lastTouch';
import { screens } from '../window/screens';

/** Sends Android's back key to `onPress`, and to nobody who took it before, until the returned function is called. */
export function takeBackKey(onPress?: () => void) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    onPress?.();
    return true;
  });
  return () => subscription.remove();
}

/** Calls the newest `run`. React's `useEffectEvent` goes on calling the first one in components that `observer` or `memo` wraps. */
function useNewest(run?: () => void) {
  const newest = useRef(run);
  useLayoutEffect(() => void (newest.current = run));
  return useCallback(() => newest.current?.(), []);
}

/**
 * For dialogs and menus: Android's back key calls `onPress` instead of closing the screen below. Without `onPress` the key does nothing.
 */
export function useBackKey(onPress?: () => void, isOpen = true) {
  const press = useNewest(onPress);
  useEffect(() => {
    if (!isOpen) return;
    const freeBackKey = takeBackKey(press);
    return () => {
      freeBackKey();
      tellUncovered();
    };
  }, [isOpen, press]);
}

/**
 * For what lies above a screen: `onClose` is called by Android's back key, and when a notice opens another screen, for which it was not
 * meant, or this one, which it would hide.
 */
export function useDismissal(onClose: () => void, isOpen = true) {
  useBackKey(onClose, isOpen);
  const leave = useNewest(onClose);
  useEffect(() => (isOpen ? screens.screenInFront().onLeave(leave) : undefined), [isOpen, leave]);
  useEffect(() => (isOpen ? onAppEvent('InActiveNotification', leave) : undefined), [isOpen, leave]);
}

/** The same as an element, for class components. */
export function Dismissal({ onClose }: { onClose: () => void }) {
  useDismissal(onClose);
  return null;
}
