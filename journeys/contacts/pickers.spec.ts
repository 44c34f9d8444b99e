import type { Page } from '@playwright/test';
import { messenger } from '../../sandbox/messaging/messenger';
import { service } from '../../sandbox/messaging/service';
import { tapPush } from '../../sandbox/push';
import { back, button, expect, shown, test } from '../support';

/** From the list of chats to the people who can join one of them. */
async function openMemberPicker(phone: Page, chat: string) {
  await phone.getByRole('tab', { name: '消息' }).click();
  await phone.getByRole('button', { name: new RegExp(`^${chat}`) }).click();
  await phone.getByRole('button', { name: '···' }).click();
  await phone.getByRole('button', { name: '添加成员' }).click();
}

test('a group is made from an organisation and two friends, one of them taken out again', async ({ signIn }) => {
  const phone = await signIn(1);
  await phone.getByRole('button', { name: '我的群组' }).click();
  await phone.getByRole('button', { name: '创建群聊' }).click();

  await phone.getByRole('button', { name: '组织架构' }).last().click();
  await phone.getByRole('button', { name: '海淀校区' }).click();
  const department = phone.getByRole('checkbox', { name: '全选咨询部' });
  await department.click();
  await expect(department).toBeChecked();
  await phone.getByRole('button', { name: '组织架构 >' }).click();
  await expect(phone.getByRole('checkbox', { name: '全选海淀校区' })).toHaveAttribute('aria-checked', 'mixed');
  await phone.getByRole('link', { name: '返回' }).last().click();

  await phone.getByRole('button', { name: '我的好友' }).last().click();
  await phone.getByRole('checkbox', { name: '彭校长' }).click();
  await phone.getByRole('checkbox', { name: '李明' }).click();
  await phone.getByRole('button', { name: '5人' }).last().click();
  await phone.getByRole('button', { name: '移除李明' }).click();
  await phone.getByRole('button', { name: '确定' }).click();
  await expect(phone.getByRole('checkbox', { name: '李明' })).not.toBeChecked();
  await phone.getByRole('button', { name: '确认(4/500)' }).last().click();

  await expect(phone.getByRole('heading', { name: '王静,罗宇航,郑雅文...' })).toBeVisible();
});

test('whoever got no answer for a new group looks at their groups, and finds it there', async ({ signIn, sandbox: { world } }) => {
  const phone = await signIn(1);
  const messaging = service(world);
  const { create } = messaging;
  messaging.create = (...group) => {
    messaging.create = create;
    messenger(world).cut('u0001', 1000);
    return create.apply(messaging, group);
  };
  await phone.getByRole('tab', { name: '消息' }).click();
  await phone.getByRole('button', { name: '更多' }).last().click();
  await phone.getByText('创建群聊').click();
  await phone.getByRole('button', { name: '我的好友' }).last().click();
  for (const name of ['李明', '彭校长']) await phone.getByRole('checkbox', { name }).click();
  const confirm = button(phone, '确认(3/500)');
  await confirm.click();
  await expect(phone.getByText('网络开小差了，请稍后再试')).toBeVisible();
  await confirm.click();
  await phone.getByText('去查看').click();
  await expect(shown(phone, '王静,李明,彭雨薇')).toBeVisible();
  await back(phone);
  await expect(confirm).toBeVisible();
});

test('people are searched for, picked from what was found, and the search says when nobody is', async ({ signIn }) => {
  const phone = await signIn(31);
  await phone.getByRole('button', { name: '我的群组' }).click();
  await phone.getByRole('button', { name: '创建群聊' }).click();
  await phone.getByRole('search', { name: '搜索好友、联系人' }).click();
  const search = phone.getByPlaceholder('搜索好友、联系人').last();
  await search.fill('王静');
  await search.press('Enter');
  await expect(phone.getByRole('checkbox', { name: '王静' })).toContainText('13800138001');

  await search.fill('欧阳');
  await search.press('Enter');
  await expect(phone.getByText('没有找到相关结果')).toBeVisible();

  await search.fill('阿依古丽·买买提');
  await search.press('Enter');
  await phone.getByRole('checkbox', { name: '阿依古丽·买买提' }).click();
  await phone.getByRole('button', { name: '确认(2/500)' }).last().click();
  await expect(phone.getByRole('heading', { name: '阿依古丽·买买提' })).toBeVisible();
});

