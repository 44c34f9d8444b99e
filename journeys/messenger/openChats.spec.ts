import type { Page } from '@playwright/test';
import { MsgType } from '../../app/im/constants';
import type { Sandbox } from '../../sandbox';
import { messenger } from '../../sandbox/messaging/messenger';
import { tapPush } from '../../sandbox/push';
import { expect, test } from '../support';
import { swipe } from '../touch';

const shown = (phone: Page, text: string | RegExp) => phone.getByText(text, { exact: true }).filter({ visible: true }).last();
const button = (phone: Page, name: string) => phone.getByRole('button', { name, exact: true }).last();
const heading = (phone: Page, name: string) => phone.getByRole('heading', { name, exact: true }).filter({ visible: true });
const field = (phone: Page) => phone.getByLabel('消息', { exact: true }).last();
const back = (phone: Page) => phone.getByRole('link', { name: '返回' }).last().click();

type Group = ReturnType<typeof newGroup>;

/** A group of 王静 and 李明, in which 李明 has said something. */
function newGroup({ world }: Sandbox, name: string, line: string) {
  const { group, say } = messenger(world);
  const members = world.school.people.slice(0, 2).map(({ userId }) => userId);
  const made = group({ name, members });
  say(made, members[1], line);
  return made;
}

const bothGroups = (sandbox: Sandbox) => [newGroup(sandbox, '合唱团', '周六排练'), newGroup(sandbox, '运动会', '周日彩排')];

/** Opens the conversation, or another screen for it, on every phone. */
const notify = ({ world }: Sandbox, { id }: Group, screen = 'ChatScreen') =>
  tapPush(world, { title: '新消息', alert: '新消息', screen, extraParams: JSON.stringify({ conversationId: id }) });

/** The kinds of messages that 王静 has sent. */
const saidIn = ({ messages }: Group) => messages.filter(({ from }) => from === 'u0001').map(({ data }) => JSON.parse(data)._lctype);

async function openChat(phone: Page, name: string) {
  await phone.getByRole('tab', { name: '消息' }).click();
  await phone.getByRole('button', { name: new RegExp(`^${name}`) }).click();
  await expect(heading(phone, name)).toBeVisible();
}

test('of two chats above each other, with a half-filled form between them, each keeps its title, messages, draft and settings', async ({
  signIn,
  sandbox,
}) => {
  const [choir, sports] = bothGroups(sandbox);
  const phone = await signIn(1);
  await openChat(phone, '合唱团');
  await field(phone).fill('我晚点到');
  notify(sandbox, choir, 'AddInventoryScreen');
  await phone.getByLabel('备注').fill('少了两块');
  notify(sandbox, sports);
  await expect(heading(phone, '运动会')).toBeVisible();
  await expect(shown(phone, '周日彩排')).toBeVisible();
  await expect(field(phone)).toHaveValue('');
  messenger(sandbox.world).say(choir, 'u0002', '改到周五');
  await back(phone);
  await expect(phone.getByLabel('备注')).toHaveValue('少了两块');
  await back(phone);
  await shown(phone, '放弃').click();

  await expect(heading(phone, '合唱团')).toBeVisible();
  for (const line of ['周六排练', '改到周五']) await expect(shown(phone, line)).toBeVisible();
  await expect(field(phone)).toHaveValue('我晚点到');
  await button(phone, '发送').click();
  await expect.poll(() => saidIn(choir)).toEqual([MsgType.TEXT]);
  await button(phone, '···').click();
  await expect(shown(phone, '合唱团')).toBeVisible();
  await expect(shown(phone, '运动会')).toBeHidden();
});

