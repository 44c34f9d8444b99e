import type { Page } from '@playwright/test';
import { back, button, expect, loseReply, seen, shown, tap, test } from '../support';

const confirm = (phone: Page) => shown(phone, '确定').last().click();

/** A student with many maintenance records. */
async function openMaintenance(phone: Page) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '我的学员');
  await tap(phone, '结课学员');
  const search = phone.getByPlaceholder('请输入学员姓名/学校名称').nth(1);
  await search.fill('郭子涵');
  await search.press('Enter');
  await seen(phone, '郭子涵').first().click();
  await phone.getByRole('button', { name: '维护记录', exact: true }).click();
  await expect(button(phone, '全部记录')).toBeVisible();
}

test('a record is added with its form, and both are read again from the detail', async ({ signIn }) => {
  const phone = await signIn(1);
  await openMaintenance(phone);
  await tap(phone, '添加维护记录');
  await tap(phone, '提交');
  for (const missing of ['请选择维护类型', '请输入维护对象', '请输入维护时长']) await expect(seen(phone, missing)).toBeVisible();

  await phone.getByRole('radio', { name: '家长会' }).click();
  await seen(phone, '会议记录').click();
  await phone.getByRole('radio', { name: '家长会记录' }).click();
  await confirm(phone);
  await phone.getByLabel('会议内容').fill('家长同意加一次课');
  await tap(phone, '提交');
  await seen(phone, '已添加').click();
  await expect(phone.getByLabel('会议内容')).toHaveValue('家长同意加一次课');
  await phone.getByLabel('会议内容').fill('家长同意每周加一次口语课');
  await tap(phone, '提交');
  await expect(seen(phone, '已添加')).toBeVisible();

  await tap(phone, '参与员工');
  await button(phone, /^咨询部/)
    .first()
    .click();
  for (const name of ['徐丽娜', '孙浩']) await seen(phone, name).first().click();
  await tap(phone, /^确认/);
  await confirm(phone);
  await phone.getByLabel('维护对象').fill('郭丽萍');
  await phone.getByLabel('维护时长(分钟)').fill('30');
  await tap(phone, '提交');

  const newest = button(phone, /^(常规沟通|家长会|教讨会|回访) 维护对象/).first();
  await expect(newest).toContainText('家长会维护对象：郭丽萍参与员工：徐丽娜...操作人：王静');
  await newest.click();
  await expect(phone.getByRole('heading', { name: '家长会详情' })).toBeVisible();
  for (const row of ['参与员工徐丽娜、孙浩', '维护时长30分钟']) await expect(seen(phone, row)).toBeVisible();
  await tap(phone, '查看');
  await expect(seen(phone, '家长同意每周加一次口语课')).toBeVisible();
});

test('a filtered list stays so while a record gets its form later', async ({ signIn }) => {
  const phone = await signIn(1);
  await openMaintenance(phone);
  await tap(phone, '全部记录');
  const rows = button(phone, /维护对象/);
  await tap(phone, '筛选');
  await tap(phone, '家长会');
  await tap(phone, '确定');
  await expect(rows).toHaveCount(4);
  await expect(rows.filter({ hasText: '家长会' })).toHaveCount(4);

  await rows.first().click();
  await tap(phone, '添加');
  await phone.getByRole('radio', { name: '家长会记录' }).click();
  await confirm(phone);
  await phone.getByLabel('会议内容').fill('补记：家长想换到周日上课');
  await tap(phone, '提交');
  await tap(phone, '查看');
  await expect(seen(phone, '补记：家长想换到周日上课')).toBeVisible();
  await back(phone);
  await back(phone);
  await expect(rows).toHaveCount(4);
});

test('after a lost reply the records open above the form, which still holds what was typed', async ({ signIn }) => {
  const phone = await signIn(1);
  await openMaintenance(phone);
  await tap(phone, '全部记录');
  await tap(phone, '+添加维护记录');
  await phone.getByRole('radio', { name: '常规沟通' }).click();
  await phone.getByLabel('维护对象').fill('郭建国');
  await phone.getByLabel('维护时长(分钟)').fill('20');
  await loseReply(phone, '/my/student/uphold');
  await tap(phone, '提交');
  await expect(seen(phone, '网络错误')).toBeVisible();
  await tap(phone, '提交');
  await shown(phone, '去查看').click();
  await expect(button(phone, /维护对象：郭建国/)).toHaveCount(1);
  await back(phone);
  await expect(phone.getByLabel('维护对象')).toHaveValue('郭建国');
  await tap(phone, '提交');
  await shown(phone, '再次提交').click();
  await expect(button(phone, /维护对象：郭建国/)).toHaveCount(2);
});
