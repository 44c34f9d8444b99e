import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useBackKey } from '../ui/dialogs/backKey';
import { DevHelperHeader } from './DevHelperHeader';

interface SlidingPageProps {
  title: string;
  visible: boolean;
  onClose: () => void;
  /** Called only while the page is open. */
  children: () => ReactNode;
}

/** Slides up over the whole window. It is no `Modal`, because that would cover the kit's toasts. */
export function SlidingPage({ title, visible, onClose, children }: SlidingPageProps) {
  const { width, height } = useWindowDimensions();
  const offset = useRef(new Animated.Value(height)).current;
  const [drawn, setDrawn] = useState(visible);
  if (visible && !drawn) setDrawn(true);

  useEffect(() => {
    Animated.timing(offset, { toValue: visible ? 0 : height, duration: 250, useNativeDriver: true }).start(({ finished }) => {
      if (finished && !visible) setDrawn(false);
    });
  }, [visible, height, offset]);
  useBackKey(onClose, visible);

  if (!drawn) return null;
  return (
    <Animated.View style={[styles.page, { width, height, transform: [{ translateY: offset }] }]}>
      <DevHelperHeader title={title} onGoBack={onClose} />
      <View style={styles.content}>{children()}</View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { position: 'absolute', top: 0, left: 0, backgroundColor: '#fff' },
  content: { flex: 1 },
});
