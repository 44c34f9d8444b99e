import { useRef } from 'react';
import type { GestureResponderEvent, ScrollViewProps } from 'react-native';
import type { EndPull } from './endPull';

export function useEndPull({ onPull, onRelease }: EndPull): ScrollViewProps {
  const end = useRef<number>(undefined);
  return {
    onTouchMove({ currentTarget, nativeEvent }: GestureResponderEvent) {
      const { scrollTop, clientHeight, scrollHeight } = currentTarget as unknown as HTMLElement;
      const { clientY } = (nativeEvent as unknown as TouchEvent).touches[0];
      if (scrollTop + clientHeight < scrollHeight - 1) end.current = undefined;
      else end.current ??= clientY;
      onPull(end.current === undefined ? 0 : end.current - clientY);
    },
    onTouchEnd() {
      end.current = undefined;
      onRelease();
    },
  };
}
