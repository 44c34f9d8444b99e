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
