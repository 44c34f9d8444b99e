import Wheel from '@ant-design/react-native/es/picker-view/Wheel';
import { cloneElement, type ReactElement } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';

type Scroll = NativeSyntheticEvent<NativeScrollEvent>;

/** The picker wheels that are still turning after a swipe, with their positions. */
const turning = new Map<Wheel, NativeScrollEvent>();

/** Stops a wheel and takes the value in its middle. */
function finish(wheel: Wheel, nativeEvent: NativeScrollEvent) {
  turning.delete(wheel);
  wheel.isScrolling = true;
  wheel.onMomentumScrollEnd({ nativeEvent } as Scroll);
}

const kit: Wheel & { componentWillUnmount?: () => void } = Wheel.prototype;
const { render } = kit;

kit.render = function (this: Wheel) {
  return cloneElement(render.call(this) as ReactElement<ScrollViewProps>, {
    scrollEventThrottle: 16,
    onScrollBeginDrag: ({ nativeEvent }: Scroll) => void turning.set(this, nativeEvent),
    onScroll: ({ nativeEvent }: Scroll) => void (turning.has(this) && turning.set(this, nativeEvent)),
    onMomentumScrollEnd: ({ nativeEvent }: Scroll) => finish(this, nativeEvent),
  });
};

kit.componentWillUnmount = function (this: Wheel) {
  turning.delete(this);
};

/**
 * Stops all turning wheels. On phones a wheel reports its value only at rest, but a user who confirms earlier means the value in its
 * middle.
 */
export const stopWheels = () => turning.forEach((nativeEvent, wheel) => finish(wheel, nativeEvent));
