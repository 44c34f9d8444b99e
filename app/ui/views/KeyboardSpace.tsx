import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { followKeyboardTop } from '../../native/keyboardTop';

/**
 * Ends a page whose last row shall stand on an iPhone's keyboard; the row has room for the phone's bar already, unless a tab bar lies
 * below it. Android gives way to its keyboard with the whole app.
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
