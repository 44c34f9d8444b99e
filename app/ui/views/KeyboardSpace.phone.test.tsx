import { act, render } from '@testing-library/react-native';
import { DeviceEventEmitter, View } from 'react-native';
import { KeyboardSpace } from './KeyboardSpace';

if (ios) globalThis.FooterHeight = 34;
const KEYBOARD = 336;
const TAB_BAR = 49;

test.each([
  ['reaches down to the edge, with room for the phone’s bar', 0, KEYBOARD - FooterHeight],
  ['stands on a tab bar', FooterHeight + TAB_BAR, KEYBOARD - FooterHeight - TAB_BAR],
])('on an iPhone a page that %s ends where the keyboard begins', (_place, below, height) => {
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((done) => done(0, windowHeight - below, 360, 0));
  const space = render(<KeyboardSpace />);
  const heightAfter = (event: string) => {
    act(() => void DeviceEventEmitter.emit(event, { endCoordinates: { screenY: windowHeight - KEYBOARD } }));
    return space.root.props.style.height;
  };
  expect(heightAfter('keyboardWillShow')).toBe(ios ? height : 0);
  expect(heightAfter('keyboardWillHide')).toBe(0);
});
