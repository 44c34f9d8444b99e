import { versions } from '../sandbox/api/account/about';
import { control } from '../sandbox/control';
import { smsCodes } from '../sandbox/smsCodes';
import { expect, test } from './support';

test('a login by SMS code opens the five tabs on the address book', async ({ openPhone, sandbox }) => {
  const phone = await openPhone();
  await phone.getByPlaceholder('请输入手机号').fill('13800138001');
  await phone.getByText('获取验证码').click();
  await expect.poll(() => smsCodes(sandbox.world).sent.length).toBe(1);
  await phone.getByPlaceholder('请输入验证码').fill(smsCodes(sandbox.world).sent[0].code);
  await phone.getByText('登录', { exact: true }).click();

  await expect(phone.getByRole('heading', { name: '通讯录' })).toBeVisible();
  for (const tab of ['消息', '通讯录', '工作', '云盘', '我的']) await expect(phone.getByRole('tab', { name: tab })).toBeVisible();
  // The platform takes the notes of the phone's version only now.
  await expect.poll(() => versions(sandbox.world).entries[0].updateDetail).toEqual(['全新的塔弗罗·云']);
});

test('a stored login goes straight in; a second screen covers the tab bar', async ({ signIn }) => {
  const phone = await signIn(1);
  const tab = phone.getByRole('tab', { name: '工作' });
  await expect(phone.getByRole('heading', { name: '通讯录' })).toBeVisible();
  await expect(tab).toBeVisible();
  await phone.getByText('我的好友').click();
  await expect(phone.getByRole('heading', { name: '我的好友' })).toBeVisible();
  await expect(tab).toBeHidden();
  await phone.getByLabel('返回').click();
  await expect(tab).toBeVisible();
});

test('a start without signal keeps the login, and opens the app when the service answers', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await expect(phone.getByRole('heading', { name: '通讯录' })).toBeVisible();
  const { failures } = control(sandbox.world);
  failures.push({ path: 'user/env', status: 0, body: null, times: 99, drop: true });
  await phone.reload();
  await expect(phone.getByRole('button', { name: '重新加载' })).toBeVisible();
  await expect(phone.getByText('登录校验中...')).toBeVisible();
  failures.length = 0;
  await expect(phone.getByRole('heading', { name: '通讯录' })).toBeVisible({ timeout: 15_000 });
});

test.describe('on a computer', () => {
  test.use({ viewport: { width: 1400, height: 900 }, isMobile: false, hasTouch: false });

  test('the app stands at the size of a phone in the middle', async ({ signIn }) => {
    const page = await signIn(1);
    const phone = page.frameLocator('iframe');
    await phone.getByText('我的好友').click();
    await expect(phone.getByRole('heading', { name: '我的好友' })).toBeVisible();
    expect(await page.locator('iframe').boundingBox()).toEqual({ x: 505, y: 28, width: 390, height: 844 });
  });
});
