import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';
import { choose } from '../pickers';
import { button, expect, shown, tap, test } from '../support';

dayjs.extend(utc);

/** Where the phones are. */
const CHINA = 8;

test('the income of one organisation between two picked days; the filter is opened with its choices, and reset', async ({
  signIn,
  sandbox,
}) => {
  const { rewards } = sandbox.world.school.growth;
  rewards.length = 0;
  const pay = (name: string, num: number, day: dayjs.Dayjs, orgId = 't1-o-2') =>
    rewards.push({ id: name, userId: 'u0001', orgId, type: 1, name, num, earnedAt: day.toISOString(), sentAt: day.toISOString() });
  const today = dayjs().utcOffset(CHINA).startOf('day');
  pay('今天的奖励', 12345, today.endOf('day').subtract(1, 'second'));
  pay('今天的扣除', -300, today);
  pay('昨天的奖励', 100, today.subtract(1, 'second'));
  pay('总部的奖励', 5000, today, 't1-o');

  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '我的' }).click();
  await tap(phone, '金钱');
  await tap(phone, '筛选');
  const chosen = phone.locator('[aria-selected=true][role=button]').filter({ visible: true });
  await expect(chosen).toHaveText(['全部', '本月']);
  await tap(phone, '朝阳校区');
  await tap(phone, '今日');
  await tap(phone, '起止时间');
  // The wheels begin at today.
  for (const at of [0, 1]) await choose(shown(phone, today.format('YYYY/MM/DD')).nth(at));
  await tap(phone, '确定');
  await expect(phone.getByLabel('已发放 120.45')).toBeVisible();
  await expect(shown(phone, '+ 123.45元')).toBeVisible();
  await expect(shown(phone, '- 3元')).toBeVisible();
  await expect(shown(phone, '昨天的奖励')).toHaveCount(0);

  await tap(phone, '筛选');
  await expect(chosen).toHaveText(['朝阳校区', '起止时间']);
  await expect(shown(phone, today.format('YYYY/MM/DD'))).toHaveCount(2);
  await tap(phone, '重置');
  await expect(chosen).toHaveText(['全部', '本月']);
  await tap(phone, '确定');
  await expect(shown(phone, '总部的奖励')).toBeVisible();
  await expect(button(phone, '筛选')).toBeVisible();
});
