import { render, screen } from '@testing-library/react-native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SwipeTabs } from './SwipeTabs';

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
  expect(room).toBe(3 * windowWidth);
});