test('a notice of another chat over an open question, a chosen message and half-written texts', async ({ signIn, sandbox }) => {
  const [choir, sports] = bothGroups(sandbox);
  const phone = await signIn(1);
  await openChat(phone, '合唱团');
  await button(phone, '···').click();
  await shown(phone, '群公告').click();
  await shown(phone, '发布公告').click();
  await phone.getByLabel('公告内容').fill('周六早上七点半排练。');
  notify(sandbox, sports);
  await expect(shown(phone, '是否退出编辑？')).toBeVisible();
  await shown(phone, '取消').click();
  await button(phone, '发布').click();
  await expect.poll(() => saidIn(choir)).toEqual([MsgType.NOTIFICATION]);

  for (let step = 0; step < 2; step++) await back(phone);
  await field(phone).fill('我晚点到');
  const { x, y } = (await shown(phone, '周六排练').boundingBox())!;
  const lift = await swipe(phone, [x + 200, y + 5], [x + 200, y + 5], { lift: false });
  await expect(shown(phone, '已选择1条')).toBeVisible();
  await lift();
  notify(sandbox, sports);
  await expect(heading(phone, '运动会')).toBeVisible();
  await expect(button(phone, '···')).toBeVisible();
  await expect(shown(phone, '已选择1条')).toBeHidden();
  await expect(field(phone)).toHaveValue('');
  notify(sandbox, choir);
  await expect(heading(phone, '合唱团')).toBeVisible();
  await expect(field(phone)).toHaveValue('我晚点到');

  await button(phone, '···').click();
  await button(phone, '解散该群').click();
  notify(sandbox, sports);
  await expect(shown(phone, '周日彩排')).toBeVisible();
  // The question was about the other group.
  await expect(shown(phone, '解散该群')).toBeHidden();
  expect(messenger(sandbox.world).conversationsOf('u0001')).toContain(choir);
  await expect(heading(phone, '运动会')).toBeVisible();
  expect(saidIn(sports)).toEqual([]);
});

test('a notice of another chat while a voice message is spoken and a picture goes up', async ({ signIn, sandbox }) => {
  const [choir, sports] = bothGroups(sandbox);
  const phone = await signIn(1);
  await openChat(phone, '合唱团');
  await button(phone, '切换到语音').click();
  const { x, y } = (await phone.getByLabel('按住说话').boundingBox())!;
  const lift = await swipe(phone, [x + 10, y + 10], [x + 10, y + 10], { lift: false });
  // On a busy machine the microphone opens late. Less than a second is not sent.
  await expect(phone.getByText('手指上滑，取消发送')).toBeVisible();
  await phone.waitForTimeout(1100);
  notify(sandbox, sports);
  await expect(heading(phone, '运动会')).toBeVisible();
  await lift();
  await expect.poll(() => saidIn(choir)).toEqual([MsgType.AUDIO]);

  notify(sandbox, choir);
  await expect(heading(phone, '合唱团')).toBeVisible();
  await expect(phone.getByLabel('语音', { exact: true })).toBeVisible();

  let goOn = () => {};
  const held = new Promise<void>((resolve) => (goOn = resolve));
  await phone.route(/\/storage\//, (route) => held.then(() => route.continue()));
  const picture = { name: '黑板.png', mimeType: 'image/png', buffer: await phone.screenshot() };
  const choosePicture = async () => {
    await button(phone, '更多').click();
    const chooser = phone.waitForEvent('filechooser');
    await button(phone, '照片').click();
    return chooser;
  };
  const chooser = await choosePicture();
  notify(sandbox, sports);
  await expect(heading(phone, '运动会')).toBeVisible();
  const upload = phone.waitForRequest(/\/storage\//);
  await chooser.setFiles(picture);
  await upload;
  expect(saidIn(choir)).toEqual([MsgType.AUDIO]);
  goOn();
  await expect.poll(() => saidIn(choir)).toEqual([MsgType.AUDIO, MsgType.IMAGE]);
  await (await choosePicture()).setFiles(picture);
  await expect.poll(() => saidIn(sports)).toEqual([MsgType.IMAGE]);
  await phone.getByLabel('图片', { exact: true }).click();
  await expect(phone.getByLabel('图片1/1')).toBeVisible();
});

test('whoever is put out of a group that they opened over a form comes back to the form', async ({ signIn, sandbox }) => {
  const [choir] = bothGroups(sandbox);
  const phone = await signIn(1);
  await expect(phone.getByText('组织架构')).toBeVisible();
  notify(sandbox, choir, 'SelectMemberScreen');
  await expect(heading(phone, '选择人员')).toBeVisible();
  notify(sandbox, choir);
  await button(phone, '···').click();
  await shown(phone, '群公告').click();
  await expect(heading(phone, '群公告')).toBeVisible();
  choir.members.delete('u0001');
  await back(phone);
  await expect(heading(phone, '选择人员')).toBeVisible();
});
