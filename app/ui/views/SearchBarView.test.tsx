import { fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createRef } from 'react';
import { SearchBarView } from './SearchBarView';

function open() {
  const heard: string[] = [];
  const bar = createRef<SearchBarView>();
  render(
    <SearchBarView
      ref={bar}
      placeholder="姓名"
      onChange={(text) => heard.push(`change ${text}`)}
      onSubmit={(text) => heard.push(`submit ${text}`)}
      onCancel={() => heard.push(`cancel, left: ${bar.current!.store.value}`)}
      onBlur={() => heard.push('blur')}
    />,
  );
  const field = screen.getByPlaceholderText<HTMLInputElement>('姓名');
  return { field, heard };
}

test.each([
  ['王，静 (A-1)=\\', '王静 A-1=\\'],
  ['一二三四五六七八九十一二三四五六七八九十', '一二三四五六七八九十一二三四五六七八九十'],
  ['一二三四五六七八九十一二三四五六七八九，十', ''],
])('%s is shown as "%s" and heard as typed', async (typed, shown) => {
  const { field, heard } = open();
  await userEvent.click(field);
  await userEvent.paste(typed);
  expect(field.value).toBe(shown);
  await userEvent.keyboard('{Enter}');
  expect(heard).toEqual([`change ${typed}`, `submit ${shown}`, 'blur']);
});

test.each([
  ['陈思雨 ', '陈思雨'],
  ['139 0013 9133', '13900139133'],
  ['\u202d+86 139-0013-9133\u202c', '13900139133'],
  ['2026-03 春季', '2026-03 春季'],
])('"%s" was pasted, and %s is searched for', async (pasted, wanted) => {
  const { field, heard } = open();
  await userEvent.click(field);
  await userEvent.paste(pasted);
  await userEvent.keyboard('{Enter}');
  expect(heard).toEqual([`change ${wanted}`, `submit ${wanted}`, 'blur']);
});

test('cancel empties the field before the screen hears of it, and the blur comes last', async () => {
  const { field, heard } = open();
  await userEvent.type(field, '王');
  await userEvent.click(screen.getByText('取消'));
  expect(heard).toEqual(['change 王', 'cancel, left: ', 'blur']);
  expect(screen.queryByText('取消')).toBeNull();
});

test('a word that an input method is writing is cleaned when it is finished', () => {
  const { field } = open();
  fireEvent.compositionStart(field);
  fireEvent.change(field, { target: { value: "xi'an" } });
  expect(field.value).toBe("xi'an");
  fireEvent.change(field, { target: { value: '西安！' } });
  fireEvent.compositionEnd(field);
  expect(field.value).toBe('西安');
});
