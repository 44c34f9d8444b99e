import type { Page } from '@playwright/test';
import { MsgType } from '../../app/im/constants';
import { conversations } from '../../sandbox/messaging/conversations';
import { messenger } from '../../sandbox/messaging/messenger';
import { expect, test } from '../support';
import { swipe } from '../touch';

/** Finds a row by the name that it begins with. */
const row = (phone: Page, name: string) => phone.getByRole('button', { name: new RegExp(`^${name}`) });

const firstRow = (phone: Page) => phone.getByRole('button', { name: /\d\d:\d\d|昨天|星期/ }).first();

const unreadOf = async (phone: Page) => Number(await phone.getByRole('tab', { name: '消息' }).getByText(/^\d+$/).first().textContent());

async function openList(phone: Page) {
  await phone.getByRole('tab', { name: '消息' }).click();
  await expect(firstRow(phone)).toBeVisible();
}

async function pullAside(phone: Page, name: string) {
  // A browser loads what follows the finger with the first list of chats.
  await expect(row(phone, name).locator('xpath=ancestor::*[contains(@style, "pan-y")]')).toBeVisible();
  const { y, height } = (await row(phone, name).boundingBox())!;
  await swipe(phone, [350, y + height / 2], [200, y + height / 2]);
}

test('a text arrives with its badge and moves its row up; reading it takes the badge away', async ({ signIn }) => {
  const [reader, writer] = [await signIn(1), await signIn(25)];
  await openList(reader);
  const unread = await unreadOf(reader);
  await expect(firstRow(reader)).not.toContainText('唐诗涵');

  await openList(writer);
  await row(writer, '王静').click();
  await writer.getByLabel('消息', { exact: true }).last().fill('音响师周五到/{good}');
  await writer.getByRole('button', { name: '发送' }).click();
  await expect(firstRow(reader)).toContainText(/^诗涵唐诗涵音响师周五到\d\d:\d\d1$/);
  expect(await unreadOf(reader)).toBe(unread + 1);

  await row(reader, '唐诗涵').click();
  await expect(reader.getByRole('heading', { name: '唐诗涵' })).toBeVisible();
  await reader.getByRole('link', { name: '返回' }).click();
  await expect(row(reader, '唐诗涵')).toContainText(/\d\d:\d\d$/);
  expect(await unreadOf(reader)).toBe(unread);
});

test('pins, mutes and removals follow on the person’s other phone; a new message brings a removed chat back', async ({
  signIn,
  sandbox,
}) => {
  const [phone, other] = [await signIn(1), await signIn(1)];
  await openList(phone);
  await openList(other);

  await pullAside(phone, '唐诗涵');
  await phone.getByRole('button', { name: '置顶' }).click();
  for (const each of [phone, other]) await expect(firstRow(each)).toContainText('唐诗涵');
  await row(other, '唐诗涵').click({ delay: 700 });
  await other.getByText('取消置顶').click();
  for (const each of [phone, other]) await expect(firstRow(each)).not.toContainText('唐诗涵');

  const unread = await unreadOf(phone);
  await row(phone, '李明').click();
  await phone.getByRole('button', { name: '···' }).click();
  await phone.getByRole('switch', { name: '消息免打扰' }).click();
  for (let screens = 0; screens < 2; screens++) await phone.getByRole('link', { name: '返回' }).last().click();
  for (const each of [phone, other]) await expect(row(each, '李明').getByLabel('免打扰')).toBeVisible();

  await pullAside(phone, '张晓慧');
  await phone.getByRole('button', { name: '移除' }).click();
  for (const each of [phone, other]) {
    await expect(row(each, '张晓慧')).toHaveCount(0);
    expect(await unreadOf(each)).toBeLessThan(unread);
  }

  const { chat, say } = messenger(sandbox.world);
  say(chat('u0001', 'u0003'), 'u0003', '还有一件事');
  for (const each of [phone, other]) await expect(firstRow(each)).toContainText('还有一件事');
});

test('what is tapped right after the start waits for the messenger', async ({ signIn }) => {
  const phone = await signIn(1);
  await openList(phone);
  await phone.routeWebSocket(/messaging/, (link) => {
    const service = link.connectToServer();
    service.onMessage((message) => void setTimeout(() => link.send(message), 500));
  });
  await phone.reload();
  await phone.getByRole('tab', { name: '消息' }).click();
  await row(phone, '李明').click();
  await expect(phone.getByRole('heading', { name: '李明' })).toBeVisible();
});

test('a removed chat with unread messages stays away after the next start', async ({ signIn }) => {
  const phone = await signIn(1);
  await openList(phone);
  const name = '张晓慧';
  await expect(row(phone, name)).toContainText(/(\d\d:\d\d|昨天)\d$/);
  await pullAside(phone, name);
  await phone.getByRole('button', { name: '移除' }).click();
  await expect(row(phone, name)).toHaveCount(0);
  await phone.waitForTimeout(500);
  await phone.reload();
  await openList(phone);
  await phone.waitForTimeout(1000);
  await expect(row(phone, name)).toHaveCount(0);
});

test('a work notice of a wrong shape is a row like the others, also after the next start', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await openList(phone);
  const { organisation, say } = messenger(sandbox.world);
  const notice = { _lctype: MsgType.WORK_REMIND, viewMessage: { title: '审批', alert: '张晓慧的请假' }, actionMessage: {} };
  say(organisation('u0001', '海淀校区'), 'org', notice);
  await expect(row(phone, '海淀校区')).toContainText('通知：[审批]张晓慧的请假');
  await phone.reload();
  await openList(phone);
  await expect(row(phone, '海淀校区')).toContainText('通知：[审批]张晓慧的请假');
});

test('a group that was removed from the list is back in it when it is opened again', async ({ signIn }) => {
  const phone = await signIn(1);
  const name = '塔弗罗教育全体员工';
  await openList(phone);
  await pullAside(phone, name);
  await phone.getByRole('button', { name: '移除' }).click();
  await expect(row(phone, name)).toHaveCount(0);
  await phone.getByRole('tab', { name: '通讯录' }).click();
  await phone.getByRole('button', { name: '我的群组' }).click();
  await phone.getByRole('button', { name }).click();
  await expect(phone.getByRole('heading', { name })).toBeVisible();
  await phone.getByRole('link', { name: '返回' }).first().click();
  await expect(row(phone, name)).toBeVisible();
});

test('a chat that was ended elsewhere says so and leaves the list', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await openList(phone);
  const { world } = sandbox;
  conversations(world).remove(messenger(world).chat('u0001', 'u0025'));
  await row(phone, '唐诗涵').click();
  await expect(phone.getByText('该会话不存在')).toBeVisible();
  await expect(row(phone, '唐诗涵')).toHaveCount(0);
});

test('a new name for somebody is the same in the list and in the chat, also on the other phone', async ({ signIn }) => {
  const [phone, other] = [await signIn(1), await signIn(1)];
  for (const each of [phone, other]) {
    await openList(each);
    await row(each, '李明').click();
    await expect(each.getByRole('heading', { name: '李明' })).toBeVisible();
  }
  await phone.getByRole('button', { name: '···' }).click();
  await phone.getByRole('button', { name: '李明', exact: true }).last().click();
  await phone.getByRole('button', { name: '备注名' }).click();
  await phone.getByPlaceholder('请输入备注名').fill('老李');
  await phone.getByText('保存').click();
  await expect(other.getByRole('heading', { name: '老李' })).toBeVisible();
  await other.getByRole('link', { name: '返回' }).last().click();
  await expect(row(other, '老李')).toBeVisible();
});
