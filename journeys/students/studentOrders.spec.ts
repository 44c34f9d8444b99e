import type { Locator, Page } from '@playwright/test';
import { choose } from '../pickers';
import { expect, seen, tap, test } from '../support';

const total = (phone: Page, count: number) =>
  expect(phone.getByText(`订单总数(条):${count}`, { exact: true })).toBeInViewport({ ratio: 1 });

/** Tabs that were opened stay in the page: the first is that of students without a contract, the last that of those who have finished. */
async function openOrders(phone: Page, tab: '未签约学员' | '结课学员', name: string) {
  const own = (found: Locator) => (tab === '未签约学员' ? found.first() : found.last());
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '我的学员');
  await tap(phone, tab);
  await expect(own(phone.getByText(/^学员总数/))).toBeInViewport({ ratio: 1 });
  const search = own(phone.getByPlaceholder('请输入学员姓名'));
  await search.fill(name);
  await search.press('Enter');
  await expect(own(phone.getByRole('button', { name: /^[\u4e00-\u9fa5]{3}$/ }))).toHaveAccessibleName(name);
  await own(phone.getByRole('button', { name: '查看订单' })).click();
  await expect(phone.getByRole('heading', { name: `${name}的订单` })).toBeVisible();
}

test('a student has orders in five tabs, each with its own days and search', async ({ signIn }) => {
  const phone = await signIn(11);
  await openOrders(phone, '结课学员', '郭子涵');
  await total(phone, 25);
  await tap(phone, '待付款');
  await total(phone, 9);
  await expect(seen(phone, '待付款(尾款)').first()).toBeVisible();

  await tap(phone, '筛选');
  await choose(phone.getByText('开始日期'));
  await expect(phone.getByText('开始日期')).toHaveCount(0);
  await tap(phone, '确定');
  await total(phone, 0);
  await expect(seen(phone, '暂时还没有订单哦~')).toBeVisible();
  await tap(phone, '已付款');
  await total(phone, 4);

  const search = phone.getByPlaceholder('请输入订单名称').nth(2);
  await search.fill('英语');
  await search.press('Enter');
  await total(phone, 1);
  await search.fill('钢琴');
  await search.press('Enter');
  await expect(seen(phone, '没有符合条件的订单哟~')).toBeVisible();
  await tap(phone, '全部');
  await total(phone, 25);
});

test('whoever has not signed has one list, of what waits to be paid', async ({ signIn }) => {
  const phone = await signIn(11);
  await openOrders(phone, '未签约学员', '朱雨桐');
  await total(phone, 2);
  await expect(phone.getByRole('button', { name: '已付款' })).toHaveCount(0);
  await expect(seen(phone, '已取消')).toHaveCount(0);
});
