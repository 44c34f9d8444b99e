import { useEffect, useState } from 'react';
import { Platform } from 'react-native';
import { followKeyboardTop } from './keyboardTop';

/** How much of a view at the window's bottom is covered by the keyboard. Always 0 on iPhones, whose lists make room by themselves. */
export function useKeyboardCover(viewBottom: number) {
  const [top, setTop] = useState<number>();
  useEffect(() => (Platform.OS === 'android' ? followKeyboardTop(setTop) : undefined), []);
  return top === undefined ? 0 : Math.max(0, viewBottom - top);
}
