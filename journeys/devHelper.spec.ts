import { expect, test } from './support';

test('a tester switches the server, and reads the next call without its secrets', async ({ openPhone }) => {
  const phone = await openPhone();
  const ball = phone.getByRole('button', { name: '开发助手' });
  await ball.tap();
  await phone.getByText('服务器地址').tap();
  await phone.getByRole('radio', { name: /debug/ }).tap();
  await expect(phone.getByText('切换成功')).toBeVisible();
  await phone.getByText('开发助手').tap();
  await expect(phone.getByText('服务器地址')).toBeHidden();

  await phone.getByPlaceholder('请输入手机号').fill('13800138001');
  const request = phone.waitForRequest(/mobile-code/);
  await phone.getByText('获取验证码').tap();
  expect(new URL((await request).url()).pathname).toBe('/debug/v1/api/pub/user/mobile-code');

  await phone.getByPlaceholder('请输入验证码').fill('000000');
  await phone.getByText('登录', { exact: true }).tap();
  await expect(phone.getByText('验证码错误或已失效')).toBeVisible();
  await ball.tap();
  await phone.getByText('接口:/pub/user/login/mobile-code').tap();
  await phone.getByText('请求参数(data)').tap();
  await expect(phone.getByText('"13800138001"')).toBeVisible();
  await expect(phone.getByText('000000')).toBeHidden();
});
