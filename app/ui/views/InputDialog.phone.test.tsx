import { Modal, Provider } from '@ant-design/react-native';
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { NamePrompt } from './NamePrompt';

const KEYBOARD = 336;

test('on an iPhone the buttons below a dialog’s text field are not under the keyboard', () => {
  render(
    <Provider>
      <NamePrompt title="修改群聊名称" name="" check={() => undefined} onClose={() => {}} onConfirm={() => {}} />
    </Provider>,
  );
  const raisedAfter = (event: string) => {
    act(() => void DeviceEventEmitter.emit(event, { endCoordinates: { screenY: windowHeight - KEYBOARD } }));
    return -screen.UNSAFE_getByType(Modal as ComponentType<any>).props.style.top;
  };
  expect(raisedAfter('keyboardWillShow')).toBe(ios ? KEYBOARD / 2 : 0);
  expect(raisedAfter('keyboardWillHide')).toBe(0);
});
