import { choose } from './pickers';
import { expect, test } from './support';

test('a date range cannot start after its end, and a menu keeps its choice', async ({ openPhone, sandbox }) => {
  const phone = await openPhone();
  await phone.goto(`${sandbox.url}/#showcase`);
  await phone.reload();
  const start = phone.getByText('2026-03-01', { exact: true });
  await choose(start, '4月');
  await expect(phone.getByText('开始时间必须小于结束时间')).toBeVisible();
  await expect(start).toBeVisible();
  await choose(start, '31日');
  await expect(phone.getByText('2026-03-31', { exact: true })).toHaveCount(2);

  await phone.getByText('选择时间').click();
  await phone.getByRole('menuitem', { name: '去年' }).click();
  await expect(phone.getByRole('menuitem')).toHaveCount(0);
  await phone.getByText('选择时间').click();
  await expect(phone.getByRole('menuitem', { name: '去年' })).toHaveAttribute('aria-selected', 'true');
});
