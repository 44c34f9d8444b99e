import type { Page } from '@playwright/test';
import { MsgType } from '../../app/im/constants';
import { MessageCategoryType, MessageWorkType, SyncMessageType } from '../../app/im/syncTypes';
import { commands } from '../../sandbox/messaging/commands';
import { messenger } from '../../sandbox/messaging/messenger';
import { type WorkNotice, workNotices } from '../../sandbox/workNotices';
import { tellAgain } from '../../sandbox/workNotices/seed';
import { expect, test } from '../support';
import { swipe } from '../touch';

const HEAD = 'u0001';
const CAMPUS = 't1-o-2';

const notice = (title: string, rest?: Partial<WorkNotice>): WorkNotice => ({
  to: HEAD,
  orgId: CAMPUS,
  workType: MessageWorkType.REMIND_LATER,
  category: MessageCategoryType.OTHER,
  functionName: '待我审批',
  icon: 'approvals',
  title,
  alert: [],
  ...rest,
});

async function openCampus(phone: Page) {
  await phone.getByRole('tab', { name: '消息' }).click();
  await phone.getByRole('button', { name: /^朝阳校区/ }).click();
  await expect(phone.getByText('学员请假：').first()).toBeVisible();
}

const hold = (phone: Page, text: string) => phone.getByText(text, { exact: true }).click({ delay: 700 });

const currentOrg = (phone: Page) => phone.evaluate(() => JSON.parse(localStorage.getItem('orgId')!));

test('a notice arrives in the open list, is read on one phone and deleted on the other', async ({ signIn, sandbox }) => {
  const [phone, other] = [await signIn(1), await signIn(1)];
  for (const each of [phone, other]) await openCampus(each);
  workNotices(sandbox.world).tell(notice('教室已换'));
  const card = (page: Page) => page.getByTestId('notice').filter({ hasText: '教室已换' });
  for (const each of [phone, other]) await expect(card(each)).toContainText('未读');

  await card(phone).getByRole('button', { name: '查看详情' }).click();
  await expect(phone.getByText('类型，暂未定义')).toBeVisible();
  for (const each of [phone, other]) await expect(card(each)).not.toContainText('未读');

  await hold(other, '教室已换');
  await other.getByRole('menuitem', { name: '删除' }).click();
  for (const each of [phone, other]) await expect(card(each)).toHaveCount(0);
  await phone.reload();
  await openCampus(phone);
  await expect(card(phone)).toHaveCount(0);
});

test('an approval of another organisation opens there; whoever comes back is where they were', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await openCampus(phone);
  expect(await currentOrg(phone)).toBe('t1-o');
  // The campus is joined after the app has last asked where the user belongs.
  await phone.evaluate(() => {
    const [tenant] = JSON.parse(localStorage.getItem('tenants')!);
    localStorage.setItem('tenants', JSON.stringify([{ ...tenant, orgs: tenant.orgs.slice(0, 1) }]));
  });
  tellAgain(sandbox.world, { to: HEAD, functionId: 'myPending', orgId: CAMPUS });
  const newest = phone.getByTestId('notice').first();
  await expect(newest).toContainText('未读');
  await newest.getByRole('button', { name: '查看详情' }).click();
  await expect(phone.getByRole('button', { name: '同意' })).toBeVisible();
  expect(await currentOrg(phone)).toBe(CAMPUS);
  await phone.getByRole('link', { name: '返回' }).last().click();
  await expect(newest).toBeVisible();
  await expect.poll(() => currentOrg(phone)).toBe('t1-o');

  workNotices(sandbox.world).tell(notice('新的订单', { functionName: '我的订单', functionId: 'orderPaidToStudentOwner' }));
  await expect(newest).toContainText('新的订单');
  await newest.getByRole('button', { name: '查看详情' }).click();
  await expect(phone.getByText('您暂未被分配此功能，没有权限查看详情')).toBeVisible();
  await phone.getByText('确定', { exact: true }).click();

  // The phone may end the app at any time, which must not keep it in the other organisation.
  tellAgain(sandbox.world, { to: HEAD, functionId: 'myPending', orgId: CAMPUS });
  await expect(newest).not.toContainText('新的订单');
  await newest.getByRole('button', { name: '查看详情' }).click();
  await expect(phone.getByRole('button', { name: '同意' })).toBeVisible();
  await phone.reload();
  await expect(phone.getByRole('tab', { name: '消息' })).toBeVisible();
  expect(await currentOrg(phone)).toBe('t1-o');
});

