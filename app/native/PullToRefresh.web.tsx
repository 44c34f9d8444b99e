import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';

interface PullToRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** The list sets `style` and `children`. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

type State = 'pulled' | 'ready' | 'refreshing' | 'done';

const HEIGHT = 50;
const RESISTANCE = 0.5;
const TEXTS: Record<State, string> = { pulled: '下拉刷新', ready: '松开刷新', refreshing: '正在刷新...', done: '刷新完成' };

/** Browsers have no such control, so this one follows the finger once the list is at its top. */
export function PullToRefresh({ refreshing, onRefresh, style, children }: PullToRefreshProps) {
  const content = useRef<View>(null);
  const shift = useRef(new Animated.Value(0)).current;
  const [state, setState] = useState<State>('pulled');
  const latest = useRef({ refreshing, onRefresh });
  useEffect(() => {
    latest.current = { refreshing, onRefresh };
  });

  const slideTo = useCallback(
    (toValue: number) => Animated.timing(shift, { toValue, duration: 200, useNativeDriver: false }).start(),
    [shift],
  );

  useEffect(() => {
    if (refreshing) {
      setState('refreshing');
      slideTo(HEIGHT);
    } else {
      setState((old) => (old === 'refreshing' ? 'done' : old));
      slideTo(0);
    }
  }, [refreshing, slideTo]);

  useEffect(() => {
    const area = content.current as unknown as HTMLElement;
    const scroller = area.lastElementChild!;
    let start: Touch | undefined;
    let pulled = 0;

    const begin = ({ touches }: TouchEvent) => {
      start = touches.length === 1 && scroller.scrollTop <= 0 && !latest.current.refreshing ? touches[0] : undefined;
      pulled = 0;
    };
    const move = (event: TouchEvent) => {
      if (!start) return;
      const [x, y] = [event.touches[0].clientX - start.clientX, event.touches[0].clientY - start.clientY];
      if (!pulled && (y <= Math.abs(x) || !event.cancelable)) {
        start = undefined;
        return;
      }
      event.preventDefault();
      pulled = Math.max(y * RESISTANCE, 1);
      shift.setValue(pulled);
      setState(pulled < HEIGHT ? 'pulled' : 'ready');
    };
    const end = () => {
      // The list may start no load, or end it at once: then no property changes, so the header is closed here.
      if (pulled) slideTo(0);
      if (pulled >= HEIGHT) latest.current.onRefresh();
      start = undefined;
      pulled = 0;
    };

    const listeners = { touchstart: begin, touchmove: move, touchend: end, touchcancel: end };
    for (const [name, listener] of Object.entries(listeners)) area.addEventListener(name, listener as EventListener, { passive: false });
    return () => {
      for (const [name, listener] of Object.entries(listeners)) area.removeEventListener(name, listener as EventListener);
    };
  }, [shift, slideTo]);

  return (
    <View style={[style, styles.clip]}>
      <Animated.View ref={content} style={[styles.content, { transform: [{ translateY: shift }] }]}>
        <View style={styles.header}>
          {state === 'refreshing' && <ActivityIndicator size="small" color="#888" />}
          <Text style={styles.text}>{TEXTS[state]}</Text>
        </View>
        {children}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  content: { flex: 1 },
  header: {
    position: 'absolute',
    top: -HEIGHT,
    left: 0,
    right: 0,
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
  },
  text: { fontSize: 14, color: '#888' },
});
