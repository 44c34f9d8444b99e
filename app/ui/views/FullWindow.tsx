import { Portal } from '@ant-design/react-native';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Keyboard, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useDismissal } from '../dialogs/backKey';
import { useWindowInsets } from '../window/windowInsets';
import { ErrorBoundary } from './ErrorBoundary';

export interface FullWindowProps {
  /** Called by the back key, and when a notice opens another screen: what covers the window goes with the screen that has opened it. */
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

function Page({ style, children }: Omit<FullWindowProps, 'onClose'>) {
  const { paddingTop, paddingBottom } = useWindowInsets().padding;
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Keyboard.dismiss();
    Animated.timing(opacity, { toValue: 1, duration: 200, useNativeDriver: true }).start();
  }, [opacity]);
  return <Animated.View style={[styles.page, style, { top: -paddingTop, bottom: -paddingBottom, opacity }]}>{children}</Animated.View>;
}

/**
 * Covers the whole window, the phone's bars too. It lies in the app's own window: questions, toasts and calls come above it, which they could
 * not with React Native's `Modal`.
 */
export function FullWindow({ onClose, ...page }: FullWindowProps) {
  useDismissal(onClose);
  return (
    <Portal>
      <ErrorBoundary name="FullWindow">
        <Page {...page} />
      </ErrorBoundary>
    </Portal>
  );
}

const styles = StyleSheet.create({ page: { position: 'absolute', left: 0, right: 0 } });
