import { act, render, screen } from '@testing-library/react';
import { VisitManageFilterStore } from '../reception/VisitManageFilterStore';
import { VisitManageListStore } from '../reception/VisitManageListStore';
import { APPOINTMENTS } from './VisitFilters';
import { VisitList } from './VisitList';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: jest.requireActual('react').useEffect,
}));

test('the front desk finds the appointments of the new day on a phone that lay open overnight', async () => {
  jest.useFakeTimers({ now: new Date('2027-03-08T20:00:00+08:00') });
  const store = new VisitManageListStore(APPOINTMENTS, new VisitManageFilterStore());
  store.fetch = jest.fn(async () => ({ total: 0, data: [] }));
  render(<VisitList store={store} rowHeights={[]} renderRow={() => <></>} />);
  const pass = (hours: number) => act(() => jest.advanceTimersByTimeAsync(hours * 3_600_000));
  await pass(1);
  expect(screen.getByText('日期范围:03/08~03/08')).toBeTruthy();
  await pass(11);
  expect(screen.getByText('日期范围:03/09~03/09')).toBeTruthy();
  expect(store.fetch).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
