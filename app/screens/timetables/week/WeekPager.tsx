import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

interface WeekPagerProps {
  /** Gets -1 or 1. The empty page on that side stays until it is done. */
  onTurn: (step: -1 | 1) => Promise<unknown>;
  children: ReactNode;
}

const SETTLED = 0.01;
/** A swipe goes on moving the page for so many milliseconds. A week that came sooner would be turned a second time. */
const SWING = 150;

/** Lets a page be swiped away to both sides, and brings it back with what has been loaded in the meantime. */
export function WeekPager({ onTurn, children }: WeekPagerProps) {
  const scrollView = useRef<ScrollView>(null);
  const isTurning = useRef(false);
  const window = useWindowDimensions();
  const [width, setWidth] = useState(window.width);
  const toMiddle = () => scrollView.current?.scrollTo({ x: width, animated: false });
  // A new width moves the page that is shown.
  useLayoutEffect(toMiddle, [width]);

  const onScroll = async ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // While another screen covers the pages, their positions do not match the width.
    if (isTurning.current || Math.abs(nativeEvent.layoutMeasurement.width - width) >= 1) return;
    const position = nativeEvent.contentOffset.x / width;
    const page = Math.round(position);
    if (page === 1 || Math.abs(position - page) > SETTLED) return;
    isTurning.current = true;
    await Promise.all([onTurn(page ? 1 : -1), new Promise((resolve) => setTimeout(resolve, SWING))]);
    toMiddle();
    isTurning.current = false;
  };

  return (
    <ScrollView
      ref={scrollView}
      horizontal
      pagingEnabled
      bounces={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      contentOffset={{ x: width, y: 0 }}
      style={styles.pager}
      onLayout={({ nativeEvent }) => setWidth((before) => nativeEvent.layout.width || before)}
      onScroll={onScroll}
    >
      <View style={{ width }} />
      <View style={[styles.page, { width }]}>{children}</View>
      <View style={{ width }} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
  page: { height: '100%' },
});
