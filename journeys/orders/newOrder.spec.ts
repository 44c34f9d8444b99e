import type { Page } from '@playwright/test';
import { back, button, expect, loseReply, seen, shown, tap, test } from '../support';
import { CONSULTANT } from './buy';
import { openTile, play } from './steps';

const HOURS = '英语同步一对一课时';
const CLASS = '语文阅读写作甲班';

/** From the tile to the products for a child of the third year. */
async function chooseStudent(phone: Page) {
  await openTile(phone, '新建订单');
  const search = phone.getByPlaceholder('请输入学员姓名').first();
  await search.fill('林欣怡');
  await search.press('Enter');
  await button(phone, '林欣怡').filter({ hasText: 'XY00315' }).click();
  await expect(shown(phone, '三年级')).toBeVisible();
  await tap(phone, '确定');
}

const amounts = (phone: Page, ...rows: string[]) =>
  Promise.all(rows.map((row) => expect(phone.getByText(row, { exact: true }).filter({ visible: true }).first()).toBeVisible()));

test('an order with a coupon and a deposit is paid in two parts: it changes its tab, and its card holds the hours', async ({
  signIn,
  sandbox,
}) => {
  const phone = await signIn(CONSULTANT);
  await chooseStudent(phone);
  await phone.getByLabel(HOURS).fill('23');
  await expect(seen(phone, '¥3422.4')).toBeVisible();
  // The hours are still being typed: lessons take two.
  await tap(phone, '去结算');
  await amounts(phone, '¥3571.2', '-¥428.54', '¥3142.66');
  await phone.getByLabel('定金(元)').fill('3142.66');
  await expect(seen(phone, '定金金额必须小于订单金额')).toBeVisible();
  await phone.getByLabel('定金(元)').fill('299.9');
  await amounts(phone, '¥299.9', '¥2842.76');
  await tap(phone, '确认提交');
  await expect(phone.getByRole('heading', { name: '提交成功' })).toBeVisible();

  const order = sandbox.world.school.orders.at(-1)!;
  await tap(phone, '返回首页');
  await openTile(phone, '学员订单');
  await tap(phone, '待付款');
  await expect(shown(phone, '待付款(定金)').first()).toBeVisible();
  await play(sandbox, 'order-pay', { order: order.id });
  await play(sandbox, 'order-pay', { order: order.id });
  await tap(phone, '已付款');
  await phone.getByRole('button', { name: /林欣怡.*已付款/ }).click();
  await tap(phone, '购买记录');
  await expect(seen(phone, '3142.66元')).toBeVisible();

  await phone.keyboard.press('Escape');
  await back(phone);
  await openTile(phone, '学员课时卡');
  const search = phone.getByPlaceholder('请输入学员姓名').first();
  await search.fill('林欣怡');
  await search.press('Enter');
  await expect(seen(phone, '24课时')).toHaveCount(1);
});

test('a price changes and a class fills up while the order is confirmed: it is corrected, and the second try succeeds', async ({
  signIn,
  sandbox,
}) => {
  const phone = await signIn(CONSULTANT);
  await chooseStudent(phone);
  await phone.getByLabel(HOURS).fill('24');
  await phone.getByRole('checkbox', { name: CLASS }).click();
  await tap(phone, '去结算');
  await amounts(phone, '-¥428.54');
  await phone.getByLabel('备注').first().fill('周六下午上课');

  const { offers } = sandbox.world.school;
  const sold = (name: string) => offers.find((offer) => offer.name.startsWith(name))!;
  await play(sandbox, 'product-price', { offer: sold('英语一对一').id, more: '10' });
  await play(sandbox, 'class-fill', { card: sold('语文').cards[0].id });
  await tap(phone, '确认提交');
  await expect(seen(phone, '英语一对一的价格已调整')).toContainText(`${CLASS}已满员`);
  await seen(phone, '确定').last().click();

  await expect(seen(phone, CLASS)).toHaveCount(0);
  await amounts(phone, '¥3811.2');
  await expect(phone.getByLabel('备注')).toHaveValue('周六下午上课');
  await back(phone);
  await seen(phone, '放弃').last().click();
  await expect(phone.getByLabel(HOURS)).toHaveValue('24');
  await amounts(phone, '¥158.8');
  await phone.getByRole('checkbox', { name: CLASS }).click();
  await tap(phone, '去结算');
  await amounts(phone, '-¥457.34');
  await phone.getByLabel('备注').fill('周六下午上课');
  await tap(phone, '确认提交');
  await expect(phone.getByRole('heading', { name: '提交成功' })).toBeVisible();
  expect(sandbox.world.school.orders.at(-1)).toMatchObject({ remark: '周六下午上课', price: 15880 });
});

