import type { Page } from '@playwright/test';
import { hoursOf } from '../../sandbox/school/orders/hours';
import type { World } from '../../sandbox/world';
import { back, button, expect, seen, shown, tap, test } from '../support';
import { buy, CONSULTANT } from './buy';

/** Decides on refunds. */
const HEAD = 10;

const newestOrder = async (phone: Page, { school }: World) => {
  const { ordersName } = Object.assign(school.orders.at(-1)!, { ordersName: '寒假英语' });
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '学员订单');
  await button(phone, new RegExp(ordersName)).click();
};

const openRefund = async (phone: Page) => {
  await tap(phone, '更多');
  await phone.getByRole('menuitem', { name: '退费' }).click();
};

/** The hours are still being typed when the form is asked for. */
async function fillIn(phone: Page, hours: string, reason: string) {
  await phone.getByLabel('英语同步一对一退费课时').fill(hours);
  await tap(phone, '填写退费申请单');
  await phone.getByLabel('退费原因').fill(reason);
  await tap(phone, '提交');
  await expect(button(phone, '已填写退费申请单')).toBeVisible();
}

async function send(phone: Page, text: RegExp) {
  await tap(phone, '确认提交');
  await expect(shown(phone, text)).toBeVisible();
  await phone.getByText('确定', { exact: true }).last().click();
  await expect(phone.getByRole('heading', { name: '退费申请详情' })).toBeVisible();
}

test('six hours are refunded: form, approval by somebody else, pay-out; a withdrawn refund frees its hours', async ({
  signIn,
  sandbox,
}) => {
  const { order, student } = buy(sandbox.world);
  const phone = await signIn(CONSULTANT);
  await newestOrder(phone, sandbox.world);
  await openRefund(phone);
  await expect(shown(phone, '¥0')).toBeVisible();
  await phone.getByRole('checkbox', { name: '英语同步一对一' }).click();
  await fillIn(phone, '6', '周末时间冲突');
  await expect(shown(phone, '¥627.268')).toBeVisible();

  // Another number needs the form again, with what was typed into it.
  await phone.getByLabel('增加').click();
  await tap(phone, '确认提交');
  await expect(shown(phone, '请填写退费申请单')).toBeVisible();
  await phone.getByText('知道了', { exact: true }).click();
  await phone.getByLabel('英语同步一对一退费课时').fill('5');
  await tap(phone, '填写退费申请单');
  await expect(phone.getByLabel('退费原因')).toHaveValue('周末时间冲突');
  await expect(shown(phone, '6课时').first()).toBeVisible();
  await tap(phone, '提交');
  await send(phone, /^退费课时:6课时 {2}退费金额:627.268元/);
  await expect(shown(phone, '审批中')).toBeVisible();
  await expect(shown(phone, '627.26元')).toBeVisible();

  const head = await signIn(HEAD);
  await head.getByRole('tab', { name: '工作' }).click();
  await tap(head, /^待我审批/);
  await button(head, /退费申请.*徐丽娜/)
    .first()
    .click();
  await expect(head.getByText(student.name).first()).toBeVisible();
  await tap(head, '同意');
  await tap(head, '确认同意');
  await expect.poll(() => order.refunds[0].approval.status).toBe('approved');
  await phone.request.post(`${sandbox.url}/sandbox/actions/refund-pay`, { data: { refund: order.refunds[0].id, way: '原路退回' } });

  await back(phone);
  await tap(phone, '退费记录');
  await expect(shown(phone, '已退费')).toBeVisible();
  await tap(phone, '退费申请');
  await phone.getByRole('checkbox', { name: '英语同步一对一' }).click();
  await fillIn(phone, '6', '搬家');
  await send(phone, /^退费课时:6课时 {2}退费金额:838.472元/);
  expect(hoursOf(order.stock[0])).toMatchObject({ refunded: 6, locked: 6, left: 12 });
  await tap(phone, '查看退费申请单');
  await tap(phone, '撤销');
  await expect(shown(phone, '已撤回')).toBeVisible();
  await back(phone);
  await expect(seen(phone, '最高可退费课时:18课时')).toBeVisible();
  await back(phone);
  await expect(shown(phone, '当前订单基础信息')).toBeVisible();
  await expect(shown(phone, '18课时').first()).toBeVisible();
  expect(hoursOf(order.stock[0])).toMatchObject({ refunded: 6, locked: 0, left: 18 });
});
