import { fireEvent, render, screen } from '@testing-library/react';
import dayjs from 'dayjs';
import type { DateWheelOptions } from '../wheels/useDateWheel';
import { TimeView } from './TimeView';

/** Wheels that are confirmed at once, on the day on which they open. */
jest.mock('../wheels/useDateWheel', () => ({
  useDateWheel: ({ onChange }: DateWheelOptions) => ({ open: () => onChange(new Date('2027-01-05T00:00:00+08:00')) }),
}));

test('the last day of a range belongs to it', () => {
  const [start, end] = [jest.fn(), jest.fn()];
  render(<TimeView onChangeStartDate={start} onChangeEndDate={end} />);
  for (const name of ['结束日期', '开始日期']) fireEvent.click(screen.getByText(name));
  const text = ({ mock }: jest.Mock) => dayjs(mock.lastCall![0]).format('DD HH:mm:ss');
  expect([text(start), text(end)]).toEqual(['05 00:00:00', '05 23:59:59']);
});