test('who is added to an open group is in it at once, and every member reads so', async ({ sandbox, signIn }) => {
  messenger(sandbox.world).group({ name: '合唱团', members: ['u0001', 'u0002'] });
  const [owner, member] = [await signIn(1), await signIn(2)];
  await member.getByRole('tab', { name: '消息' }).click();
  await member.getByRole('button', { name: /^合唱团/ }).click();

  await openMemberPicker(owner, '合唱团');
  await owner.getByRole('button', { name: '组织架构' }).click();
  await owner.getByRole('button', { name: '塔弗罗教育' }).last().click();
  await expect(owner.getByRole('checkbox', { name: '全选总部' })).toBeChecked();
  await owner.getByRole('button', { name: '财务部' }).click();
  await owner.getByRole('button', { name: '全选', exact: true }).last().click();
  await owner.getByRole('button', { name: '确认(2/498)' }).last().click();

  await expect(owner.getByRole('heading', { name: '聊天信息' })).toBeVisible();
  await expect(owner.getByRole('button', { name: '宋明哲' })).toBeVisible();
  await expect(member.getByText('王静 邀请 谢佳琪,宋明哲 加入了群聊').last()).toBeVisible();
});

test('who is picked for a group that admits by approval waits for a manager', async ({ sandbox, signIn }) => {
  const group = messenger(sandbox.world).group({ name: '合唱团', members: ['u0001', 'u0002'], needVerify: true });
  const phone = await signIn(1);
  await openMemberPicker(phone, '合唱团');
  await phone.getByRole('button', { name: '我的好友' }).last().click();
  await phone.getByRole('checkbox', { name: '张晓慧' }).click();
  await phone.getByRole('button', { name: '确认(1/498)' }).last().click();
  await expect(phone.getByText('发送成功,等待管理员确认')).toBeVisible();
  await expect(phone.getByRole('heading', { name: '聊天信息' })).toBeVisible();
  expect(group.members.size).toBe(2);

  await phone.getByRole('link', { name: '返回' }).last().click();
  await phone.getByRole('link', { name: '返回' }).last().click();
  await phone.getByRole('button', { name: /^入群申请/ }).click();
  await expect(phone.getByText('王静邀请张晓慧入群').last()).toBeVisible();
  await phone.getByRole('button', { name: '同意' }).click();
  await expect.poll(() => group.members.size).toBe(3);
});

test('a chat of two people grows into a group of its own', async ({ signIn }) => {
  const phone = await signIn(1);
  await openMemberPicker(phone, '李明');
  await phone.getByRole('button', { name: '我的好友' }).last().click();
  await expect(phone.getByRole('checkbox', { name: '李明' })).toBeDisabled();
  await phone.getByRole('checkbox', { name: '张晓慧' }).click();
  await phone.getByRole('button', { name: '确认(1/498)' }).last().click();
  await expect(phone.getByRole('heading', { name: '王静,李明,张晓慧' })).toBeVisible();
  await phone.getByLabel('消息', { exact: true }).fill('我们三个人在这里说吧');
  await phone.getByRole('button', { name: '发送', exact: true }).click();
  await expect(phone.getByText('我们三个人在这里说吧').last()).toBeVisible();
  await expect(phone.getByText('辛苦了', { exact: true })).toHaveCount(0);
  await phone.getByRole('link', { name: '返回' }).last().click();
  await expect(phone.getByRole('heading', { name: '消息' })).toBeVisible();
});

test('a picker that a push notice led away from does not hand its picks to the next one', async ({ sandbox, signIn }) => {
  const { id } = messenger(sandbox.world).group({ name: '合唱团', members: ['u0001', 'u0002'] });
  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '消息' }).click();
  await expect(phone.getByRole('button', { name: /^合唱团/ })).toBeVisible();
  await phone.getByRole('button', { name: '更多' }).click();
  await phone.getByText('创建群聊').last().click();
  await phone.getByRole('button', { name: '我的好友' }).last().click();
  await phone.getByRole('checkbox', { name: '张晓慧' }).click();

  tapPush(sandbox.world, { alert: '排练改到周三', screen: 'ChatScreen', extraParams: JSON.stringify({ conversationId: id }) });
  await phone.getByRole('button', { name: '···' }).click();
  await phone.getByRole('button', { name: '添加成员' }).click();
  await expect(phone.getByRole('button', { name: '确认(0/498)' })).toBeVisible();
});
