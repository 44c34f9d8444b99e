import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { type GestureResponderEvent, type MeasureOnSuccessCallback, Text } from 'react-native';
import { attempt } from '../ui/loading/attempt';
import { showSuccess } from '../ui/loading/loading';
import { noteTouch, tellChanged, tellUncovered } from '../ui/touch/lastTouch';
import { DoubleTapGuard } from './DoubleTapGuard';

const closeToast: (() => void)[] = [];

jest.mock('@ant-design/react-native', () => ({
  Portal: { add: () => 1, remove() {} },
  Toast: { success: (_text: string, _seconds: number, onClose: () => void) => void closeToast.push(onClose) },
}));

async function open() {
  const screen = await render(
    <NavigationContainer>
      <DoubleTapGuard>
        <Text>提交</Text>
      </DoubleTapGuard>
    </NavigationContainer>,
  );
  return (pageY = 600) => {
    let view = screen.getByText('提交').parent;
    while (view && !view.props.onStartShouldSetResponderCapture) view = view.parent;
    noteTouch({ nativeEvent: { pageX: 100, pageY } } as GestureResponderEvent);
    return view!.props.onStartShouldSetResponderCapture();
  };
}

test('a second tap does not press the row that the first one uncovered; other rows can be pressed at once', async () => {
  jest.useFakeTimers();
  const isTaken = await open();
  expect(isTaken()).toBe(false);
  act(tellUncovered);
  expect([isTaken(), isTaken(300)]).toEqual([true, false]);
  act(() => jest.advanceTimersByTime(400));
  expect(isTaken()).toBe(false);
  jest.useRealTimers();
});

test('a button above a list can be tapped again at once, though the list shows other rows', async () => {
  const isTaken = await open();
  const listFrom = (top: number) => ({ measure: (tell: MeasureOnSuccessCallback) => tell(0, 0, 360, 400, 0, top) });
  expect(isTaken()).toBe(false);
  act(() => tellChanged(listFrom(650)));
  expect(isTaken()).toBe(false);
  act(() => tellChanged(listFrom(500)));
  expect(isTaken()).toBe(true);
});

test('a tap that comes before the phone has drawn the toast of a request sends no second one', async () => {
  const isTaken = await open();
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
