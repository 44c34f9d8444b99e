import { waitFor } from '@testing-library/dom';
import { control } from '../../../../sandbox/control';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { MyRewardApi, ProfitType } from './api';
import { MyIncomeStore } from './MyIncomeStore';
import { TimeType } from './TimeType';

const { world, signIn } = connectSandbox();

test('the sum never belongs to another filter than the rows, and a filter that did not load can be confirmed again', async () => {
  await signIn(1, 't1-o');
  const { rewards } = world.school.growth;
  rewards.length = 0;
  const now = new Date().toISOString();
  for (const [orgId, num] of [
    ['t1-o', 500],
    ['t1-o-2', 700],
  ] as const)
    rewards.push({ id: orgId, userId: 'u0001', orgId, type: 1, name: orgId, num, earnedAt: now, sentAt: now });

  const income = new MyIncomeStore(ProfitType.MONEY);
  const [sent] = income.lists;
  const shown = () => [
    income.amountOf(({ num }) => num),
    sent.pageData
      .map(({ name }) => name)
      .sort()
      .join(),
  ];
  const choose = (orgId: string) => income.callBack([orgId], '', '', TimeType.MONTH);
  const untilShown = (...expected: string[]) => waitFor(() => expect(shown()).toEqual(expected));
  for (const list of income.lists) await list.initIterator();
  expect(shown()).toEqual(['12', 't1-o,t1-o-2']);
  const failure = { path: 'my-reward', status: 400, body: { code: 1, message: '请稍后再试' }, times: 4 };
  control(world).failures.push(failure);
  choose('t1-o-2');
  await waitFor(() => expect(failure.times).toBe(0));
  await untilShown('-', '');
  choose('t1-o-2');
  await untilShown('7', 't1-o-2');
  control(world).failures.push({ path: 'my-reward', status: 400, body: { code: 1, message: '请稍后再试' }, times: 4 });
  await sent.onRefresh({});
  expect(shown()).toEqual(['7', 't1-o-2']);
});

test('somebody who has earned nothing has an income of 0, also when the platform sends no numbers', async () => {
  const count = jest.spyOn(MyRewardApi, 'getTotalCount').mockResolvedValue({});
  const income = new MyIncomeStore(ProfitType.MONEY);
  await income.getTotalCount();
  expect(income.amountOf(({ num, readyNum }) => num + readyNum)).toBe('0');
  count.mockRestore();
});
