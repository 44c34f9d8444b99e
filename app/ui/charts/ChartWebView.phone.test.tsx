import { fireEvent, render, screen } from '@testing-library/react-native';
import type { EChartsOption } from 'echarts';
import { ScrollView, View } from 'react-native';
import { SwipeTabs } from '../tabs/SwipeTabs';
import { ChartWebView } from './ChartWebView';

function MockPage() {
  return <View testID="page" />;
}

jest.mock('../../native/WebPage', () => ({ WebPage: MockPage }));
jest.mock('./chartLibrary', () => ({ chartLibrary: ';' }));

const Chart = ({ option }: { tabLabel: string; option: EChartsOption }) => <ChartWebView option={option} />;

test.each<[string, EChartsOption, boolean]>([
  ['a chart with more than fits is swiped itself', { dataZoom: [{ type: 'inside' }] }, false],
  ['over any other the tabs are turned', {}, true],
])('%s', async (_, option, turns) => {
  render(
    <SwipeTabs renderTabBar={null}>
      <Chart tabLabel="图表" option={option} />
    </SwipeTabs>,
  );
  const tabs = () => screen.UNSAFE_getByType(ScrollView);
  fireEvent(tabs(), 'layout', { nativeEvent: { layout: { width: 390 } } });
  const page = await screen.findByTestId('page');
  fireEvent(page, 'touchStart');
  expect(tabs().props.scrollEnabled).toBe(turns);
  fireEvent(page, 'touchEnd');
  expect(tabs().props.scrollEnabled).toBe(true);
});
