import { expect, test } from './support';

test('a group is made from an organisation and two friends, one of them taken out again', async ({ signIn }) => {
  const phone = await signIn(1);
  await phone.getByRole('button', { name: '我的群组' }).click();
  await phone.getByRole('button', { name: '创建群聊' }).click();

  await phone.getByRole('button', { name: '组织架构' }).last().click();
  await phone.getByRole('button', { name: '海淀校区' }).click();
  await phone.getByRole('checkbox', { name: '全选咨询部' }).click();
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