test('after a lost reply the user starts the app anew, looks, and sees that the order was made', async ({ signIn, sandbox }) => {
  const { orders } = sandbox.world.school;
  const count = orders.length;
  const phone = await signIn(CONSULTANT);
  await chooseStudent(phone);
  await phone.getByLabel(HOURS).fill('24');
  await tap(phone, '去结算');
  await amounts(phone, '-¥428.54');
  await loseReply(phone, '/commodity/orders');
  await tap(phone, '确认提交');
  await expect(seen(phone, '网络错误')).toBeVisible();
  await phone.reload();
  await chooseStudent(phone);
  await phone.getByLabel(HOURS).fill('24');
  await tap(phone, '去结算');
  await amounts(phone, '-¥428.54');
  await phone.getByLabel('备注').fill('周六下午上课');
  await tap(phone, '确认提交');
  await expect(seen(phone, '没有收到答复，可能已经成功')).toBeVisible();
  await seen(phone, '去查看').click();
  await expect(phone.getByRole('heading', { name: '林欣怡的订单' })).toBeVisible();
  await expect(button(phone, /英语一对一.*待付款/).first()).toBeVisible();
  await back(phone);
  await expect(phone.getByLabel('备注')).toHaveValue('周六下午上课');
  expect(orders).toHaveLength(count + 1);
});

test('coupons that do not load are no reason to send the family away', async ({ signIn, sandbox }) => {
  const phone = await signIn(CONSULTANT);
  await chooseStudent(phone);
  await phone.getByLabel(HOURS).fill('24');
  await phone.route('**/select-discounts', (route) => route.abort());
  await tap(phone, '去结算');
  await expect(seen(phone, '加载失败，点击重试')).toBeVisible();
  await tap(phone, '确认提交');
  await shown(phone, '按原价提交').click();
  await expect(phone.getByRole('heading', { name: '提交成功' })).toBeVisible();
  expect(sandbox.world.school.orders.at(-1)).toMatchObject({ amount: 357120, discount: 0 });
});

test('a card is renewed; the way back from the result leads to products for the same student, none of them chosen', async ({ signIn }) => {
  const phone = await signIn(CONSULTANT);
  await openTile(phone, '学员课时卡');
  const search = phone.getByPlaceholder('请输入学员姓名').first();
  await search.fill('刘雨桐');
  await search.press('Enter');
  await phone
    .getByRole('button', { name: /刘雨桐/ })
    .filter({ hasText: '英语', visible: true })
    .first()
    .click();
  await tap(phone, '续费');
  await expect(shown(phone, '刘雨桐').last()).toBeVisible();
  await tap(phone, '确定');
  await phone.getByLabel(HOURS).fill('10');
  await tap(phone, '去结算');
  await amounts(phone, '-¥238.56');
  await tap(phone, '确认提交');
  await expect(phone.getByRole('heading', { name: '提交成功' })).toBeVisible();
  await phone.keyboard.press('Escape');
  await expect(phone.getByRole('heading', { name: '添加订单' })).toBeVisible();
  await expect(phone.getByLabel(HOURS)).toHaveValue('');
  await expect(seen(phone, '¥0')).toBeVisible();
});

test('the recommendation that an order has is ticked when its list is opened again, and stays', async ({ signIn, sandbox }) => {
  const { approvals, students, families } = sandbox.world.school;
  const student = students.find(({ name, sn }) => name === '林欣怡' && sn === 'XY00315')!;
  const parent = families.find(({ id }) => id === student.familyId)!;
  const valueOf = ({ body }: (typeof approvals)[number]) => body.find(({ componentName }) => componentName === 'Recommendation')?.value;
  const form = approvals.find(valueOf)!;
  Object.assign(valueOf(form) as object, { studentName: student.name, parentName: parent.name, parentContact: parent.phone });

  const phone = await signIn(CONSULTANT);
  await chooseStudent(phone);
  await phone.getByLabel(HOURS).fill('10');
  await tap(phone, '去结算');
  const row = button(phone, /^推荐单/);
  await row.click();
  const choice = phone.getByRole('radio', { name: form.formId });
  await choice.click();
  await tap(phone, '确定');
  await expect(row).toContainText(form.formId);
  await row.click();
  await expect(choice).toBeChecked();
  await tap(phone, '确定');
  await expect(row).toContainText(form.formId);
});
