import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen, waitFor } from '@testing-library/react';
import { runInAction } from 'mobx';
import type { ReactElement } from 'react';
import { type GestureResponderEvent, Text } from 'react-native';
import { attempt } from '../loading/attempt';
import { noteTouch, onUncovered } from '../touch/lastTouch';
import { CountLine } from './CountLine';
import { ListPage } from './ListPage';
import { ListStore } from './ListStore';
import { Selection } from './Selection';

globalThis.ResizeObserver = class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

interface Student {
  id: number;
  name: string;
}

class Students extends ListStore<Student> {
  isOffline = false;

  fetch = async (_: object, page: number, size: number) => {
    if (this.isOffline) throw new Error('offline');
    const data = Array.from({ length: size }, (_row, index) => {
      const id = (page - 1) * size + index + 1;
      return { id, name: `第${id}位` };
    });
    return { total: 20, data };
  };

  request() {
    return {};
  }
}

/** Shows a list as a screen that another one can cover. */
async function open(list: ReactElement) {
  const Stack = createStackNavigator();
  const navigation = createNavigationContainerRef<{ list: undefined; other: undefined }>();
  const app = (
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="list">{() => list}</Stack.Screen>
        <Stack.Screen name="other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
  await act(async () => void render(app));
  return navigation;
}

test('a tick, another page and a changed row draw only the rows that they are about', async () => {
  const store = new Students();
  const ticked = new Selection<Student>();
  const drawn: number[] = [];
  const renderRow = (student: Student) => {
    drawn.push(student.id);
    return <Text>{student.name + (ticked.has(student) ? ' 已选' : '')}</Text>;
  };
  const after = async (change: () => unknown) => {
    drawn.length = 0;
    await act(async () => void (await change()));
    return [...new Set(drawn)];
  };

  await open(<ListPage store={store} rowHeight={50} renderRow={renderRow} />);
  await screen.findByText('第10位');
  expect(await after(() => ticked.toggle(store.pageData[2]))).toEqual([3]);
  expect(screen.getByText('第3位 已选')).toBeTruthy();
  expect(await after(() => store.onLoading())).not.toContain(3);
  expect(store.pageData).toHaveLength(20);
  const renamed = store.pageData.map((student) => (student.id === 5 ? { id: 5, name: '王静' } : student));
  expect(await after(() => store.setPageData(renamed))).toEqual([5]);
});

test('a list says that it is empty only when nothing is left, not when the rows to come have failed', async () => {
  const store = new Students();
  const renderEmpty = () => <Text>暂时还没有学员哦~</Text>;
  await open(<ListPage store={store} rowHeight={50} renderRow={() => null} renderEmpty={renderEmpty} />);
  act(() => store.setPageData([]));
  expect(screen.queryByText('暂时还没有学员哦~')).toBeNull();
  act(() => runInAction(() => void (store.total = 0)));
  expect(screen.getByText('暂时还没有学员哦~')).toBeTruthy();
});

test('a list that did not load says so instead of claiming that there is nothing, and loads again when the user returns', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  const store = new Students();
  store.isOffline = true;
  const navigation = await open(
    <ListPage
      store={store}
      rowHeight={50}
      renderHead={() => <CountLine title="总数:" count={store.total} />}
      renderRow={({ name }) => <Text>{name}</Text>}
      renderEmpty={() => <Text>暂时还没有学员哦~</Text>}
    />,
  );
  expect(screen.getByText('列表没有加载出来')).toBeTruthy();
  expect(screen.getByText('总数:--')).toBeTruthy();
  expect(screen.queryByText('暂时还没有学员哦~')).toBeNull();

  store.isOffline = false;
  await act(async () => navigation.navigate('other'));
  await act(async () => navigation.goBack());
  expect(screen.getByText('第1位')).toBeTruthy();
  expect(screen.getByText('总数:20')).toBeTruthy();
});

test('whoever returns to a list reads on in its rows while they load again, but not in those from before a change', async () => {
  const cover = jest.spyOn(jest.requireMock<typeof import('../loading/loading')>('../loading/loading'), 'showLoadingLate');
  const store = new Students();
  const navigation = await open(<ListPage store={store} loadsOnFocus rowHeight={50} renderRow={() => null} />);
  const { pageData } = store;
  const leaveAndReturn = async (work = async () => {}) => {
    await act(async () => navigation.navigate('other'));
    await act(work);
    await act(async () => navigation.goBack());
  };
  await leaveAndReturn();
  expect(store.pageData).not.toBe(pageData);
  expect(cover).toHaveBeenCalledTimes(1);
  await leaveAndReturn(async () => void (await attempt('请求中', async () => {})));
  expect(cover).toHaveBeenCalledTimes(2);
  await leaveAndReturn();
  expect(cover).toHaveBeenCalledTimes(2);
});

test('other rows in the place of those that were tapped are told of, rows below them are not', async () => {
  const store = new Students();
  await open(<ListPage store={store} rowHeight={50} renderRow={() => null} />);
  const hear = jest.fn();
  const stop = onUncovered(hear);
  noteTouch({ nativeEvent: { pageX: 0, pageY: 0 } } as GestureResponderEvent);
  await act(async () => void (await store.onLoading()));
  expect(hear).not.toHaveBeenCalled();
  act(() => store.setPageData([{ id: 99, name: '王静' }]));
  await waitFor(() => expect(hear).toHaveBeenCalledTimes(1));
  stop();
});
