import { act, render, screen } from '@testing-library/react';
import { runInAction } from 'mobx';
import { Text } from 'react-native';
import { ListPage } from './ListPage';
import { ListStore } from './ListStore';
import { Selection } from './Selection';

interface Student {
  id: number;
  name: string;
}

class Students extends ListStore<Student> {
  fetch = async (_: object, page: number, size: number) => ({
    total: 20,
    data: Array.from({ length: size }, (_row, index) => {
      const id = (page - 1) * size + index + 1;
      return { id, name: `第${id}位` };
    }),
  });

  request() {
    return {};
  }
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

  await act(async () => void render(<ListPage store={store} rowHeight={50} renderRow={renderRow} />));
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
  await act(async () => void render(<ListPage store={store} rowHeight={50} renderRow={() => null} renderEmpty={renderEmpty} />));
  act(() => store.setPageData([]));
  expect(screen.queryByText('暂时还没有学员哦~')).toBeNull();
  act(() => runInAction(() => void (store.total = 0)));
  expect(screen.getByText('暂时还没有学员哦~')).toBeTruthy();
});
