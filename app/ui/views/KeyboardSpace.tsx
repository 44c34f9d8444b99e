import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { followKeyboardTop } from '../../native/keyboardTop';

/**
 * Ends a page whose last row shall stand on an iPhone's keyboard; the row has room for the phone's bar already. Android gives way to
 * its keyboard with the whole app.
 */
export function KeyboardSpace() {
  const [top, setTop] = useState<number>();
  useEffect(() => (ios ? followKeyboardTop(setTop) : undefined), []);
  return <View style={{ height: top === undefined ? 0 : windowHeight - top - FooterHeight }} />;
}
