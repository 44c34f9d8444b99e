import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SwipeTabs } from './SwipeTabs';
import type { TabPages } from './tabBar';

const Page = (_: { tabLabel: string }) => <View />;

test('there is room for the first page shown before anything is measured: Android scrolls no further than that', () => {
  render(
    <SwipeTabs renderTabBar={null} initialPage={2}>
      {['课时卡', '标签', '成绩'].map((title) => (
        <Page key={title} tabLabel={title} />
      ))}
    </SwipeTabs>,
  );
  const places = screen.UNSAFE_getByType(ScrollView).props.children as { props: { style: object } }[];
  const room = places.reduce((total, place) => total + Number(StyleSheet.flatten(place.props.style as { width: number }).width), 0);
  expect(room).toBe(3 * Dimensions.get('window').width);
});

test('a page that is only passed on the way to another is not built: it would load', () => {
  let bar: TabPages;
  const Title = ({ tabLabel }: { tabLabel: string }) => <Text>{tabLabel}</Text>;
  render(
    <SwipeTabs renderTabBar={(pages) => ((bar = pages), null)}>
      {['全部', '待付款', '已付款'].map((title) => (
        <Title key={title} tabLabel={title} />
      ))}
    </SwipeTabs>,
  );
  const pages = screen.UNSAFE_getByType(ScrollView);
  fireEvent(pages, 'layout', { nativeEvent: { layout: { width: 1000 } } });
  act(() => bar.goToPage(2));
  for (const x of [900, 1991, 1997, 2000])
    fireEvent(pages, 'scroll', { nativeEvent: { contentOffset: { x }, layoutMeasurement: { width: 1000 } } });
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(['全部', '已付款']);
});

test.each([
  ['a tap on a tab', (bar: TabPages) => bar.goToPage(1), 100],
  ['a swipe', () => {}, 800],
])('pages that another screen stopped after %s stand straight when the user is back', async (_, turn, x) => {
  let bar: TabPages;
  let comeBack = () => {};
  const navigation = { addListener: (_: string, run: () => void) => ((comeBack = run), () => {}) };
  render(
    <NavigationContext.Provider value={navigation as never}>
      <SwipeTabs renderTabBar={(pages) => ((bar = pages), null)}>
        {['未签约', '已签约'].map((title) => (
          <Page key={title} tabLabel={title} />
        ))}
      </SwipeTabs>
    </NavigationContext.Provider>,
  );
  const pages = screen.UNSAFE_getByType(ScrollView);
  const scrollTo = jest.spyOn(pages.instance, 'scrollTo');
  fireEvent(pages, 'layout', { nativeEvent: { layout: { width: 1000 } } });
  act(() => turn(bar));
  fireEvent(pages, 'scroll', { nativeEvent: { contentOffset: { x }, layoutMeasurement: { width: 1000 } } });
  await act(async () => {
    comeBack();
    await new Promise((resolve) => requestAnimationFrame(resolve));
  });
  expect(scrollTo).toHaveBeenLastCalledWith({ x: 1000, animated: false });
  expect(bar!.activeTab).toBe(1);
});

test('pages open where they shall, though a phone tells that their screen is in front before it has laid them out', async () => {
  let comeToFront = () => {};
  const navigation = { addListener: (_: string, run: () => void) => ((comeToFront = run), () => {}) };
  const onChangeTab = jest.fn();
  render(
    <NavigationContext.Provider value={navigation as never}>
      <SwipeTabs renderTabBar={null} page={1} onChangeTab={onChangeTab}>
        {['十二月', '一月'].map((title) => (
          <Page key={title} tabLabel={title} />
        ))}
      </SwipeTabs>
    </NavigationContext.Provider>,
  );
  const pages = screen.UNSAFE_getByType(ScrollView);
  await act(async () => comeToFront());
  fireEvent(pages, 'layout', { nativeEvent: { layout: { width: 1000 } } });
  for (const x of [0, 1000]) fireEvent(pages, 'scroll', { nativeEvent: { contentOffset: { x }, layoutMeasurement: { width: 1000 } } });
  expect(onChangeTab).not.toHaveBeenCalled();
});
