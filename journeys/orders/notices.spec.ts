import { pay } from '../../sandbox/api/orders/payments';
import { tellOfOrder } from '../../sandbox/workNotices/orders';
import { expect, shown, tap, test } from '../support';
import { buy } from './buy';

const [HOME, CAMPUS] = ['t1-o', 't1-o-2'];

test('an order of another campus, paid since its notice was sent, opens there as what it is now', async ({ signIn, sandbox }) => {
  const { order, student } = buy(sandbox.world, false);
  Object.assign(student, { owner: sandbox.world.school.people[0].userId });
  const phone = await signIn(1);
  const currentOrg = () => phone.evaluate(() => JSON.parse(localStorage.getItem('orgId')!));
  await phone.getByRole('tab', { name: '消息' }).click();
  await phone.getByRole('button', { name: /^朝阳校区/ }).click();
  await expect.poll(currentOrg).toBe(HOME);
  tellOfOrder(sandbox.world, 'closing', order, student);
  pay(sandbox.world, order);

  const notice = phone.getByTestId('notice').filter({ hasText: '订单即将关闭' }).filter({ hasText: student.name }).first();
  await notice.getByRole('button', { name: '查看详情' }).click();
  await expect(shown(phone, '当前订单基础信息')).toBeVisible();
  await expect(shown(phone, '已付款')).toBeVisible();
  await tap(phone, '更多');
  await phone.getByRole('menuitem', { name: '退费' }).click();
  await expect(shown(phone, '综合退费信息')).toBeVisible();
  expect(await currentOrg()).toBe(CAMPUS);
  await phone.getByRole('link', { name: '返回' }).last().click();
  await tap(phone, '返回');
  await expect(notice).toBeVisible();
  await expect.poll(currentOrg).toBe(HOME);
});
