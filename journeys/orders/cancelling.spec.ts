import type { Page } from '@playwright/test';
import { pay } from '../../sandbox/api/orders/payments';
import { choose } from '../pickers';
import { button, expect, shown, tap, test } from '../support';
import { buy, CONSULTANT } from './buy';

/** Two tabs hold the order; the last one is in view. */
const order = (phone: Page, name: string) => button(phone, new RegExp(name)).last();

test('an order that nobody has paid is cancelled with a reason; one that was paid meanwhile is not', async ({ signIn, sandbox }) => {
  const [winter, summer] = ['寒假英语', '暑假英语'].map((ordersName) => Object.assign(buy(sandbox.world, false).order, { ordersName }));
  const phone = await signIn(CONSULTANT);
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '学员订单');
  await tap(phone, '待付款');
  await order(phone, winter.ordersName).click();
  await expect(shown(phone, '3142.66元')).toBeVisible();
  await choose(button(phone, '取消订单'), '学生没时间');
  await expect(shown(phone, '取消原因:学生没时间')).toBeVisible();
  await expect(button(phone, '取消订单')).toHaveCount(0);
  await tap(phone, '返回');
  await expect(button(phone, new RegExp(`已取消.*${winter.ordersName}`))).toHaveCount(1);
  await expect(button(phone, new RegExp(`待付款.*${winter.ordersName}`))).toHaveCount(0);

  await order(phone, summer.ordersName).click();
  await expect(button(phone, '取消订单')).toBeVisible();
  pay(sandbox.world, summer);
  const sent: string[] = [];
  phone.on('request', (request) => sent.push(request.url()));
  await choose(button(phone, '取消订单'));
  await expect(shown(phone, '订单状态已变为“已付款”，无法操作')).toBeVisible();
  await expect(shown(phone, '当前订单基础信息')).toBeVisible();
  await expect(shown(phone, '已付款').last()).toBeVisible();
  expect(sent.filter((url) => url.endsWith('/my/orders/cancel'))).toEqual([]);
  await tap(phone, '返回');
  await expect(button(phone, new RegExp(`已付款.*${summer.ordersName}`))).toHaveCount(1);
});
