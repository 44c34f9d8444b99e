import { act, render } from '@testing-library/react';
import dayjs from 'dayjs';
import { type DateWheelOptions, useDateWheel } from './useDateWheel';

/** What the kit's wheels were given last. */
let kit: any;

jest.mock('@ant-design/react-native', () => ({ Picker: (props: object) => ((kit = props), null) }));

beforeEach(() => void jest.useFakeTimers({ now: new Date('2027-01-31T23:57:00+08:00') }));
afterEach(() => jest.useRealTimers());

type Turn = [wheel: number, to: string];

const labels = (wheel: number): string[] => kit.data[wheel].map(({ label }: { label: string }) => label);

function openWheels(options: Omit<DateWheelOptions, 'onChange'>) {
  const onChange = jest.fn();
  let open = () => {};
  function Row() {
    const date = useDateWheel({ ...options, onChange });
    open = date.open;
    return date.wheels;
  }
  render(<Row />);
  act(open);
  const turn = ([wheel, to]: Turn) => {
    const values = [...kit.value];
    values[wheel] = kit.data[wheel][labels(wheel).indexOf(to)].value;
    act(() => kit.onPickerChange(values, wheel));
  };
  const confirm = () => {
    kit.onChange();
    return dayjs(onChange.mock.calls[0][0]).format('YYYY-MM-DD HH:mm:ss');
  };
  return { turn, confirm };
}

const soon = () => dayjs().add(5, 'minute');
const tonight = () => dayjs().endOf('day');
const from = '2027-01-04 09:30:20';

test.each<[string, Omit<DateWheelOptions, 'onChange'>, Turn[], string]>([
  ['the last day of a shorter month', { value: '2027-01-31' }, [[1, '2月']], '2027-02-28 00:00:00'],
  ['29 February in another year', { value: '2028-02-29' }, [[0, '2027年']], '2027-02-28 00:00:00'],
  ['years after 2030', {}, [[0, '2031年']], '2031-01-31 00:00:00'],
  ['the present', { type: 'datetime' }, [], '2027-01-31 23:57:00'],
  ['in five minutes it is tomorrow', { type: 'datetime', minDate: soon }, [], '2027-02-01 00:02:00'],
  ['too late for today', { type: 'datetime', minDate: soon, maxDate: tonight }, [], '2027-01-31 23:59:59'],
  ['no end before the start', { type: 'datetime', minDate: from, value: '2027-01-04 10:15' }, [[3, '09时']], '2027-01-04 09:30:20'],
  ['a year', { type: 'year', value: '2026-05-06' }, [[0, '2025年']], '2025-01-01 00:00:00'],
])('%s', (_, options, turns, chosen) => {
  const { turn, confirm } = openWheels(options);
  turns.forEach(turn);
  expect(confirm()).toBe(chosen);
});

test('the wheels offer what lies between the limits', () => {
  const { turn } = openWheels({ type: 'datetime', value: '2027-03-31 12:00', minDate: from, maxDate: '2027-03-31 12:01' });
  expect(labels(1)).toEqual(['1月', '2月', '3月']);
  expect(labels(4)).toEqual(['00分', '01分']);
  turn([1, '2月']);
  expect(labels(2)).toHaveLength(28);
  turn([1, '1月']);
  expect(labels(2)[0]).toBe('4日');
});
