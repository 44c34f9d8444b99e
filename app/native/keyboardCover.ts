import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { followKeyboardTop } from './keyboardTop';

/** How much of a view that ends with the window lies under the keyboard. An iPhone's lists make room by themselves. */
export function useKeyboardCover(viewHeight: number) {
  const [top, setTop] = useState<number>();
  useEffect(() => (Platform.OS === 'android' ? followKeyboardTop(setTop) : undefined), []);
  return top === undefined ? 0 : Math.max(0, viewHeight - top);
}
