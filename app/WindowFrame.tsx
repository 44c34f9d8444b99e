import ModalView from '@ant-design/react-native/es/modal/ModalView';
import { observer } from 'mobx-react';
import { type ReactNode, useMemo, useState } from 'react';
import { type GestureResponderEvent, Keyboard, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardCover } from './native/keyboardCover';
import { noteTouch } from './ui/touch/lastTouch';
import { AboveKeyboard } from './ui/views/AboveKeyboard';
import { statusBar } from './ui/window/statusBar';
import { WindowInsets } from './ui/window/windowInsets';

/** An iPhone's keyboard has no key that closes it, so a tap beside the field closes it. */
const keyboardCloser = ios && { onStartShouldSetResponder: () => true, onResponderRelease: () => Keyboard.dismiss() };

/** Only notes the touch: what lies below still gets it. */
function watchTouch(event: GestureResponderEvent) {
  noteTouch(event);
  return false;
}

/** The mask of a dialog reaches up beyond the app, so that the status bar's strip darkens too. */
Object.assign(ModalView.defaultProps, { maskStyle: { top: -100, backgroundColor: '#000', opacity: 0.5 } });

/** Puts our own view in place of React Native's, which only the component kit's dialogs use. */
if (ios) Object.defineProperty(require('react-native'), 'KeyboardAvoidingView', { configurable: true, get: () => AboveKeyboard });

/**
 * Android lays the app under its bars and its keyboard, so the whole app, with everything that opens above it, is padded to keep clear of
 * them.
 */
export const WindowFrame = observer(function WindowFrame({ children }: { children: ReactNode }) {
  const bars = useSafeAreaInsets();
  const [bottom, setBottom] = useState(windowHeight);
  const keyboard = useKeyboardCover(bottom);
  const top = statusBar.translucent ? 0 : bars.top;
  const windowInsets = useMemo(() => {
    const padding = { paddingTop: android ? top : 0, paddingBottom: android ? Math.max(bars.bottom, keyboard) : 0 };
    return { top: bars.top, bottom: bars.bottom, keyboard, padding };
  }, [bars, keyboard, top]);
  const left = useMemo(() => (android ? { ...bars, top: bars.top - top, bottom: 0 } : bars), [bars, top]);
  return (
    <View
      {...keyboardCloser}
      onStartShouldSetResponderCapture={watchTouch}
      style={[styles.window, windowInsets.padding]}
      onLayout={({ nativeEvent: { layout } }) => setBottom(layout.y + layout.height)}
    >
      {android && <View style={[styles.statusBar, { height: top, backgroundColor: statusBar.backgroundColor }]} />}
      <WindowInsets.Provider value={windowInsets}>
        <SafeAreaInsetsContext.Provider value={left}>
          {/* Dialogs fill the view that they are opened in, its padding too: this one has none. */}
          <View style={styles.clear}>{children}</View>
        </SafeAreaInsetsContext.Provider>
      </WindowInsets.Provider>
    </View>
  );
});

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: '#fff' },
  clear: { flex: 1 },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0 },
});
