import { expect, test } from '../support';

test('from the settings to the notes of an earlier version', async ({ signIn }) => {
  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '我的' }).click();
  await phone.getByText('设置', { exact: true }).click();
  await phone.getByText('关于塔弗罗·云app').click();
  await expect(phone.getByText('Version releasestaging1.0.0')).toBeVisible();
  await expect(phone.getByText('当前已是最新版本')).toBeVisible();

  await phone.getByText('历史版本').click();
  await expect(phone.getByText('1.0.0 更新内容')).toBeVisible();
  await phone.getByText('0.23.0 更新内容').click();
  await expect(phone.getByText('本次版本新增以下功能：')).toBeVisible();
  await expect(phone.getByText('消息列表更快了')).toBeVisible();
});
