import { fireEvent, render, screen } from '@testing-library/react-native';
import { SearchBarView } from './SearchBarView';

test('a name may be written in more letters than the search takes characters, and in parts', () => {
  render(<SearchBarView placeholder="学校名称" />);
  const write = (text: string) => {
    fireEvent.changeText(screen.getByPlaceholderText('学校名称'), text);
    return screen.getByPlaceholderText('学校名称').props.value;
  };
  expect(write('di yi shi yan zhong xue')).toBe('di yi shi yan zhong xue');
  expect(write('第一实验中学')).toBe('第一实验中学');
  expect(write('第一实验中学'.repeat(4))).toBe('第一实验中学');

  expect(write("xi'an")).toBe("xi'an");
  expect(write('西安（北）')).toBe('西安北');
});
