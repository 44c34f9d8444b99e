import type { Page } from '@playwright/test';
import { button, expect } from '../support';

/** The code is read from a photo, because these phones have no real camera. */
export async function scan(phone: Page, web: Page) {
  await expect(web.getByText('请使用塔弗罗·云扫一扫登录')).toBeVisible();
  const photo = await web.locator('main').screenshot();
  await phone.getByRole('tab', { name: '消息' }).click();
  await phone.getByLabel('更多').click();
  await phone.getByText('扫一扫').click();
  const chooser = phone.waitForEvent('filechooser');
  await button(phone, '相册').click();
  await (await chooser).setFiles({ name: 'code.png', mimeType: 'image/png', buffer: photo });
  await expect(web.getByText('扫描成功，请在手机上确认登录')).toBeVisible();
}
