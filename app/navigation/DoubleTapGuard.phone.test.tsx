import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Text } from 'react-native';
import { attempt, showSuccess } from '../ui/attempt';
import { DoubleTapGuard } from './DoubleTapGuard';

const closeToast: (() => void)[] = [];

jest.mock('@ant-design/react-native', () => ({
  Toast: {
    show: () => 1,
    remove: () => {},
    success: (_text: string, _seconds: number, onClose: () => void) => void closeToast.push(onClose),
  },
}));

test('a tap that comes before the phone has drawn the toast of a request sends no second one', async () => {
  const screen = await render(
    <NavigationContainer>
      <DoubleTapGuard>
        <Text>提交</Text>
      </DoubleTapGuard>
    </NavigationContainer>,
  );
  const isTaken = () => {
    let view = screen.getByText('提交').parent;
    while (view && !view.props.onStartShouldSetResponderCapture) view = view.parent;
    return view!.props.onStartShouldSetResponderCapture({ nativeEvent: { pageX: 100, pageY: 600 } });
  };
  expect(isTaken()).toBe(false);

  let answer = () => {};
  const submitted = attempt('提交中...', () => new Promise<void>((resolve) => (answer = resolve))).then(() => showSuccess('提交成功'));
  expect(isTaken()).toBe(true);
  await act(async () => answer());
  expect(isTaken()).toBe(true);
  closeToast[0]();
  await submitted;
  expect(isTaken()).toBe(false);
});
