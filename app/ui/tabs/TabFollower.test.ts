import type { LayoutChangeEvent, ScrollView } from 'react-native';
import { TabFollower } from './TabFollower';

const layout = (x: number, width: number) => ({ nativeEvent: { layout: { x, y: 0, width, height: 45 } } }) as LayoutChangeEvent;

/** Three tabs of 100, 200 and 100 points in a bar that shows half of them. */
function follower() {
  const tabs = new TabFollower(3, 0);
  const scrollTo = jest.fn();
  tabs.row = { scrollTo } as unknown as ScrollView;
  tabs.onBarLayout(layout(0, 200));
  tabs.onRowLayout(layout(0, 400));
  for (const [index, [x, width]] of [
    [0, 100],
    [100, 200],
    [300, 100],
  ].entries())
    tabs.measureTab(index)(layout(x, width));
  const at = (value: number) => {
    tabs.moveTo({ value });
    const [{ x }] = scrollTo.mock.lastCall;
    return [tabs.left, tabs.width].map((animated) => (animated as unknown as { __getValue(): number }).__getValue()).concat(x);
  };
  return at;
}

test.each([
  ['a page is shown: its tab stands in the middle', 1, [100, 200, 100]],
  ['half way between two pages', 1.5, [200, 150, 175]],
  ['the row ends with its last tab', 2, [300, 100, 200]],
])('%s', (_title, position, expected) => expect(follower()(position)).toEqual(expected));

test('a pull beyond the last page moves nothing', () => {
  const at = follower();
  expect(at(2.2)).toEqual([0, 100, 0]);
});
