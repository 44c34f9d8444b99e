import { useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, Platform, type ScrollViewProps } from 'react-native';

/** Reacts when a list is pulled up beyond its end. */
export interface EndPull {
  /** From this distance on, letting go counts. */
  enough: number;
  onPull: (distance: number) => void;
  onRelease: () => void;
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const beyondEnd = ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }: ScrollEvent) =>
  contentOffset.y + layoutMeasurement.height - contentSize.height;

/** An iPhone's list stretches beyond its end. Android's doesn't, so there any drag at the end counts as far enough. */
export function useEndPull({ enough, onPull, onRelease }: EndPull): ScrollViewProps {
  const head = useRef<number>(undefined);
  const follow = (event: ScrollEvent) => head.current !== undefined && onPull(beyondEnd(event) + head.current);
  return {
    onScrollBeginDrag(event) {
      head.current = Platform.OS === 'android' && beyondEnd(event) > -1 ? enough : 0;
      follow(event);
    },
    onScroll: follow,
    onScrollEndDrag() {
      head.current = undefined;
      onRelease();
    },
  };
}
