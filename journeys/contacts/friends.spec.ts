import { back, expect, test } from '../support';
import { swipe } from '../touch';

test('a remark becomes the title of the chat', async ({ signIn }) => {
  const phone = await signIn(1);
  await phone.getByRole('button', { name: '组织架构' }).click();
  await phone.getByRole('search').click();
  const search = phone.getByPlaceholder('请输入姓名').last();
  await search.fill('李明');
  await search.press('Enter');
  await phone.getByRole('button', { name: '个人信息' }).click();

  await phone.getByRole('button', { name: '备注名' }).click();
  const remark = phone.getByPlaceholder('请输入备注名');
  await remark.fill('一二三四五六七八九十甲');
  await phone.getByText('保存').click();
  await expect(phone.getByText('备注最多10个字')).toBeVisible();
  await remark.fill('老李');
  await phone.getByText('保存').click();

  await phone.getByRole('button', { name: '发消息' }).click();
  await expect(phone.getByRole('heading', { name: '老李' })).toBeVisible();
  await phone.getByRole('link', { name: '返回' }).click();
  await expect(phone.getByRole('heading', { name: '消息' })).toBeVisible();
});

test('two people become friends, talk, and part again', async ({ signIn }) => {
  const [asking, asked] = [await signIn(4), await signIn(33)];

  await asking.getByRole('button', { name: '我的好友' }).click();
  await asking.getByRole('button', { name: '添加好友' }).click();
  const search = asking.getByPlaceholder('请输入手机号');
  await search.fill('13900000000');
  await search.press('Enter');
  await expect(asking.getByText('无法找到该用户，请检查手机号是否正确')).toBeVisible();
  await search.fill('13800138033');
  await search.press('Enter');
  await asking.getByRole('button', { name: '肖红' }).click();
  await asking.getByLabel('验证消息').fill('我是刘洋，教数学');
  await asking.getByText('验证', { exact: true }).click();
  await expect(asking.getByText('发送成功')).toBeVisible();

  await expect(asked.getByRole('button', { name: '好友申请' })).toContainText('1');
  await asked.getByRole('button', { name: '好友申请' }).click();
  await expect(asked.getByText('我是刘洋，教数学')).toBeVisible();
  await asked.getByRole('button', { name: '同意' }).click();
  await expect(asked.getByText('已添加')).toBeVisible();
  await back(asked);
  await asked.getByRole('tab', { name: '消息' }).click();
  await expect(asked.getByRole('button', { name: /刘洋.*我通过了你的朋友验证/ })).toBeVisible();
  await asked.getByRole('tab', { name: '通讯录' }).click();
  await asked.getByRole('button', { name: '好友申请' }).click();
  await asked.getByText('我是刘洋，教数学').click();
  await expect(asked.getByRole('heading', { name: '刘洋' })).toBeVisible();
  await expect(asked.getByText('我通过了你的朋友验证，现在我们可以开始聊天了')).toBeVisible();

  await asking.getByRole('link', { name: '返回' }).click();
  await swipe(asking, [200, 300], [200, 600]);
  await asking.getByRole('button', { name: '肖红' }).click();
  await expect(asking.getByText('我通过了你的朋友验证，现在我们可以开始聊天了')).toBeVisible();
  await asking.getByLabel('消息', { exact: true }).last().fill('肖老师好');
  await asking.getByRole('button', { name: '发送' }).click();
  await expect(asked.getByTestId('messages').getByText('肖老师好')).toBeVisible();

  await asked.getByLabel('刘洋').last().click();
  await expect(asked.getByText('手机号码')).toBeVisible();
  await asked.getByRole('button', { name: '更多' }).last().click();
  await asked.getByText('删除好友').click();
  await asked.getByText('删除', { exact: true }).click();
  await expect(asked.getByRole('heading', { name: '消息' })).toBeVisible();

  await asking.getByRole('link', { name: '返回' }).click();
  await asking.getByRole('tab', { name: '通讯录' }).click();
  await swipe(asking, [200, 300], [200, 600]);
  await expect(asking.getByRole('button', { name: '肖红' })).toBeHidden();
  await expect(asking.getByRole('button', { name: '杨帆' })).toBeVisible();
});

test('who is no friend any more, and a group that was left, are gone from the lists below their chats', async ({ signIn }) => {
  const phone = await signIn(2);
  const inFront = (name: string | RegExp) => phone.getByRole('button', { name }).filter({ visible: true });
  const openSettings = async (name: RegExp) => {
    await inFront(name).click();
    await inFront('···').click();
    await expect(phone.getByRole('heading', { name: '聊天信息' })).toBeVisible();
  };
  const toContacts = () => phone.getByRole('tab', { name: '通讯录' }).click();

  await inFront('我的好友').click();
  await openSettings(/王静/);
  await inFront(/王静/).last().click();
  await inFront('更多').click();
  await phone.getByText('删除好友').click();
  await phone.getByText('删除', { exact: true }).click();
  await expect(phone.getByRole('heading', { name: '消息' })).toBeVisible();
  await toContacts();
  await expect(inFront('添加好友')).toBeVisible();
  await expect(inFront(/王静/)).toHaveCount(0);

  await phone.getByRole('link', { name: '返回' }).filter({ visible: true }).click();
  await inFront('我的群组').click();
  await openSettings(/王静,李明/);
  await inFront('退出群聊').click();
  await phone.getByText('退出', { exact: true }).click();
  await toContacts();
  await expect(inFront(/塔弗罗教育全体员工/)).toBeVisible();
  await expect(inFront(/王静,李明/)).toHaveCount(0);
});
