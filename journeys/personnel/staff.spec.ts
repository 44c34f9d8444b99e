import type { Page } from '@playwright/test';
import { back, button, expect, seen, shown, tap, test } from '../support';

const [MANAGER, RETURNING] = [16, 41];

async function openStaff(phone: Page) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '人员管理');
  await tap(phone, /^教学部/);
  await expect(seen(phone, '组织成员')).toBeVisible();
}

async function pickRole(phone: Page, group: string, role: string) {
  await shown(phone, '角色').click();
  await tap(phone, group);
  await phone.getByRole('checkbox', { name: role }).click();
  await tap(phone, /^确认\(/);
}

test('somebody comes back: linked with the old file, invited, on the staff, and with a second role beside the first', async ({
  signIn,
}) => {
  const phone = await signIn(MANAGER);
  await openStaff(phone);
  await tap(phone, '邀请同事加入');
  await expect(shown(phone, '教学部').last()).toBeVisible();
  await phone.getByLabel('姓名', { exact: true }).fill('沈知远');
  await phone.getByLabel('手机', { exact: true }).fill('138 0013 8041');
  await expect(seen(phone, '离职前任职机构：朝阳校区,海淀校区')).toBeVisible();
  await seen(phone, '添加并关联人事档案').last().click();
  await expect(shown(phone, '是该员工,添加并关联人事档案')).toBeVisible();
  await pickRole(phone, '教学', '语文老师');
  await tap(phone, '完成');

  const row = button(phone, '沈知远');
  await expect(row).toContainText('语文老师');
  await row.getByRole('button', { name: '邀请' }).click();
  // While the invitation is under way the entry cannot be opened.
  await expect(row).toHaveCount(0);

  const other = await signIn(RETURNING);
  await other.getByRole('tab', { name: '通讯录' }).click();
  await tap(other, '企业邀请');
  await tap(other, '同意');
  await expect(shown(other, '已同意')).toBeVisible();

  await back(phone);
  await back(phone);
  await phone.getByRole('tab', { name: '消息' }).click();
  await tap(phone, /^海淀校区/);
  await phone.getByTestId('notice').filter({ hasText: '成员已接受邀请' }).getByRole('button', { name: '查看详情' }).click();
  await expect(shown(phone, '归属1')).toBeVisible();
  await pickRole(phone, '教学', '教务');
  await tap(phone, '保存');
  await expect(seen(phone, '成员已接受邀请')).toBeVisible();

  await back(phone);
  await openStaff(phone);
  await expect(button(phone, '沈知远')).toContainText(/语文老师,教务|教务,语文老师/);
  await expect(button(phone, '沈知远')).toContainText('在职');
});

test('a colleague who was found and corrected has the new name in the result', async ({ signIn }) => {
  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '人员管理');
  await phone.getByRole('search').filter({ visible: true }).click();
  const search = phone.getByPlaceholder('请输入姓名').last();
  await search.fill('李明');
  await search.press('Enter');
  await tap(phone, /李明/);
  await phone.getByLabel('姓名', { exact: true }).fill('李明远');
  await tap(phone, '保存');
  await expect(button(phone, /李明远/)).toBeVisible();
});
