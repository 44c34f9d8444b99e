import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox';
import { control } from '../../sandbox/control';
import { functions } from '../../sandbox/messaging/functions';
import { messenger } from '../../sandbox/messaging/messenger';
import { expect, test } from '../support';

const STAFF = '塔弗罗教育全体员工';

const shown = (phone: Page, text: string | RegExp) => phone.getByText(text, { exact: true }).filter({ visible: true }).last();
const button = (phone: Page, name: string) => phone.getByRole('button', { name, exact: true }).last();
const row = (phone: Page, name: string) => phone.getByRole('button', { name: new RegExp(`^${name}`) });
const back = (phone: Page) => phone.getByRole('link', { name: '返回' }).last().click();

async function openChat(phone: Page, name: string) {
  await phone.getByRole('tab', { name: '消息' }).click();
  await row(phone, name).click();
  await expect(button(phone, '···')).toBeVisible();
}

async function openSettings(phone: Page, name: string) {
  await openChat(phone, name);
  await button(phone, '···').click();
  await expect(phone.getByRole('heading', { name: '聊天信息' })).toBeVisible();
}

const person = ({ world }: Sandbox, place: number) => world.school.people[place - 1];

/** Creates a group of the people with these numbers. The first one owns it. */
const newGroup = (sandbox: Sandbox, name: string, places: number[], attributes = {}) =>
  messenger(sandbox.world).group({ name, members: places.map((place) => person(sandbox, place).userId), ...attributes });

test('a group is made, renamed and announced, and its members read so', async ({ signIn }) => {
  const [owner, member] = [await signIn(1), await signIn(2)];
  for (const phone of [owner, member]) await phone.getByRole('tab', { name: '消息' }).click();
  await button(owner, '更多').click();
  await shown(owner, '创建群聊').click();
  await button(owner, '我的好友').click();
  for (const name of ['李明', '彭校长']) await owner.getByRole('checkbox', { name }).click();
  await button(owner, '确认(3/500)').click();
  await expect(button(owner, '···')).toBeVisible();
  await row(member, '王静,李明,彭雨薇').click();

  await button(owner, '···').click();
  await shown(owner, '群聊名称').click();
  await owner.getByPlaceholder('请输入群聊名称').fill('');
  await shown(owner, '确定').click();
  await expect(shown(owner, '群聊名称不能为空')).toBeVisible();
  await owner.getByPlaceholder('请输入群聊名称').fill('合唱团');
  await shown(owner, '确定').click();
  await expect(shown(member, '王静 将群聊名称修改为"合唱团"')).toBeVisible();
  await expect(member.getByRole('heading', { name: '合唱团' })).toBeVisible();

  await shown(owner, '群公告').click();
  await shown(owner, '发布公告').click();
  await owner.getByLabel('公告内容').fill('周六早上七点半排练。');
  await button(owner, '发布').click();
  await expect(shown(member, /周六早上七点半排练。/)).toBeVisible();
  await back(owner);
  await back(owner);
  await expect(owner.getByRole('heading', { name: '合唱团' })).toBeVisible();
  await back(owner);
  await expect(row(owner, '合唱团')).toBeVisible();
});

