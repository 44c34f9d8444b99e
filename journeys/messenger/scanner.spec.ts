import type { Page } from '@playwright/test';
import { button, expect, shown, test } from '../support';

async function choosePicture(phone: Page, buffer: Buffer) {
  const chooser = phone.waitForEvent('filechooser');
  await phone.getByRole('button', { name: '相册' }).click();
  await (await chooser).setFiles({ name: 'card.png', mimeType: 'image/png', buffer });
}

async function openScanner(phone: Page) {
  await phone.getByRole('tab', { name: '消息' }).click();
  await phone.getByRole('button', { name: '更多' }).click();
  await phone.getByText('扫一扫').click();
}

async function photographCard(phone: Page) {
  await phone.getByRole('tab', { name: '我的' }).click();
  await phone.getByText('二维码名片').click();
  // The code stands there together with the name.
  await expect(shown(phone, '王静').last()).toBeVisible();
  return phone.screenshot();
}

/** Shows this picture to the phone's camera from now on. */
const holdBefore = (phone: Page, picture: Buffer) =>
  phone.evaluate(
    async (source) => {
      const image = Object.assign(new Image(), { src: source });
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width: image.width, height: image.height });
      setInterval(() => canvas.getContext('2d')!.drawImage(image, 0, 0), 100);
      navigator.mediaDevices.getUserMedia = async () => canvas.captureStream();
    },
    `data:image/png;base64,${picture.toString('base64')}`,
  );

test('a friend’s card is scanned from a picture, gets a remark, and leads to their chat at the first tap', async ({ signIn }) => {
  const [scanning, showing] = [await signIn(2), await signIn(1)];
  const card = await photographCard(showing);
  await openScanner(scanning);
  await choosePicture(scanning, card);
  await expect(scanning.getByText('13800138001')).toBeVisible();
  await scanning.getByLabel('备注').fill('王主任');
  await scanning.getByText('发消息').click();
  await expect(scanning.getByRole('heading', { name: '王主任' })).toBeVisible();

  // Nobody becomes a friend of themselves.
  await showing.getByRole('link', { name: '返回' }).last().click();
  await openScanner(showing);
  await choosePicture(showing, card);
  await expect(button(showing, '发消息')).toBeVisible();
  await expect(button(showing, '添加好友')).toHaveCount(0);
});

test('a stranger’s card is scanned with the camera; a request is sent once', async ({ signIn }) => {
  const [scanning, showing] = [await signIn(5), await signIn(1)];
  const card = await photographCard(showing);
  await expect(scanning.getByRole('heading', { name: '通讯录' })).toBeVisible();
  await holdBefore(scanning, card);
  await openScanner(scanning);
  await expect(scanning.getByText('13800138001')).toBeVisible();
  for (const answer of ['发送成功', '已发送，等待好友验证']) {
    await scanning.getByRole('button', { name: '添加好友' }).click();
    await scanning.getByText('验证', { exact: true }).click();
    await expect(scanning.getByText(answer)).toBeVisible();
  }
});

test('a form’s code is scanned from a picture: other values have other approvers, and the way back leads to the conversations', async ({
  signIn,
  sandbox,
}) => {
  const phone = await signIn(5);
  const testPage = await phone.context().newPage();
  await testPage.goto(`${sandbox.url}/sandbox`);
  const code = await testPage.getByRole('figure').filter({ hasText: '费用报销' }).screenshot();
  await openScanner(phone);
  await choosePicture(phone, code);
  await expect(phone.getByRole('heading', { name: '费用报销' })).toBeVisible();
  await phone.getByLabel('报销金额').fill('50');
  await expect(phone.getByText('张晓慧', { exact: true })).toBeVisible();
  await expect(phone.getByText('王静', { exact: true })).toHaveCount(0);
  await phone.getByLabel('报销金额').fill('5000');
  await expect(phone.getByText('王静', { exact: true }).first()).toBeVisible();
  await phone.getByRole('link', { name: '返回' }).click();
  await expect(phone.getByRole('heading', { name: '消息' })).toBeVisible();
});
