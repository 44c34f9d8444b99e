import type { Page } from '@playwright/test';
import { expect, seen, tap, test } from '../support';

/** The consultant's student with 500 entries. */
async function openHistory(phone: Page) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '我的学员');
  await tap(phone, '结课学员');
  await tap(phone, '郭子涵');
  await expect(seen(phone, 'XY00271')).toBeVisible();
  await phone.getByRole('button', { name: '历史记录', exact: true }).click();
}

test('a new remark tag comes first in the history; older entries unfold, and are found by action and by operator', async ({ signIn }) => {
  const phone = await signIn(11);
  await openHistory(phone);
  await expect(seen(phone, /^操作人：/)).toHaveCount(4);

  await phone.getByRole('button', { name: '标签', exact: true }).click();
  await phone.getByRole('button', { name: /备注标签$/ }).click();
  await phone.getByPlaceholder('输入备注标签').fill('爱下棋');
  await tap(phone, '保存');
  await expect(seen(phone, '爱下棋')).toBeVisible();
  await phone.getByRole('button', { name: '历史记录', exact: true }).click();
  await expect(seen(phone, '添加备注标签')).toBeVisible();
  await tap(phone, '全部记录');
  await expect(seen(phone, '添加备注标签')).toBeVisible();

  await tap(phone, '筛选');
  await tap(phone, '家长会');
  await tap(phone, '确定');
  await expect(seen(phone, '添加备注标签')).toHaveCount(0);
  await expect(seen(phone, '家长会').first()).toBeVisible();
  await tap(phone, '筛选');
  await expect(phone.getByRole('button', { name: '家长会' })).toHaveAttribute('aria-selected', 'true');
  await tap(phone, '重置');
  await tap(phone, '绑定负责人');
  await tap(phone, '确定');
  await tap(phone, '学员负责人');
  for (const value of ['暂无', '徐丽娜']) await expect(seen(phone, value)).toBeVisible();
  await tap(phone, '筛选');
  await tap(phone, '重置');
  await tap(phone, '确定');

  const search = phone.getByPlaceholder('请输入操作人姓名');
  await search.fill('杨帆');
  await search.press('Enter');
  await expect(seen(phone, '操作人：徐丽娜')).toHaveCount(0);
  await expect(seen(phone, '结课')).toBeVisible();
  await search.click();
  await tap(phone, '取消');
  await expect(seen(phone, '操作人：徐丽娜').first()).toBeVisible();
});
