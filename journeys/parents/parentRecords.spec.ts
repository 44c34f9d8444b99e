import type { Page } from '@playwright/test';
import { back, button, expect, seen, tap, test } from '../support';

/** A parent of the consultant who has records of every kind. */
async function openParent(phone: Page, tab: string) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '我的家长');
  await tap(phone, '已签约');
  const search = phone.getByPlaceholder('请输入家长姓名').last();
  await search.fill('郭丽萍');
  await search.press('Enter');
  await phone.getByRole('button', { name: '郭丽萍', exact: true }).click({ position: { x: 60, y: 110 } });
  await phone.getByText(tab, { exact: true }).filter({ visible: true }).first().click();
}

const appointment = (phone: Page, inviter: string, place: number) =>
  phone
    .getByRole('button', { name: /^预约时间/ })
    .filter({ hasText: inviter, visible: true })
    .nth(place);

test('an appointment is deleted, another one marked as missed: the lists and the detail follow', async ({ signIn }) => {
  const phone = await signIn(11);
  await openParent(phone, '预约记录');
  await tap(phone, '全部记录');
  await expect(seen(phone, '记录总数(条):50')).toBeVisible();

  const upcoming = appointment(phone, '徐丽娜', 1);
  const time = (await upcoming.getByText('添加时间').textContent())!;
  await upcoming.locator('..').getByRole('button', { name: '删除预约' }).click();
  await seen(phone, '确定').last().click();
  await expect(seen(phone, '记录总数(条):49')).toBeVisible();
  await expect(seen(phone, time)).toHaveCount(0);

  await appointment(phone, '徐丽娜', 0).click();
  await tap(phone, '爽约');
  await expect(seen(phone, '确定此客户爽约么？')).toBeVisible();
  await seen(phone, '确定').last().click();
  await expect(appointment(phone, '徐丽娜', 0)).toContainText('爽约');

  await back(phone);
  await expect(appointment(phone, '徐丽娜', 0)).toContainText('爽约');
  await expect(seen(phone, time)).toHaveCount(0);
});

test('a consultation plan is written for an appointment, and a record of the talk: both can be read again', async ({ signIn }) => {
  const phone = await signIn(11);
  await openParent(phone, '预约记录');
  await appointment(phone, '徐丽娜', 0).click();
  await tap(phone, '点击添加');
  await seen(phone, '学习规划预案').click();
  await seen(phone, '确定').last().click();
  await phone.getByLabel('规划思路').fill('先补计算，再上提高班');
  await tap(phone, '提交');
  await tap(phone, '查看');
  await expect(seen(phone, '先补计算，再上提高班')).toBeVisible();
  await back(phone);
  await back(phone);

  await phone.getByRole('button', { name: '咨询记录', exact: true }).last().click();
  await phone.getByText('咨询学科').click();
  await phone.getByText('数学', { exact: true }).last().click();
  await seen(phone, '确定').last().click();
  await phone.getByLabel('咨询内容').fill('妈妈想每周上两次课');
  await tap(phone, '提交');
  await expect(phone.getByRole('heading', { name: '家长详情' })).toBeVisible();

  await phone.reload();
  await openParent(phone, '咨询记录');
  await button(phone, /^咨询记录 操作人/)
    .first()
    .click();
  await expect(seen(phone, '妈妈想每周上两次课')).toBeVisible();
});

test('tags of both kinds are taken away and added, and stay so', async ({ signIn }) => {
  const phone = await signIn(11);
  await openParent(phone, '标签');
  await tap(phone, '编辑家长标签');
  await tap(phone, '师资');
  await tap(phone, '距离');
  await tap(phone, '确定');
  await expect(seen(phone, '距离')).toBeVisible();

  await tap(phone, '编辑家长备注标签');
  await phone.getByPlaceholder('输入备注标签').fill('周末有空 二胎');
  const saved = phone.waitForResponse(/signs-remark/);
  await tap(phone, '保存');
  await expect(seen(phone, '二胎')).toBeVisible();
  await saved;

  await phone.reload();
  await openParent(phone, '标签');
  await expect(seen(phone, '二胎')).toBeVisible();
  await expect(seen(phone, '周末有空')).toBeVisible();
  await expect(seen(phone, '距离')).toBeVisible();
  await expect(seen(phone, '师资')).toHaveCount(0);
});

test('orders are narrowed to a type, which the filter shows again, and found by the name of the child', async ({ signIn }) => {
  const phone = await signIn(11);
  await openParent(phone, '订单记录');
  await tap(phone, '全部记录');
  await expect(seen(phone, '记录总数（条）:25')).toBeVisible();
  await tap(phone, '筛选');
  await tap(phone, '已取消');
  await tap(phone, '确定');
  await expect(seen(phone, '记录总数（条）:3')).toBeVisible();
  await expect(phone.getByRole('button', { name: /^郭子涵/ }).filter({ hasNotText: '已取消', visible: true })).toHaveCount(0);

  await tap(phone, '筛选');
  await expect(phone.getByRole('button', { name: '已取消' })).toHaveAttribute('aria-selected', 'true');
  await tap(phone, '重置');
  await tap(phone, '确定');
  await expect(seen(phone, '记录总数（条）:25')).toBeVisible();

  await phone.getByPlaceholder('请输入学员姓名').fill('王');
  await phone.getByPlaceholder('请输入学员姓名').press('Enter');
  await expect(seen(phone, '暂时还没有记录哦~')).toBeVisible();
});
