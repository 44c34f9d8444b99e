import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text, VirtualizedList } from 'react-native';
import { UpwardList } from './UpwardList';

const HEIGHT = 600;
const ROW = 200;

test.each([
  ['the newest of them stays at the bottom', 'c', 0],
  ['an older one stands high on the screen', 'a', 3 * ROW - 0.75 * HEIGHT],
])('a list that opens at one of its items shows it, whatever is laid out first: %s', async (_, startAt, offset) => {
  const scroll = jest.spyOn(VirtualizedList.prototype, 'scrollToOffset').mockImplementation(() => {});
  const items = ['a', 'b', 'c'];
  render(
    <UpwardList
      testID="list"
      items={items}
      keyOf={(item) => item}
      renderItem={(item) => <Text>{item}</Text>}
      loadOlder={() => {}}
      startAt={startAt}
    />,
  );
  const layOut = (element: Parameters<typeof fireEvent>[0], y: number, height: number) =>
    fireEvent(element, 'layout', { nativeEvent: { layout: { x: 0, y, width: 360, height } } });
  for (const [index, item] of items.toReversed().entries()) layOut(screen.getByText(item), index * ROW, ROW);
  layOut(screen.getByTestId('list'), 0, HEIGHT);
  await new Promise(requestAnimationFrame);
  expect(scroll).toHaveBeenCalledWith({ offset, animated: true });
});
