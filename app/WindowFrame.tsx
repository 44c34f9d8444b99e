import { observer } from 'mobx-react';
import { useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { useKeyboardCover } from './native/keyboardCover';
import { statusBar } from './ui/statusBar';

/** An iPhone has no key that closes the keyboard: a tap beside the input does. */
const keyboardCloser = ios && { onStartShouldSetResponder: () => true, onResponderRelease: () => Keyboard.dismiss() };

const BOTTOM_BAR = initialWindowMetrics?.insets.bottom ?? 0;

/** Android draws the app under its bars and its keyboard: the app keeps clear of them as a whole. */
export const WindowFrame = observer(function WindowFrame({ children }: { children: ReactNode }) {
  const [height, setHeight] = useState(windowHeight);
  const covered = useKeyboardCover(height);
  const top = statusBar.translucent ? 0 : StatusBarHeight;
  return (
    <View
      {...keyboardCloser}
      style={[styles.window, android && { paddingTop: top, paddingBottom: Math.max(BOTTOM_BAR, covered) }]}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      {android && <View style={[styles.statusBar, { height: top, backgroundColor: statusBar.backgroundColor }]} />}
      {children}
    </View>
  );
});

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: '#fff' },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
