import type { Page } from '@playwright/test';
import { QrCodeType, writeQrCode } from '../app/services/qrPayload';
import { expect, test } from './support';

async function openScanner(phone: Page) {
  await phone.getByRole('tab', { name: '消息' }).click();
  await phone.getByRole('button', { name: '更多' }).click();
  await phone.getByText('扫一扫').click();
  await expect(phone.getByRole('heading', { name: '扫一扫' })).toBeVisible();
}

test('a friend’s card is scanned from a picture and leads to their chat', async ({ signIn }) => {
  const [scanning, showing] = [await signIn(2), await signIn(1)];
  await showing.getByRole('tab', { name: '我的' }).click();
  await showing.getByText('二维码名片').click();
  await expect(showing.getByText('扫一扫上面的二维码图案，加我好友')).toBeVisible();
  const card = await showing.screenshot();

  await openScanner(scanning);
  const chooser = scanning.waitForEvent('filechooser');
  await scanning.getByRole('button', { name: '相册' }).click();
  await (await chooser).setFiles({ name: 'card.png', mimeType: 'image/png', buffer: card });
  await expect(scanning.getByText('13800138001')).toBeVisible();
  await scanning.getByText('发消息').click();
  await expect(scanning.getByRole('heading', { name: '王静' })).toBeVisible();
});
