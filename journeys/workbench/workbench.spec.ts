import type { Page } from '@playwright/test';
import { MsgType } from '../../app/im/constants';
import { SyncMessageType } from '../../app/im/syncTypes';
import { workNotices } from '../../sandbox/workNotices';
import { expect, test } from '../support';

const tile = (phone: Page, name: string) => phone.getByRole('button', { name, exact: true });

async function chooseOrganisation(phone: Page, current: string, next: string) {
  await phone.getByRole('button', { name: current }).click();
  await phone.getByRole('menuitem', { name: next }).click();
  await expect(phone.getByRole('button', { name: next })).toBeVisible();
}

test('tiles, badges and forms follow the organisation; a decision brings the badge down; a search opens a function', async ({ signIn }) => {
  const phone = await signIn(2);
  await phone.getByRole('tab', { name: '工作' }).click();
  await expect(phone.getByText('行政主管')).toBeVisible();
  const pending = tile(phone, '待我审批');
  await expect(pending).toContainText(/\d/);
  const before = Number(/\d+/.exec(await pending.innerText()));
  await expect(tile(phone, '请假申请')).toBeVisible();

  await chooseOrganisation(phone, '塔弗罗教育', '晨星艺术中心');
  await expect(phone.getByText('教务')).toBeVisible();
  await expect(tile(phone, '待我审批')).toHaveText('待我审批');
  await expect(tile(phone, '分享我的')).toHaveCount(0);
  await expect(phone.getByText('OA表单')).toHaveCount(0);

  await chooseOrganisation(phone, '晨星艺术中心', '塔弗罗教育');
  await pending.click();
  await expect(phone.getByRole('heading', { name: `待我审批(${before})` })).toBeVisible();
  await phone.getByText('活动申请').last().click();
  await phone.getByRole('button', { name: '同意' }).click();
  await phone.getByPlaceholder('请输入同意意见').fill('同意');
  await phone.getByRole('button', { name: '确认同意' }).click();
  await expect(phone.getByRole('heading', { name: `待我审批(${before - 1})` })).toBeVisible();
  await phone.getByRole('link', { name: '返回' }).click();
  await expect(pending).toContainText(String(before - 1));

  await phone.getByRole('button', { name: '搜索' }).click();
  const search = phone.getByPlaceholder('请输入功能模块/功能名称');
  await search.fill('我的申请');
  await search.press('Enter');
  await expect(tile(phone, '我已审批').last()).toBeHidden();
  await tile(phone, '我的申请').last().click();
  await expect(phone.getByRole('heading', { name: '我的申请' })).toBeVisible();
});

test('workbench and cloud disk follow when the organisation is changed in the other one, whatever was open there', async ({
  signIn,
  sandbox,
}) => {
  const phone = await signIn(5);
  await phone.getByRole('tab', { name: '工作' }).click();
  await expect(phone.getByText('数学老师')).toBeVisible();
  await tile(phone, '我已审批').click();
  const { channelOf, remind, remindNow } = workNotices(sandbox.world);
  const reminder = { _lctype: MsgType.LATER_REMIND, laterType: SyncMessageType.REMIND_LATER_WINDOW, laterContent: '家长会', messageId: '' };
  const callAway = async () => {
    remind('u0005', { ...reminder, conversationId: channelOf('u0005', 't1-o-2').id }, Date.now() + 60_000);
    remindNow();
    await phone.getByRole('alert').getByRole('button', { name: '查看详情' }).click();
    await phone.getByRole('link', { name: '返回' }).last().click();
  };
  await callAway();
  await phone.getByRole('tab', { name: '云盘' }).click();
  await phone.getByRole('button', { name: '朝阳校区' }).last().click();
  await phone.getByRole('menuitem', { name: '晨星艺术中心' }).click();
  await expect(phone.getByRole('button', { name: '晨星艺术中心' })).toBeVisible();
  await phone.getByRole('tab', { name: '工作' }).click();
  await expect(phone.getByText('美术老师')).toBeVisible();
  await expect(phone.getByText('数学老师')).toHaveCount(0);
  await expect(phone.getByText('OA表单')).toHaveCount(0);

  await phone.getByRole('tab', { name: '云盘' }).click();
  await phone.getByRole('button', { name: '收藏', exact: true }).first().click();
  await expect(phone.getByRole('heading', { name: '收藏' })).toBeVisible();
  await callAway();
  await phone.getByRole('tab', { name: '工作' }).click();
  await phone.getByRole('button', { name: '晨星艺术中心' }).click();
  await phone.getByRole('menuitem', { name: '朝阳校区' }).click();
  await expect(phone.getByText('数学老师')).toBeVisible();
  await phone.getByRole('tab', { name: '云盘' }).click();
  await expect(phone.getByRole('button', { name: '朝阳校区', exact: true })).toBeVisible();
  await expect(phone.getByRole('heading', { name: '收藏' })).toHaveCount(0);
});

test('whoever belongs to no institution is told so, until they join one', async ({ signIn, sandbox }) => {
  const phone = await signIn(41);
  await phone.getByRole('tab', { name: '工作' }).click();
  await expect(phone.getByText('当前用户没有机构')).toBeVisible();

  const { positions } = sandbox.world.school;
  positions.push({ ...positions[0], userId: 'u0041', title: '课程顾问' });
  await phone.getByRole('tab', { name: '通讯录' }).click();
  await phone.getByRole('tab', { name: '工作' }).click();
  await expect(phone.getByText('课程顾问')).toBeVisible();
});

test('a call seat that cannot be signed in says so', async ({ signIn }) => {
  const phone = await signIn(1);
  const nowhere = { sipAccount: 'seat', sipPwd: 'password', sipServer: 'localhost', sipPort: '1' };
  await phone.route('**/call/getDeploy', (route) => route.fulfill({ json: nowhere }));
  await phone.getByRole('tab', { name: '工作' }).click();
  await phone.getByRole('button', { name: '签入' }).click();
  await expect(phone.getByText('签入失败，请重试')).toBeVisible();
  await expect(phone.getByRole('button', { name: '签入' })).toBeVisible();
});
