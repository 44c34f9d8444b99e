import type { Page } from '@playwright/test';
import { conversations } from '../../sandbox/messaging/conversations';
import { messenger } from '../../sandbox/messaging/messenger';
import { service } from '../../sandbox/messaging/service';
import { userIdOf } from '../../sandbox/school/people';
import type { World } from '../../sandbox/world';
import { choose } from '../pickers';
import { back, button, expect, seen, test } from '../support';
import { swipe } from '../touch';

/** Finds a row by the words in it. */
const row = (phone: Page, text: string) => phone.getByRole('button', { name: text }).filter({ visible: true }).first();

/** Opens the chat first: the search finds only messages that the phone has loaded. */
async function openChat(phone: Page, name: string, lastLine: string) {
  await phone.getByRole('tab', { name: '消息' }).click();
  await row(phone, name).click();
  await expect(seen(phone, lastLine)).toBeVisible();
}

async function openHistory(phone: Page) {
  await button(phone, '···').click();
  await phone.getByText('查找聊天内容').click();
  await expect(phone.getByRole('heading', { name: '聊天记录' })).toBeVisible();
}

async function search(phone: Page, text: string) {
  await phone.getByRole('search').filter({ visible: true }).click();
  await phone.getByPlaceholder('请输入您要搜索的内容').fill(text);
}

const newGroup = (world: World, name: string) => messenger(world).group({ members: [1, 2, 3].map(userIdOf), name, at: Date.now() - 864e5 });

test('a search in the list of chats leads to the message in its place', async ({ signIn, sandbox: { world } }) => {
  const group = newGroup(world, '期中复习');
  for (let line = 1; line <= 60; line++) {
    const text = line % 20 ? `第${line}条` : `第${line}条，请交作业`;
    messenger(world).say(group, userIdOf(1 + (line % 3)), text, { timestamp: Date.now() - (60 - line) * 60_000 });
  }
  const phone = await signIn(1);
  await openChat(phone, '期中复习', '第60条');
  await back(phone);
  await search(phone, '');
  // The phone is still storing the older messages.
  await expect(async () => {
    await phone.getByPlaceholder('请输入您要搜索的内容').fill('');
    await phone.getByPlaceholder('请输入您要搜索的内容').fill('作业');
    await expect(row(phone, '期中复习')).toContainText('3条聊天记录', { timeout: 1000 });
  }).toPass();
  await row(phone, '期中复习').click();
  await expect(seen(phone, '“期中复习')).toBeVisible();
  await seen(phone, '第40条').click();
  const marked = phone.locator('[aria-current=true]');
  await expect(marked).toContainText('第40条，请交作业');
  await expect(marked).toBeInViewport();
  await expect(seen(phone, '第41条')).toBeInViewport();
  await swipe(phone, [320, 200], [320, 500]);
  await expect(seen(phone, '第39条')).toBeVisible();
  await expect(marked).toBeInViewport();
  await swipe(phone, [320, 200], [320, 320]);
  await expect(seen(phone, '第39条')).toBeInViewport();
});

test('what was said while the phone was off is found before its chat is opened, also if it was read elsewhere', async ({
  signIn,
  sandbox: { world },
}) => {
  const group = newGroup(world, '监考组');
  for (const text of ['监考改到三号楼，电话138-0013-8000', '收到']) {
    const { timestamp } = messenger(world).say(group, userIdOf(2), text);
    service(world).mark(group, userIdOf(1), 'read', timestamp);
  }
  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '消息' }).click();
  await expect(row(phone, '监考组')).toBeVisible();
  await search(phone, '138-0013-8000');
  await expect(row(phone, '监考组')).toContainText('138-0013-8000');
});

test('people and groups open from the search; a group that is gone leaves it', async ({ signIn, sandbox: { world } }) => {
  const gone = newGroup(world, '李老师告别会');
  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '消息' }).click();
  await expect(row(phone, '李老师告别会')).toBeVisible();
  await search(phone, '李明');
  // A chat below the search can hold a message of his.
  await phone.getByRole('button', { name: /^李明/ }).filter({ visible: true }).first().click();
  await expect(phone.getByRole('heading', { name: '李明' })).toBeVisible();
  await back(phone);

  await phone.getByPlaceholder('请输入您要搜索的内容').fill('告别会');
  conversations(world).remove(gone);
  await row(phone, '李老师告别会').click();
  await expect(phone.getByText('该会话不存在')).toBeVisible();
  await expect(seen(phone, '可切换分类搜索')).toBeVisible();

  await phone.getByPlaceholder('请输入您要搜索的内容').fill('全体员工');
  await row(phone, '塔弗罗教育全体员工').click();
  await expect(phone.getByRole('heading', { name: '塔弗罗教育全体员工' })).toBeVisible();
  await back(phone);
  await expect(phone.getByRole('heading', { name: '消息' })).toBeVisible();
});

