import { useNavigation } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { observer } from 'mobx-react';
import { notice } from '../../services/notices/notice';
import { InputView } from '../rows/InputView';
import { FilterPage } from './FilterPage';
import { FilterStore } from './FilterStore';
import { TagsView } from './TagsView';

jest.mock('@react-navigation/native', () => ({ useNavigation: jest.fn() }));
const said = jest.mocked(notice.text);

interface OrderFilter {
  status?: number;
  grades?: number[];
  least?: string;
  most?: string;
}

const statuses = [
  { id: 0, name: '待付款' },
  { id: 1, name: '已付款' },
];
const grades = [
  { id: 1, name: '一年级' },
  { id: 2, name: '二年级' },
];

const Screen = observer(({ store }: { store: FilterStore<OrderFilter> }) => (
  <FilterPage store={store}>
    <TagsView tagTitle="状态" tagData={statuses} {...store.one('status')} />
    <TagsView tagTitle="年级" tagData={grades} {...store.many('grades')} />
    <InputView inputTitle="课时" placeholderStr="最少" placeholderEnd="最多" {...store.numbers('least', 'most')} />
  </FilterPage>
));

function open(filter?: OrderFilter) {
  const callBack = jest.fn();
  let inFront = true;
  const goBack = jest.fn(() => (inFront = false));
  jest.mocked(useNavigation).mockReturnValue({ isFocused: () => inFront, goBack } as any);
  render(<Screen store={new FilterStore(filter, callBack)} />);
  return { callBack, goBack, tap: (...names: string[]) => names.forEach((name) => fireEvent.click(screen.getByText(name))) };
}

const chosen = () =>
  screen
    .getAllByRole('button')
    .filter((tag) => tag.getAttribute('aria-selected') === 'true')
    .map((tag) => tag.textContent);

test('what is chosen is handed over once, and the screen closes', () => {
  const { callBack, goBack, tap } = open({ status: 1, grades: [1] });
  expect(chosen()).toEqual(['已付款', '一年级']);
  tap('待付款', '二年级');
  fireEvent.change(screen.getByPlaceholderText('最少'), { target: { value: '12' } });
  tap('确定', '确定');
  expect(callBack.mock.calls).toEqual([[{ status: 0, grades: [1, 2], least: '12' }]]);
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('a range that ends before it begins is refused, and the screen stays open', () => {
  const { callBack, goBack, tap } = open({ least: '10' });
  const most = screen.getByPlaceholderText('最多');
  fireEvent.change(most, { target: { value: '5' } });
  tap('确定');
  expect([said, callBack, goBack].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 0]);
  fireEvent.change(most, { target: { value: '12' } });
  tap('确定');
  expect(callBack).toHaveBeenCalledWith({ least: '10', most: '12' });
});

test('a reset empties every field, and is handed over only with the button', () => {
  const { callBack, tap } = open({ status: 0, grades: [2], most: '40' });
  tap('重置');
  expect(chosen()).toEqual([]);
  expect(screen.getByPlaceholderText<HTMLInputElement>('最多').value).toBe('');
  expect(callBack).not.toHaveBeenCalled();
  tap('确定');
  expect(callBack).toHaveBeenCalledWith({});
});

test('options that did not load are missed until they come at the second try', async () => {
  jest.mocked(useNavigation).mockReturnValue({} as any);
  const load = jest
    .fn()
    .mockResolvedValueOnce([true, { isRead: false }])
    .mockResolvedValueOnce([true, { isRead: true }]);
  render(<FilterPage store={new FilterStore({}, jest.fn())} load={load} children={null} />);
  fireEvent.click(await screen.findByText('重新加载'));
  await waitFor(() => expect(load).toHaveBeenCalledTimes(2));
  expect(screen.queryByText('重新加载')).toBeNull();
});
