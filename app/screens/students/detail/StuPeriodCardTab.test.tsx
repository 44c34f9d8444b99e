import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { PeriodCardAction, StuPeriodCardTab } from './StuPeriodCardTab';

const card = { id: 'c1', name: '数学同步提高班', subject: '数学', residuePeriod: 8, enableScheduling: 0 } as const;

async function open(cards: number, props: { isAddOrder?: boolean; isStuLib?: boolean }, isSilent = false) {
  const reply = { total: cards, data: Array(cards).fill(card) };
  jest.spyOn(MyStudentApi, 'getStuPeriodList').mockReturnValue(isSilent ? new Promise(() => {}) : Promise.resolve(reply));
  const ask = jest.fn();
  const tab = <StuPeriodCardTab tabLabel="课时卡" stuId="s1" isAddOrder={false} onActionBtnPress={ask} {...props} />;
  await act(async () => void render(tab));
  return ask;
}

test.each([0, 4])('with %d cards only whoever may create orders adds one, and nobody from the library', async (cards) => {
  const refused = await open(cards, {});
  fireEvent.click(screen.getByText('添加订单'));
  expect(refused).not.toHaveBeenCalled();
  cleanup();

  const ask = await open(cards, { isAddOrder: true });
  fireEvent.click(screen.getByText('添加订单'));
  expect(ask).toHaveBeenCalledWith(PeriodCardAction.addOrder);
  cleanup();

  await open(cards, { isAddOrder: true, isStuLib: true });
  expect(screen.queryByText('添加订单')).toBeNull();
  expect(screen.queryAllByText('查看更多')).toHaveLength(cards / 4);
});

test('while no cards come, the tab is not blank', async () => {
  await open(0, {}, true);
  expect(screen.getByText('加载中...')).toBeTruthy();
});
