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
  useEffect(() => followKeyboardTop((top) => setHeight(heightBelow(top))), []);
  return <View style={{ paddingBottom: height }}>{children}</View>;
}
