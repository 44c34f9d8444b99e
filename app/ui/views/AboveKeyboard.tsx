import { useEffect, useState, type ReactNode } from 'react';
import { Keyboard, View } from 'react-native';
import { followKeyboardTop } from '../../native/keyboardTop';

const heightBelow = (top = windowHeight) => Math.max(0, windowHeight - top);

/**
 * Holds a dialog in the middle of what an iPhone's keyboard leaves of the window. React Native's own view for that compares its place
 * within its parent with the keyboard's in the window: the buttons of a dialog stayed below the keyboard.
 */
export function AboveKeyboard({ children }: { children?: ReactNode }) {
  const [height, setHeight] = useState(() => heightBelow(Keyboard.metrics()?.screenY));
  useEffect(() => {
    const stop = followKeyboardTop((top) => setHeight(heightBelow(top)));
    // A keyboard that was on its way out when the dialog opened says no more than this.
    const closed = Keyboard.addListener('keyboardDidHide', () => setHeight(0));
    return () => {
      stop();
      closed.remove();
    };
  }, []);
  return <View style={{ paddingBottom: height }}>{children}</View>;
}
