import { fireEvent, render, screen } from '@testing-library/react';
import { cleanNumber } from '../rows/InputView';
import { shorten } from '../rows/RouteSelectField';
import { flexStyle, TagsView } from './TagsView';

const tags = () => [
  { id: 0, name: '未到访' },
  { id: 2, name: '已到访' },
  { id: 5, name: '已取消' },
];

const chosen = () => screen.getAllByRole('button').filter((tag) => tag.getAttribute('aria-selected') === 'true');

test('one tag at a time, and a second tap takes it back', () => {
  const onChange = jest.fn();
  render(<TagsView tagData={tags()} initialValue={0} onChangeValue={onChange} />);
  expect(chosen().map((tag) => tag.textContent)).toEqual(['未到访']);
  fireEvent.click(screen.getByText('已到访'));
  expect(chosen().map((tag) => tag.textContent)).toEqual(['已到访']);
  fireEvent.click(screen.getByText('已到访'));
  expect(chosen()).toEqual([]);
  expect(onChange).toHaveBeenLastCalledWith([], 2);
});

test('several tags, set again when the screen resets them', () => {
  const tagData = tags();
  const { rerender } = render(<TagsView multiple isExhibition tagData={tagData} initialValue={[2, 5]} />);
  fireEvent.click(screen.getByText('未到访'));
  expect(chosen()).toHaveLength(3);
  expect(screen.getAllByText('未到访')).toHaveLength(2);
  rerender(<TagsView multiple isExhibition tagData={tagData} initialValue={[]} />);
  expect(chosen()).toHaveLength(0);
  expect(screen.getAllByText('未到访')).toHaveLength(1);
});

test('a mark that the screen refuses is taken away again', () => {
  const tagData = tags();
  const { rerender } = render(<TagsView multiple tagData={tagData} initialValue={[2]} />);
  fireEvent.click(screen.getByText('未到访'));
  rerender(<TagsView multiple tagData={tagData} initialValue={[2]} />);
  expect(chosen().map((tag) => tag.textContent)).toEqual(['已到访']);
});

test('tags stand left, centre, right', () => {
  expect([0, 1, 2, 3].map((index) => flexStyle(index).alignItems)).toEqual(['flex-start', 'center', 'flex-end', 'flex-start']);
});

test.each([
  ['150', 0, 100, '100'],
  ['-3', 0, 100, '0'],
  ['', 1, 100, '1'],
  ['', 0, 100, ''],
  ['12a', 0, 100, '12'],
])('"%s" within %i and %i becomes "%s"', (typed, min, max, shown) => {
  expect(cleanNumber(typed, min, max)).toBe(shown);
});

test('a long list of names is cut after whole names', () => {
  expect(shorten('王静、李明、张晓慧', 2)).toBe('王静、李明...');
  expect(shorten('王静、李明', 2)).toBe('王静、李明');
});
