import { act, render } from '@testing-library/react';
import { OnNewDay } from './OnNewDay';

jest.mock('@react-navigation/native', () => ({ useFocusEffect: jest.requireActual('react').useEffect }));

test('a screen that stays open hears of each new day once, also when its phone was put away', () => {
  jest.useFakeTimers({ now: new Date('2027-03-08T22:00:00+08:00') });
  const run = jest.fn();
  render(<OnNewDay run={run} />);
  const pass = (hours: number) => act(() => jest.advanceTimersByTime(hours * 3_600_000));
  pass(1);
  expect(run).not.toHaveBeenCalled();
  pass(10);
  expect(run.mock.calls).toEqual([['2027-03-08']]);
  jest.setSystemTime(new Date('2027-03-10T08:00:00+08:00'));
  act(() => void document.dispatchEvent(new Event('visibilitychange')));
  expect(run.mock.calls).toEqual([['2027-03-08'], ['2027-03-09']]);
  jest.useRealTimers();
});
