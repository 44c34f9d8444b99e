import Wheel from '@ant-design/react-native/es/picker-view/Wheel';
import { cloneElement, type ReactElement } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';

type Scroll = NativeSyntheticEvent<NativeScrollEvent>;

/** The kit's wheels that a finger has turned and that are not at rest yet, with where each of them stands. */
const turning = new Map<Wheel, NativeScrollEvent>();

/** Takes what stands in the middle. */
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

/** On phones a wheel tells its choice only once it is at rest. Whoever confirms earlier means what they see in its middle. */
export const stopWheels = () => turning.forEach((nativeEvent, wheel) => finish(wheel, nativeEvent));
