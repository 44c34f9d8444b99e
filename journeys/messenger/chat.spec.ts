import type { Page } from '@playwright/test';
import { MsgType } from '../../app/im/constants';
import { messenger } from '../../sandbox/messaging/messenger';
import { expect, shown, test } from '../support';
import { swipe } from '../touch';

const openChat = async (phone: Page, name: string) => {
  await phone.getByRole('tab', { name: '消息' }).click();
  await phone.getByRole('button', { name }).first().click();
  await expect(phone.getByRole('heading', { name })).toBeVisible();
};

const button = (phone: Page, name: string | RegExp) => phone.getByRole('button', { name, exact: true });

const say = async (phone: Page, text: string) => {
  await phone.getByLabel('消息', { exact: true }).fill(text);
  await button(phone, '发送').click();
};

/** Puts a finger down and keeps it there until the returned function is called. */
async function press(phone: Page, target: ReturnType<typeof shown>) {
  const { x, y } = (await target.boundingBox())!;
  return swipe(phone, [x + 10, y + 10], [x + 10, y + 10], { lift: false });
}

const holdMenu = async (phone: Page, text: string, item: string) => {
  const lift = await press(phone, shown(phone, text));
  const entry = phone.getByRole('menuitem', { name: item });
  await expect(entry).toBeVisible();
  await lift();
  await entry.click();
};

test('a text raises the badge and is answered live', async ({ signIn }) => {
  const [wang, li] = [await signIn(1), await signIn(2)];
  await openChat(wang, '李明');
  const badge = li.getByRole('tab', { name: '消息' });
  await expect(badge).toContainText('3');
  await say(wang, '明天的家长会几点开始？');
  await expect(badge).toContainText('4');

  await openChat(li, '王静');
  await expect(shown(li, '明天的家长会几点开始？')).toBeVisible();
  await button(li, '表情').click();
  await button(li, '好的').click();
  // The back key closes the panel, not the chat.
  await li.keyboard.press('Escape');
  await expect(button(li, '好的')).toHaveCount(0);
  await button(li, '发送').click();
  await say(li, '七点');
  await expect(shown(wang, '七点')).toBeVisible();
  await expect(wang.getByText('未读')).toHaveCount(0);
});

test('a link that went down comes back with everything that was said meanwhile', async ({ signIn, sandbox }) => {
  const [wang, li] = [await signIn(1), await signIn(2)];
  await openChat(wang, '李明');
  await openChat(li, '王静');
  messenger(sandbox.world).cut('u0001', 5000);
  for (const text of ['在吗？', '家长会改到八点', '请回复']) await say(li, text);
  await say(wang, '我晚点到');
  await expect(wang.getByLabel('发送中')).toBeVisible();
  await expect(shown(wang, '请回复')).toHaveCount(0);

  for (const text of ['在吗？', '家长会改到八点', '请回复']) await expect(shown(wang, text)).toBeVisible({ timeout: 20_000 });
  await expect(shown(li, '我晚点到')).toHaveCount(1);
});

test('a link that has fallen silent is replaced while somebody waits, and what was spoken without a network can be sent later', async ({
  signIn,
  sandbox,
}) => {
  const phone = await signIn(1);
  const people = messenger(sandbox.world);
  const [wang, li] = sandbox.world.school.people.map(({ userId }) => userId);
  await phone.getByRole('tab', { name: '消息' }).click();
  await expect(button(phone, /李明/).first()).toBeVisible();
  people.fallSilent(wang);
  await button(phone, /李明/).first().click();
  await expect(shown(phone, '加载中')).toBeVisible();
  await expect(phone.getByRole('heading', { name: '李明' })).toBeVisible();

  await button(phone, '切换到语音').click();
  await phone.context().setOffline(true);
  const lift = await press(phone, phone.getByLabel('按住说话'));
  await expect(phone.getByText('手指上滑，取消发送')).toBeVisible();
  await phone.waitForTimeout(1100);
  await lift();
  const failed = button(phone, '发送失败，重新发送');
  await expect(failed).toBeVisible();
  const isSent = () => people.chat(wang, li).messages.some(({ data }) => JSON.parse(data)._lctype === MsgType.AUDIO);
  expect(isSent()).toBe(false);
  await phone.context().setOffline(false);
  await expect(shown(phone, '网络开小差了，请稍后再试')).toBeHidden();
  await failed.click();
  await expect.poll(isSent).toBe(true);
});

