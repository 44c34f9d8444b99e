import { type ReactNode, useEffect, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { followKeyboardTop } from '../../native/keyboardTop';

const heightBelow = (top = windowHeight) => Math.max(0, windowHeight - top);

/**
 * Keeps a dialog in the middle of the space above an iPhone's keyboard. React Native's own `KeyboardAvoidingView` measured wrongly inside a
 * dialog and left its buttons below the keyboard.
 */
export function AboveKeyboard({ children }: { children?: ReactNode }) {
  const [height, setHeight] = useState(() => heightBelow(Keyboard.metrics()?.screenY));
  useEffect(() => {
    const stop = followKeyboardTop((top) => setHeight(heightBelow(top)));
    // If the keyboard was already closing when the dialog opened, only this event comes.
    const closed = Keyboard.addListener('keyboardDidHide', () => setHeight(0));
    return () => {
      stop();
      closed.remove();
    };
  }, []);
  return <View style={{ paddingBottom: height }}>{children}</View>;
}
