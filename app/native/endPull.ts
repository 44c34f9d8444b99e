import { useRef } from 'react';
import { Platform, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollViewProps } from 'react-native';

/** A list that is pulled further up than its end. */
export interface EndPull {
  /** This far means it. */
  enough: number;
  onPull: (distance: number) => void;
  onRelease: () => void;
}

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const beyondEnd = ({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }: ScrollEvent) =>
  contentOffset.y + layoutMeasurement.height - contentSize.height;

/** An iPhone's list stretches; an Android one stands still, so that there a drag at the end counts as far enough. */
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