test('a picture, a file and a voice message arrive and open', async ({ signIn }) => {
  const [wang, li] = [await signIn(1), await signIn(2)];
  await openChat(wang, '李明');
  await openChat(li, '王静');
  const send = async (entry: string, file: { name: string; mimeType: string; buffer: Buffer }) => {
    await button(wang, '更多').click();
    const chooser = wang.waitForEvent('filechooser');
    await button(wang, entry).click();
    await (await chooser).setFiles(file);
  };
  await send('照片', { name: '黑板.png', mimeType: 'image/png', buffer: await wang.screenshot() });
  await send('文件', { name: '复习计划.txt', mimeType: 'text/plain', buffer: Buffer.from('第一周') });

  await button(wang, '切换到语音').click();
  const lift = await press(wang, wang.getByLabel('按住说话'));
  await expect(wang.getByText('手指上滑，取消发送')).toBeVisible();
  await wang.waitForTimeout(2100);
  await lift();

  await li.getByLabel('语音', { exact: true }).click();
  await expect(shown(li, '2″')).toBeVisible();
  await li.getByLabel('图片', { exact: true }).click();
  await li.getByLabel('图片1/1').click();
  await shown(li, '复习计划.txt').click();
  await expect(button(li, '下载')).toBeVisible();
});

test('somebody is mentioned in a group, and a wrong message is taken back', async ({ signIn, sandbox }) => {
  const [wang, li] = [await signIn(1), await signIn(2)];
  // The clock of her phone is wrong, but the five minutes in which she can take it back are the service's.
  await wang.clock.setSystemTime(Date.now() + 7 * 60_000);
  await wang.reload();
  for (const phone of [wang, li]) await openChat(phone, '塔弗罗教育全体员工');
  await wang.getByLabel('消息', { exact: true }).pressSequentially('@');
  await shown(wang, '李明').last().click();
  await expect(wang.getByLabel('消息', { exact: true })).toHaveValue('@李明\u00A0');
  await wang.getByLabel('消息', { exact: true }).pressSequentially('请把名单发我');
  await button(wang, '发送').click();
  await expect(shown(li, '@李明\u00A0请把名单发我')).toBeVisible();
  const [, { userId }] = sandbox.world.school.people;
  const group = messenger(sandbox.world)
    .conversationsOf(userId)
    .find(({ attributes }) => attributes.name === '塔弗罗教育全体员工')!;
  expect(group.messages.at(-1)!.mentionList).toEqual([userId]);

  await holdMenu(wang, '@李明\u00A0请把名单发我', '撤回');
  await expect(shown(wang, '你撤回了一条消息')).toBeVisible();
  await expect(shown(li, '王静撤回了一条消息')).toBeVisible();
  await expect(shown(li, '@李明\u00A0请把名单发我')).toHaveCount(0);
});

test('a message that could not be sent waits in its chat, and is sent again', async ({ signIn, sandbox }) => {
  const [wang, li] = [await signIn(1), await signIn(2)];
  const [one, two] = sandbox.world.school.people;
  const chat = messenger(sandbox.world).chat(one.userId, two.userId);
  chat.silenced.add(one.userId);
  await openChat(wang, '李明');
  await say(wang, '看到请回复');
  await expect(button(wang, '发送失败，重新发送')).toBeVisible();
  await wang.reload();

  chat.silenced.delete(one.userId);
  await openChat(li, '王静');
  await openChat(wang, '李明');
  await button(wang, '发送失败，重新发送').click();
  await expect(shown(li, '看到请回复')).toHaveCount(1);
  await expect(button(wang, '发送失败，重新发送')).toHaveCount(0);
  await expect(shown(wang, '看到请回复')).toHaveCount(1);
});
