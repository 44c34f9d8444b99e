import { type ComponentProps, useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type * as phones from './Coverable.tsx';

/** Browsers would also press with the keyboard what is covered. The focus returns to where it was as soon as that can be used again. */
export function Coverable({ isCovered, ...view }: ComponentProps<typeof phones.Coverable>) {
  const ref = useRef<View>(null);
  useLayoutEffect(() => {
    if (!isCovered) return;
    const part = ref.current as unknown as HTMLElement;
    const focused = document.activeElement as HTMLElement;
    const hadFocus = part.contains(focused);
    part.inert = true;
    return () => {
      part.inert = false;
      if (hadFocus && document.activeElement === document.body) focused.focus({ preventScroll: true });
    };
  }, [isCovered]);
  return <View {...view} ref={ref} />;
}
