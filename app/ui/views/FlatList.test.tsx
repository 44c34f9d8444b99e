import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { FlatList } from './FlatList';

test('a record that cannot be drawn costs only its own row, until it is mended', () => {
  jest.spyOn(console, 'error').mockImplementation();
  globalThis.errorReport = jest.fn();
  const list = (people: { name: any }[]) => <FlatList data={people} renderItem={({ item }) => <Text>{item.name.trim()}</Text>} />;
  const { rerender } = render(list([{ name: '王静' }, { name: null }, { name: '李明' }]));
  const shown = () => screen.getAllByText(/./).map(({ textContent }) => textContent);
  expect(shown()).toEqual(['王静', '这条内容无法显示', '李明']);
  expect(errorReport).toHaveBeenCalledTimes(1);
  rerender(list([{ name: '王静' }, { name: null }, { name: '李明' }]));
  expect(errorReport).toHaveBeenCalledTimes(1);
  rerender(list([{ name: '王静' }, { name: '张晓慧' }, { name: '李明' }]));
  expect(shown()).toEqual(['王静', '张晓慧', '李明']);
});
