import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { BaseScreen } from './BaseScreen';
import { createStack } from './createAppStack';
import { goBack, setTopLevelNavigator } from './NavigationService';
import type { ScreenProps } from './routeTypes';
import { tabBar } from './tabBar';

globalThis.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

let navigation: ScreenProps['navigation'];

class Page extends BaseScreen<{ orgName: string }> {
  render() {
    navigation = this.props.navigation;
    return (
      <Text
        onPress={() => this.props.navigation.navigate('InfoRecordFilterScreen')}
      >{`${this.props.route.name} ${this.params.orgName}`}</Text>
    );
  }
}

const load = () => Page;
const pictures: ['infoRecordBlue', 'infoRecordGray'] = ['infoRecordBlue', 'infoRecordGray'];
const attendance = tabBar({
  SignScreen: { label: '打卡', pictures, screen: { load, header: ({ route }) => ({ title: route.params?.orgName }) } },
  WeeksStatisticScreen: { label: '统计', pictures, screen: { load, header: { title: '我的统计' } } },
});
const library = tabBar({
  InfoLibCheckStack: { label: '查看', pictures, stack: { InfoPubTopTab: { load, header: { title: '信息库' } } } },
  InfoLibRecordStack: {
    label: '记录',
    pictures,
    stack: { InfoPubLibRecordScreen: { load, header: { title: '变动记录' } }, InfoRecordFilterScreen: { load, header: { title: '筛选' } } },
  },
});

const titles = () => screen.getAllByRole('heading').map(({ textContent }) => textContent);
const tabs = () => screen.queryAllByRole('tab').length;

function open(name: string) {
  const Main = createStack({ MyAttendanceTab: attendance, InfoLibTab: library }, name);
  render(
    <NavigationContainer ref={setTopLevelNavigator} initialState={{ routes: [{ name, params: { orgName: '总部' } }] }}>
      <Main />
    </NavigationContainer>,
  );
}

test('tabs of one screen share the parameters and one header, whose title follows the tab', () => {
  open('MyAttendanceTab');
  expect(titles()).toEqual(['总部']);
  expect(screen.getByText('SignScreen 总部')).toBeTruthy();
  fireEvent.click(screen.getByRole('tab', { name: /统计/ }));
  expect(titles()).toEqual(['我的统计']);
});

test('tabs with stacks have headers of their own; the bar shows below the first screens alone', () => {
  open('InfoLibTab');
  expect(titles()).toEqual(['信息库']);
  fireEvent.click(screen.getByRole('tab', { name: /记录/ }));
  expect(titles().at(-1)).toBe('变动记录');
  expect(tabs()).toBe(2);
  fireEvent.click(screen.getByText(/^InfoPubLibRecordScreen/));
  expect(titles().at(-1)).toBe('筛选');
  expect(tabs()).toBe(0);
  act(goBack);
  expect(tabs()).toBe(2);
});

test('a screen hides the bar with a parameter of its tab, and gives the choice back', () => {
  open('InfoLibTab');
  const bars = ([false, ''] as const).map((tabBarVisible) => {
    act(() => navigation.getParent()!.setParams({ tabBarVisible }));
    return tabs();
  });
  expect(bars).toEqual([0, 2]);
});
