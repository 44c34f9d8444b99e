import { Picker, Provider } from '@ant-design/react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { emitAppEvent } from '../../services/notices/appEvents';
import { setScreens } from '../window/screens';
import { useWheel } from './useWheel';

// The app imports this wheel from the kit's `es` folder, but tests load the `lib` one.
jest.mock('@ant-design/react-native/es/picker-view/Wheel', () => jest.requireActual('@ant-design/react-native/lib/picker-view/Wheel'));

beforeAll(() => jest.useFakeTimers());

const ROW = 34;
const GRADES = ['初一', '初二', '初三'].map((label) => ({ label, value: label }));

function Grade({ onChange }: { onChange: (grades: any[]) => void }) {
  const { wheel, isMounted, open } = useWheel();
  return (
    <>
      {isMounted && <Picker {...wheel} data={GRADES} cols={1} value={['初一']} itemHeight={ROW} onChange={onChange} />}
      <Text onPress={open}>年级</Text>
    </>
  );
}

test('whoever confirms while the wheel still turns gets what stands in its middle', () => {
  const onChange = jest.fn();
  render(
    <Provider>
      <Grade onChange={onChange} />
    </Provider>,
  );
  fireEvent.press(screen.getByText('年级'));
  act(() => jest.runAllTimers());
  const at = (y: number) => ({ nativeEvent: { contentOffset: { x: 0, y } } });
  const [wheels] = screen.UNSAFE_getAllByType(View).filter(({ props }) => props.onLayout);
  fireEvent(wheels, 'layout', { nativeEvent: { layout: { height: 7 * ROW } } });
  const row = screen.getByText('初三');
  fireEvent(row, 'scrollBeginDrag', at(0));
  fireEvent(row, 'momentumScrollBegin', at(20));
  fireEvent.scroll(row, at(2 * ROW - 5));
  fireEvent(screen.getByText('确定'), 'pressIn');
  fireEvent.press(screen.getByText('确定'));
  expect(onChange).toHaveBeenLastCalledWith(['初三'], expect.anything());
});

let leave = () => {};

test.each([
  ['another screen comes to the front', () => leave()],
  ['a notice of the screen below is tapped', () => emitAppEvent('InActiveNotification', {})],
])('a wheel closes when %s', (_, happen) => {
  setScreens({ navigate() {}, screenInFront: () => ({ isInFront: () => true, onLeave: (run) => ((leave = run), () => {}) }) });
  render(
    <Provider>
      <Grade onChange={() => {}} />
    </Provider>,
  );
  fireEvent.press(screen.getByText('年级'));
  act(() => jest.runAllTimers());
  expect(screen.queryByText('确定')).toBeTruthy();
  act(() => void happen());
  act(() => jest.runAllTimers());
  expect(screen.queryByText('确定')).toBeNull();
});