test('two people scan an old code, ask to join, and are let in at once', async ({ signIn, sandbox }) => {
  const group = newGroup(sandbox, '合唱团', [1, 2]);
  const owner = await signIn(1);
  await openSettings(owner, '合唱团');
  await shown(owner, '群二维码').click();
  await expect(owner.getByRole('heading', { name: '群二维码' })).toBeVisible();
  const code = await owner.screenshot();
  await back(owner);
  await shown(owner, '群管理').click();
  await owner.getByRole('switch', { name: '入群验证' }).click();
  await expect(owner.getByRole('switch', { name: '入群验证' })).toBeChecked();

  for (const place of [5, 6]) {
    const applicant = await signIn(place);
    await applicant.getByRole('tab', { name: '消息' }).click();
    await expect(row(applicant, STAFF)).toBeVisible();
    await applicant.getByRole('button', { name: '更多' }).click();
    await applicant.getByText('扫一扫').click();
    const chooser = applicant.waitForEvent('filechooser');
    await applicant.getByRole('button', { name: '相册' }).click();
    await (await chooser).setFiles({ name: 'code.png', mimeType: 'image/png', buffer: code });
    await expect(applicant.getByLabel('验证申请')).toHaveValue(`我是${person(sandbox, place).name}`);
    await button(applicant, '发送').click();
    await expect(applicant.getByText('发送成功')).toBeVisible();
    await expect(applicant.getByRole('heading', { name: '消息' })).toBeVisible();
  }

  await back(owner);
  await back(owner);
  await back(owner);
  await row(owner, '入群申请').click();
  await expect(button(owner, '同意')).toBeVisible();
  await owner.evaluate(() => {
    const buttons = [...document.querySelectorAll<HTMLElement>('[role=button]')];
    for (const agree of buttons.filter(({ textContent }) => textContent === '同意')) agree.click();
  });
  await expect(owner.getByText('已添加')).toHaveCount(2);
  const entries = () => group.attributes.memberInfo.map(({ name }: { name: string }) => name).sort();
  await expect.poll(entries).toEqual(['李明', '杨帆', '王静', '陈思雨']);
  expect(group.members.size).toBe(4);
});

test('a manager lets somebody in, and can do nothing more after leaving', async ({ signIn, sandbox }) => {
  const group = newGroup(sandbox, '合唱团', [1, 2, 3], { needVerify: true });
  const [owner, manager] = [await signIn(1), await signIn(2)];
  await openSettings(owner, '合唱团');
  await shown(owner, '群管理').click();
  await shown(owner, '群管理员').click();
  await shown(owner, '添加群管理员').click();
  await owner.getByRole('checkbox', { name: '李明' }).click();
  await button(owner, '确认(1/12)').click();
  await expect(shown(owner, '群管理员(1/12)')).toBeVisible();

  for (const place of [5, 6]) {
    const { userId, name } = person(sandbox, place);
    const body = {
      userInfo: { id: userId, name },
      verification: `我是${name}`,
      groupConvId: group.id,
      toClients: group.attributes.managers,
    };
    functions.groupVerify({ world: sandbox.world, userId, body });
  }
  await manager.getByRole('tab', { name: '消息' }).click();
  await row(manager, '入群申请').click();
  await expect(manager.getByRole('button', { name: '同意' })).toHaveCount(2);
  await button(manager, '同意').click();
  await expect(manager.getByText('已添加')).toBeVisible();
  await expect.poll(() => group.members.size).toBe(4);

  await back(manager);
  await openSettings(manager, '合唱团');
  await shown(manager, '退出群聊').click();
  await shown(manager, '退出').click();
  await expect(manager.getByRole('heading', { name: '消息' })).toBeVisible();
  await expect(row(manager, '合唱团')).toHaveCount(0);
  await row(manager, '入群申请').click();
  await expect(manager.getByText('已添加')).toBeVisible();
  await expect(manager.getByRole('button', { name: '同意' })).toHaveCount(0);
});

test('an owner who quits leaves the group to the next member, who dissolves it', async ({ signIn, sandbox }) => {
  newGroup(sandbox, '合唱团', [1, 2, 3]);
  const [first, next, member] = [await signIn(1), await signIn(2), await signIn(3)];
  await openChat(member, '合唱团');
  await openSettings(first, '合唱团');
  await shown(first, '退出群聊').click();
  await shown(first, '退出').click();
  await expect(first.getByRole('heading', { name: '消息' })).toBeVisible();
  await expect(row(first, '合唱团')).toHaveCount(0);
  await expect(shown(member, '王静 已退出群聊')).toBeVisible();
  await expect(first.getByText(/^你已被移出群聊/)).toHaveCount(0);

  await openSettings(next, '合唱团');
  control(sandbox.world).failures.push({ path: 'notice/delete', status: 400, body: { code: 1, message: '服务器开小差了' }, times: 1 });
  const dissolve = async () => {
    await shown(next, '解散该群').click();
    await expect(next.getByText('解散该群后，所有成员将失去和群友的联系')).toBeVisible();
    await shown(next, '解散该群').click();
  };
  await dissolve();
  await expect(next.getByText('服务器开小差了')).toBeVisible();
  await expect(next.getByRole('heading', { name: '聊天信息' })).toBeVisible();
  await dissolve();
  await expect(next.getByRole('heading', { name: '消息' })).toBeVisible();
  await expect(row(next, '合唱团')).toHaveCount(0);
  await expect(shown(member, '群聊已经解散')).toBeVisible();
  await member.getByLabel('消息', { exact: true }).fill('还有人吗');
  await button(member, '发送').click();
  await expect(member.getByText('该群聊已解散')).toBeVisible();
  await expect(member.getByRole('heading', { name: '消息' })).toBeVisible();
  await expect(row(member, '合唱团')).toHaveCount(0);
});