test('a chat of 1,000 messages is whole on a new phone, with a search before it is', async ({ signIn, sandbox: { world } }) => {
  const group = newGroup(world, '教研组');
  for (let line = 1; line <= 1000; line++)
    messenger(world).say(group, userIdOf(2), `第${line}条。`, { timestamp: Date.now() - (1001 - line) * 60_000 });
  const phone = await signIn(1);
  await openChat(phone, '教研组', '第1000条。');
  await openHistory(phone);
  const field = phone.getByPlaceholder('搜索').filter({ visible: true });
  const find = async (line: number) => {
    await field.fill(`第${line}条。`);
    await field.press('Enter');
    await expect(seen(phone, `第${line}条。`)).toBeVisible();
  };
  await find(500);
  // From now on the phone has only what it has stored.
  messenger(world).cut(userIdOf(1), 600_000);
  for (const line of [1, 250, 750, 899]) await find(line);
});

test('the history of a chat is searched by sender and date', async ({ signIn }) => {
  const phone = await signIn(1);
  await openChat(phone, '塔弗罗教育全体员工', '是我的，下班去拿。');
  await openHistory(phone);
  await button(phone, '筛选').click();
  await seen(phone, '发送人').click();
  await phone.getByRole('checkbox', { name: '张晓慧' }).click();
  await button(phone, '确定(1/5)').click();
  await choose(seen(phone, '截止日期'));
  await button(phone, '确定').click();
  await expect(seen(phone, '朝阳校区收到。')).toBeVisible();
  await expect(seen(phone, '海淀校区收到。')).toHaveCount(0);

  const field = phone.getByPlaceholder('搜索').filter({ visible: true });
  await field.fill('报销单');
  await field.press('Enter');
  await expect(button(phone, '图片')).toBeVisible();
  await button(phone, '筛选 1人').click();
  await seen(phone, '重置条件').click();
  await button(phone, '筛选').click();
  await seen(phone, '报销单').click();
  await expect(phone.locator('[aria-current=true]')).toContainText('提醒大家：报销单请在25号之前交到财务');
});

test('the files and pictures of a chat open from its history', async ({ signIn, sandbox: { world, url } }) => {
  const group = newGroup(world, '教研资料');
  const send = (type: number, name: string, metaData: object) => {
    const content = { _lctype: type, _lcfile: { objId: name, url: `${url}/${name}`, metaData: { name, ...metaData } } };
    messenger(world).say(group, userIdOf(2), content);
  };
  send(-6, '期中复习计划.docx', { size: 2048 });
  send(-6, '花名册.xlsx', { size: 3_145_728 });
  send(-2, 'favicon.ico', { width: 48, height: 48 });
  const phone = await signIn(1);
  await openChat(phone, '教研资料', '花名册.xlsx');
  await openHistory(phone);

  await button(phone, '文件').click();
  await expect(seen(phone, /^3.0M 李明/)).toBeVisible();
  await phone.getByPlaceholder('搜索').last().fill('复习');
  await expect(row(phone, '花名册.xlsx')).toHaveCount(0);
  await row(phone, '期中复习计划.docx').click();
  await expect(seen(phone, '文件大小：2.0K')).toBeVisible();
  await back(phone);
  await back(phone);

  await button(phone, '图片').click();
  await phone.getByLabel('图片', { exact: true }).last().click();
  await phone.getByLabel('图片1/1').click();
  await expect(phone.getByLabel('图片1/1')).toBeHidden();
});

test('a search that finds nothing says so, and the next one finds again', async ({ signIn }) => {
  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '消息' }).click();
  await search(phone, '没有这样的人');
  await expect(seen(phone, '可切换分类搜索')).toBeVisible();
  const field = phone.getByPlaceholder('请输入您要搜索的内容');
  await field.fill('李明');
  await expect(row(phone, '李明')).toBeVisible();
  await phone.getByText('取消').filter({ visible: true }).click();
  await expect(field).toHaveValue('');
  await expect(seen(phone, '可切换分类搜索')).toBeVisible();
});
