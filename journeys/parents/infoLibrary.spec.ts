import type { Page } from '@playwright/test';
import { tapPush } from '../../sandbox/push';
import { userIdOf } from '../../sandbox/school/people';
import { workNotices } from '../../sandbox/workNotices';
import { back, expect, shown, tap, test } from '../support';

const [HEAD, CONSULTANT, COLLEAGUE] = [10, 11, 12];

async function openLibrary(phone: Page) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '信息库');
  await expect(shown(phone, '记录总数(条)：130')).toBeVisible();
}

async function tickFound(phone: Page, name: string) {
  const field = phone.getByPlaceholder('请输入家长姓名/联系方式/学员学校');
  await field.fill(name);
  await field.press('Enter');
  await expect(shown(phone, '记录总数(条)：1')).toBeVisible();
  await phone.getByRole('checkbox', { name: `选择${name}` }).click();
}

async function allotTo(phone: Page, name: string) {
  await tap(phone, '分配');
  await expect(phone.getByRole('heading', { name: '选择人员' })).toBeVisible();
  await phone.getByPlaceholder('搜索').fill(name);
  await phone.getByText(name, { exact: true }).filter({ visible: true }).last().click();
  await phone.getByText(/^确认\(/).click();
  await shown(phone, '确定').click();
}

test('leads found by several searches are allotted at once; a colleague who chose one of them too comes too late', async ({ signIn }) => {
  const [phone, colleague] = [await signIn(HEAD), await signIn(COLLEAGUE)];
  for (const each of [phone, colleague]) await openLibrary(each);
  await tickFound(colleague, '王秀兰');
  for (const name of ['李建军', '张国强', '王秀兰']) await tickFound(phone, name);

  await phone.getByText('已选择:').click();
  await tap(phone, '移除张国强');
  await phone.getByRole('button', { name: '确定' }).click();
  await expect(shown(phone, '2人')).toBeVisible();
  await allotTo(phone, '徐丽娜');
  await expect(phone.getByText('分配成功')).toBeVisible();
  await expect(shown(phone, '0人')).toBeVisible();

  await allotTo(colleague, '马晓燕');
  await expect(colleague.getByText('王秀兰已被同事分配，请重新选择')).toBeVisible();
  await expect(shown(colleague, '0人')).toBeVisible();

  await phone.getByRole('tab', { name: '记录' }).click();
  await expect(phone.getByText('操作人:').first()).toHaveText('操作人:吴昊天');
  await expect(phone.getByText(/^记录\d+条$/).first()).toHaveText('记录2条');
  await back(phone);
  await expect(phone.getByRole('tab', { name: '工作' })).toBeVisible();

  const consultant = await signIn(CONSULTANT);
  await consultant.getByRole('tab', { name: '工作' }).click();
  await tap(consultant, '我的家长');
  for (const name of ['李建军', '王秀兰']) await expect(consultant.getByRole('button', { name, exact: true })).toBeVisible();
});

test('whoever follows the next notice while they choose leads comes back to their choice', async ({ signIn, sandbox: { world } }) => {
  const phone = await signIn(HEAD);
  const extraParams = JSON.stringify({ conversationId: workNotices(world).channelOf(userIdOf(HEAD), 't1-o-2').id });
  const notice = phone.getByTestId('notice').filter({ hasText: '李建军', visible: true });
  const follow = async () => {
    tapPush(world, { title: '', alert: '', screen: 'OrgMessageListScreen', extraParams });
    await expect(notice).toBeVisible();
  };
  await follow();
  await notice.getByText('查看详情').click();
  for (const name of ['李建军', '王秀兰']) await phone.getByRole('checkbox', { name: `选择${name}` }).click();
  await follow();
  await back(phone);
  await expect(shown(phone, '2人')).toBeVisible();
});

test('a filter is opened again with its choices, and reset', async ({ signIn }) => {
  const phone = await signIn(HEAD);
  await openLibrary(phone);
  const chosen = (name: string) =>
    phone.getByRole('button', { name, exact: true }).and(phone.locator('[aria-selected=true]')).filter({ visible: true });

  await tap(phone, '筛选');
  await tap(phone, '未签约');
  await tap(phone, '一般');
  await tap(phone, '关注点');
  await tap(phone, '确定');
  await expect(shown(phone, '记录总数(条)：130')).toHaveCount(0);
  await expect(phone.getByText(/^记录总数\(条\)：[1-9]/).filter({ visible: true })).toBeVisible();

  await tap(phone, '筛选');
  for (const name of ['未签约', '一般', '关注点']) await expect(chosen(name)).toBeVisible();
  await tap(phone, '重置');
  await expect(chosen('一般')).toHaveCount(0);
  await tap(phone, '确定');
  await expect(shown(phone, '记录总数(条)：130')).toBeVisible();

  await phone.getByRole('tab', { name: '记录' }).click();
  await expect(shown(phone, '录入').first()).toBeVisible();
  await tap(phone, '筛选');
  await expect(phone.getByRole('tab')).toHaveCount(0);
  await tap(phone, '放弃共享');
  await tap(phone, '确定');
  await expect(shown(phone, '录入')).toHaveCount(0);
  await expect(shown(phone, '放弃共享').first()).toBeVisible();
  await expect(phone.getByRole('tab', { name: '记录' })).toBeVisible();
});
