import { act, renderHook } from '@testing-library/react';
import { useLoadMore } from './useLoadMore';

const rows = (count: number) => Array.from({ length: count }, (_, index) => index);

/** A list shorter than the screen, whose end cannot be scrolled to. */
function shortList(first: number[]) {
  const onLoad = jest.fn();
  const hook = renderHook((props: { rows: number[]; canLoad: boolean }) => useLoadMore({ ...props, hasRoom: true, onLoad }), {
    initialProps: { rows: first, canLoad: false },
  });
  return { onLoad, show: hook.rerender, end: () => act(() => hook.result.current.endLoading()) };
}

test('a refreshed list of as many rows as before asks for what came after them', () => {
  const list = shortList(rows(10));
  expect(list.onLoad).not.toHaveBeenCalled();
  list.show({ rows: rows(10), canLoad: true });
  expect(list.onLoad).toHaveBeenCalledTimes(1);
});

test('a page that did not come is not asked for again and again', () => {
  const list = shortList(rows(10));
  const ten = rows(10);
  list.show({ rows: ten, canLoad: true });
  list.end();
  list.show({ rows: ten, canLoad: true });
  expect(list.onLoad).toHaveBeenCalledTimes(1);
});

test('a list that was refreshed while a page was on its way goes on afterwards', () => {
  const list = shortList(rows(10));
  list.show({ rows: rows(10), canLoad: true });
  list.show({ rows: rows(10), canLoad: true });
  expect(list.onLoad).toHaveBeenCalledTimes(1);
  list.end();
  expect(list.onLoad).toHaveBeenCalledTimes(2);
});
