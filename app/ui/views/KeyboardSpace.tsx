import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { followKeyboardTop } from '../../native/keyboardTop';

/**
 * Stands at the end of a page whose last row should lie above an iPhone's keyboard. It takes into account that the row already has room for
 * the phone's bar, unless a tab bar lies below. On Android the whole app makes room for the keyboard.
 */
export function KeyboardSpace() {
  const space = useRef<View>(null);
  const [height, setHeight] = useState(0);
  useEffect(() => {
    if (!ios) return;
    return followKeyboardTop((top) => {
      if (top === undefined) return setHeight(0);
      space.current?.measureInWindow((_left, ownTop, _width, ownHeight) =>
        setHeight(Math.max(0, Math.min(ownTop + ownHeight, windowHeight - FooterHeight) - top)),
      );
    });
  }, []);
  return <View ref={space} style={{ height }} />;
}