test('members who are removed lose the group, and its name follows those who stay', async ({ signIn }) => {
  const [owner, removed] = [await signIn(1), await signIn(2)];
  await removed.getByRole('tab', { name: '消息' }).click();
  await expect(row(removed, '王静,李明,张晓慧')).toBeVisible();
  await openSettings(owner, '王静,李明,张晓慧');
  await button(owner, '移除成员').click();
  const search = owner.getByRole('textbox', { name: '搜索' });
  await search.fill('李');
  await search.press('Enter');
  await owner.getByRole('checkbox').click();
  await button(owner, '删除(1)').click();
  await expect(owner.getByText('李明将无法收到该群聊的消息，确定继续？')).toBeVisible();
  await shown(owner, '确定').click();

  await expect(row(removed, '王静,李明,张晓慧')).toHaveCount(0);
  await expect(button(owner, '李明')).toHaveCount(0);
  await back(owner);
  await expect(owner.getByRole('heading', { name: '王静,张晓慧,吴昊天' })).toBeVisible();
  await expect(shown(owner, '李明 被移除群聊')).toBeVisible();
});

test('a chat is pinned, muted and cleared', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await openSettings(phone, '李明');
  await expect(phone.getByText('群公告')).toHaveCount(0);
  for (const name of ['消息置顶', '消息免打扰']) {
    await phone.getByRole('switch', { name }).click();
    await expect(phone.getByRole('switch', { name })).toBeChecked();
  }
  await shown(phone, '清空聊天记录').click();
  await shown(phone, '确认').click();
  await back(phone);
  await expect(shown(phone, '应该的')).toHaveCount(0);
  await back(phone);

  const [wang, li] = [person(sandbox, 1), person(sandbox, 2)].map(({ userId }) => userId);
  const badge = phone.getByRole('tab', { name: '消息' });
  const before = await badge.textContent();
  messenger(sandbox.world).say(messenger(sandbox.world).chat(wang, li), li, '排班表改好了');
  await expect(row(phone, '李明')).toContainText('排班表改好了');
  await expect(badge).toHaveText(before!);
  await expect(phone.getByRole('button', { name: /\d\d:\d\d|昨天|星期/ }).first()).toContainText('李明');
});

test('the settings of a group ask for it once, and say when it has been dissolved', async ({ signIn, sandbox }) => {
  newGroup(sandbox, '合唱团', [1, 2]);
  const [owner, member] = [await signIn(1), await signIn(2)];
  let sent = 0;
  member.on('websocket', (socket) => socket.on('framesent', () => (sent += 1)));
  await member.reload();
  await openSettings(member, '合唱团');
  await member.waitForTimeout(1000);
  const before = sent;
  await member.waitForTimeout(1000);
  expect(sent - before).toBeLessThan(5);

  await shown(member, '群公告').click();
  await expect(shown(member, '暂无群公告')).toBeVisible();
  await openSettings(owner, '合唱团');
  await button(owner, '解散该群').click();
  await owner.getByText('解散该群', { exact: true }).last().click();
  await expect(owner.getByRole('heading', { name: '消息' })).toBeVisible();
  await back(member);
  await expect(member.getByText('该群聊已解散')).toBeVisible();
  await expect(member.getByRole('heading', { name: '消息' })).toBeVisible();
});
