import type { Page } from '@playwright/test';
import { control } from '../sandbox/control';
import { receivedReports } from '../sandbox/errorReports';
import { messenger } from '../sandbox/messaging/messenger';
import { tapPush } from '../sandbox/push';
import { expect, test } from './support';

const row = (phone: Page, title: string) => phone.getByText(title, { exact: true }).filter({ visible: true }).last();
const heading = (phone: Page, name: string) => phone.getByRole('heading', { name, exact: true }).filter({ visible: true });

/** Stands for Android's back key. The first press closes the keyboard if it is open. */
const pressBackKey = (phone: Page) => phone.keyboard.press('Escape');

test('the back key closes what lies above a screen, and nothing under a cover', async ({ signIn, sandbox }) => {
  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '我的' }).click();
  await phone.getByRole('button', { name: '我的信息' }).click();

  for (const [title, above] of [
    ['性别', '确定'],
    ['头像', '拍一张照片'],
  ]) {
    await row(phone, title).click();
    await expect(row(phone, above)).toBeVisible();
    await pressBackKey(phone);
    await expect(row(phone, above)).toBeHidden();
    await expect(heading(phone, '我的信息')).toBeVisible();
  }

  await row(phone, '手机').click();
  await phone.getByRole('button', { name: '更换手机号' }).click();
  const password = phone.getByPlaceholder('请输入登录密码');
  await password.fill('half');
  await pressBackKey(phone);
  await expect(password).toHaveValue('half');
  await pressBackKey(phone);
  await expect(password).toBeHidden();
  await expect(heading(phone, '更换手机号码')).toBeVisible();
  await pressBackKey(phone);

  await row(phone, '邮箱').click();
  await phone.getByLabel('邮箱').fill('wang.jing@school.cn');
  control(sandbox.world).delay = 1500;
  await phone.getByRole('button', { name: '保存' }).click();
  await expect(phone.getByText('提交中')).toBeVisible();
  await pressBackKey(phone);
  await pressBackKey(phone);
  await expect(heading(phone, '设置邮箱')).toBeVisible();
  await expect(row(phone, 'wang.jing@school.cn')).toBeVisible();
  await expect(heading(phone, '我的信息')).toBeVisible();
});

test('a screen that is opened again for another group shows that one; a header without its record leads back', async ({
  signIn,
  sandbox: { world },
}) => {
  const phone = await signIn(1);
  await expect(heading(phone, '通讯录')).toBeVisible();
  const members = world.school.people.slice(0, 3).map(({ userId }) => userId);
  const open = (screen: string, name: string) => {
    const { id } = messenger(world).group({ name, members });
    tapPush(world, { title: name, alert: name, screen, extraParams: JSON.stringify({ conversationId: id }) });
  };

  for (const name of ['春季班', '秋季班']) {
    open('GroupQRCodeScreen', name);
    await expect(row(phone, name)).toBeVisible();
  }
  await expect(row(phone, '春季班')).toBeHidden();

  open('CompanyArchScreen', '暑期班');
  await expect(phone.getByText('内容没有加载出来')).toBeVisible();
  await expect.poll(() => receivedReports(world).length).toBe(1);
  await phone.getByRole('link', { name: '返回' }).last().click();
  await expect(heading(phone, '通讯录')).toBeVisible();
});
