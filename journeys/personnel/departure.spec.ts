import type { Page } from '@playwright/test';
import { back, button, expect, seen, shown, tap, test } from '../support';

const [MANAGER, LEAVING] = [16, 19];

async function openDesk(phone: Page, tile: string | RegExp) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, tile);
}

async function agree(phone: Page) {
  await openDesk(phone, /^待我审批/);
  await tap(phone, /离职申请/);
  await tap(phone, '同意');
  await phone.getByPlaceholder('请输入同意意见').fill('祝顺利');
  await tap(phone, '确认同意');
  await expect(button(phone, /离职申请/)).toHaveCount(0);
}

test('a resignation is granted, a student handed over, and the colleague is gone from everywhere', async ({ signIn, sandbox }) => {
  const { people, students, approvals } = sandbox.world.school;
  const { userId, name } = people[LEAVING - 1];
  const request = approvals.find(({ templateId, status }) => templateId === 'form-resignation' && status === 'pending')!;
  for (const { componentName, value } of request.body) if (componentName === 'Resignation') value.applicant = [{ userId, name }];
  const student = students.find(({ orgId, owner }) => orgId === 't1-o-3' && owner)!;
  student.owner = userId;

  const leaving = await signIn(LEAVING);
  const phone = await signIn(MANAGER);
  await phone.getByRole('tab', { name: '工作' }).click();
  await expect(button(phone, /^人事待办/)).toHaveText(/1/);
  for (const place of [3, 2]) await agree(await signIn(place));

  await phone.getByRole('tab', { name: '消息' }).click();
  await tap(phone, /^海淀校区/);
  const told = phone.getByTestId('notice').filter({ hasText: '员工离职待确认' }).filter({ hasText: name });
  await told.getByRole('button', { name: '查看详情' }).click();
  await tap(phone, `${name}确认离职`);
  await expect(shown(phone, '存在待处理事项')).toBeVisible();
  await tap(phone, '客户管理');
  await expect(shown(phone, '存在负责的学员')).toBeVisible();
  await expect(shown(phone, '负责及共享的家长已交接完毕')).toBeVisible();
  await expect(button(phone, '下一步')).toBeDisabled();
  await tap(phone, '返回');
  await back(phone);
  await back(phone);

  await openDesk(phone, '学员库');
  await tap(phone, '已分配');
  const field = phone.getByPlaceholder('请输入学员姓名/负责人姓名');
  await field.fill(name);
  await field.press('Enter');
  await phone.getByRole('checkbox', { name: `选择${student.name}` }).click();
  await tap(phone, '更换负责人');
  await phone.getByPlaceholder('搜索').last().fill('何雨桐');
  await shown(phone, '何雨桐').last().click();
  await phone.getByText(/^确认\(/).click();
  await shown(phone, '确定').click();
  await expect(seen(phone, '负责人：何雨桐')).toBeVisible();
  await back(phone);

  await openDesk(phone, /^人事待办/);
  await tap(phone, /^待离职/);
  await tap(phone, `${name}确认离职`);
  await expect(shown(phone, '未发现待处理事项')).toBeVisible();
  await tap(phone, '下一步');
  await phone.getByLabel('离职原因添加').fill('随家人搬到外地');
  await tap(phone, '确认离职');
  await expect(shown(phone, '暂无待办事项~')).toBeVisible();
  await back(phone);
  await expect(button(phone, /^人事待办/)).toHaveText(/1/);

  await phone.getByRole('tab', { name: '通讯录' }).click();
  await tap(phone, /^组织架构/);
  await tap(phone, '海淀校区');
  await tap(phone, '教学部');
  await expect(button(phone, '林峰')).toBeVisible();
  await expect(button(phone, name)).toHaveCount(0);

  await leaving.getByRole('tab', { name: '消息' }).click();
  await expect(button(leaving, /^海淀校区/)).toHaveCount(0);
  await leaving.getByRole('tab', { name: '云盘' }).click();
  await expect(shown(leaving, '当前用户没有机构')).toBeVisible();
  await leaving.reload();
  await leaving.getByRole('tab', { name: '通讯录' }).click();
  await expect(seen(leaving, '企业邀请')).toBeVisible();
  await expect(seen(leaving, '塔弗罗教育')).toHaveCount(0);
});
