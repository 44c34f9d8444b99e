import { Modal } from '@ant-design/react-native';
import { act, render, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, StyleSheet, Text } from 'react-native';
import { SafeAreaProvider, useSafeAreaInsets } from 'react-native-safe-area-context';
import { useWindowInsets } from './ui/window/windowInsets';
import { WindowFrame } from './WindowFrame';

const frame = { x: 0, y: 0, width: 360, height: 760 };
/** On a phone that lies on its side the camera is on the left, and Android's keys can be on the right. */
const insets = { top: 30, right: 24, bottom: 48, left: 36 };

function Screen() {
  const { top, bottom, left, right } = useSafeAreaInsets();
  const bars = useWindowInsets();
  return <Text>{`left to the screen ${top} ${bottom} ${left} ${right}, to a window of its own ${bars.top} ${bars.bottom}`}</Text>;
}

test('the app keeps clear of bars whose measures come late', async () => {
  render(
    <SafeAreaProvider testID="window" initialMetrics={{ frame, insets: { top: 0, right: 0, bottom: 0, left: 0 } }}>
      <WindowFrame>
        <Screen />
      </WindowFrame>
    </SafeAreaProvider>,
  );
  screen.getByText('left to the screen 0 0 0 0, to a window of its own 0 0');
  await act(async () => screen.getByTestId('window').props.onInsetsChange({ nativeEvent: { frame, insets } }));
  screen.getByText(`left to the screen ${ios ? '30 48' : '0 0'} 36 24, to a window of its own 30 48`);
  const paddings = screen.root.findAll(({ props }) => StyleSheet.flatten(props.style)?.paddingTop === 30);
  expect(paddings.length > 0).toBe(android);
});

test('a dialog stands in the middle of what the keyboard leaves, and comes back', () => {
  const KEYBOARD = 336;
  render(
    <Modal transparent visible modalType="view" title="重命名">
      <Text>采购清单.xlsx</Text>
    </Modal>,
  );
  const roomAfter = (event: string) => {
    act(() => void DeviceEventEmitter.emit(event, { endCoordinates: { screenY: windowHeight - KEYBOARD } }));
    return screen.root.findAll(({ props }) => StyleSheet.flatten(props.style)?.paddingBottom === KEYBOARD).length > 0;
  };
  // On Android the whole app makes room for the keyboard instead.
  expect(roomAfter('keyboardWillShow')).toBe(ios);
  expect(roomAfter('keyboardWillHide')).toBe(false);
});