test('a reminder comes due on another screen and leads to its notice, far up the list', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  const { tell, remindNow, remindersOf } = workNotices(sandbox.world);
  await openCampus(phone);
  tell(notice('家长会'));
  const card = phone.getByTestId('notice').filter({ hasText: '家长会' });
  const askForReminder = async () => {
    await card.getByRole('button', { name: '稍后提醒' }).click();
    await phone.getByRole('menuitem', { name: '30分钟后提醒' }).click();
    // Waits, because the next reminder shows the same message.
    const toast = phone.getByText('已设置30分钟后提醒');
    await expect(toast).toBeVisible();
    await expect(toast).toHaveCount(0);
  };
  const follow = async () => {
    remindNow();
    await phone.getByRole('alert').getByRole('button', { name: '查看详情' }).click();
    await expect(card).toBeInViewport();
  };
  await askForReminder();
  for (let number = 1; number <= 40; number++) tell(notice(`通知${number}`));
  await expect(phone.getByText('通知40', { exact: true })).toBeVisible();
  await phone.getByRole('link', { name: '返回' }).click();
  await phone.getByRole('tab', { name: '我的' }).click();
  await follow();

  // The list is already open, and shows something else.
  await askForReminder();
  await phone.getByRole('button', { name: '筛选' }).click();
  await phone.getByRole('menuitem', { name: '人事服务' }).click();
  await expect(card).toHaveCount(0);
  await follow();
  await expect(phone.getByText('筛选条件：人事服务')).toHaveCount(0);
  expect(remindersOf(HEAD)).toEqual([]);

  // Only notices near the first one are drawn. The others follow when the reader scrolls on.
  await expect(phone.getByText('通知40', { exact: true })).toHaveCount(0);
  for (const number of [10, 20])
    await expect(async () => {
      await swipe(phone, [200, 700], [200, 300]);
      await expect(phone.getByText(`通知${number}`, { exact: true })).toBeInViewport({ timeout: 100 });
    }).toPass();
  tell(notice('刚刚发布'));
  await phone.getByRole('button', { name: '1条新消息' }).click();
  await expect(phone.getByText('刚刚发布', { exact: true })).toBeInViewport();
});

test('a notice of long ago is shown, though the link drops on the way to it', async ({ signIn, sandbox: { world } }) => {
  const { tell, channelOf, remind, remindNow } = workNotices(world);
  const { id: messageId } = tell(notice('家长会'));
  for (let number = 1; number <= 300; number++) tell(notice(`通知${number}`));
  const phone = await signIn(1);
  const conversationId = channelOf(HEAD, CAMPUS).id;
  const reminder = { _lctype: MsgType.LATER_REMIND, laterType: SyncMessageType.REMIND_LATER_WINDOW, laterContent: '家长会' };
  remind(HEAD, Object.assign(reminder, { conversationId, messageId }), Date.now() + 60_000);
  remindNow();
  const { logs } = commands;
  commands.logs = (request) => {
    // The phone loads the newest notices at the start. Only a search goes on from there.
    const isOfSearch = !!request.command.logsMessage.mid;
    if (isOfSearch) commands.logs = logs;
    if (isOfSearch) messenger(world).cut(HEAD, 1500);
    return logs(request);
  };
  await phone.getByRole('alert').getByRole('button', { name: '查看详情' }).click();
  await expect(phone.getByTestId('notice').filter({ hasText: '家长会' })).toBeInViewport({ timeout: 20_000 });
  expect(commands.logs).toBe(logs);
});

test('notices are put aside and handled, one and then all; one category is shown alone', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await openCampus(phone);
  for (const title of ['订教材', '修投影仪', '排监考']) {
    workNotices(sandbox.world).tell(notice(title));
    await hold(phone, title);
    await phone.getByRole('menuitem', { name: '稍后处理' }).click();
    await expect(phone.getByText('请求中')).toHaveCount(0);
  }
  const cards = phone.getByTestId('notice');
  await phone.getByRole('button', { name: '稍后处理' }).click();
  await expect(cards).toHaveCount(3);
  await hold(phone, '订教材');
  await phone.getByText('确认', { exact: true }).click();
  await expect(cards).toHaveCount(2);
  await phone.getByRole('button', { name: '全部已处理' }).click();
  await expect(phone.getByText('暂时没有消息哦~')).toBeVisible();
  await phone.getByRole('button', { name: '关闭' }).click();

  await phone.getByRole('button', { name: '筛选' }).click();
  await phone.getByRole('menuitem', { name: '人事服务' }).click();
  await expect(phone.getByText('筛选条件：人事服务')).toBeVisible();
  await expect(cards.filter({ hasText: '新同事加入' }).first()).toBeVisible();
  await expect(cards.filter({ hasNotText: '新同事加入' })).toHaveCount(0);
  await phone.getByRole('button', { name: '关闭' }).click();
  await expect(phone.getByText('排监考', { exact: true })).toBeVisible();
});
