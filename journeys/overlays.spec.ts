import type { Page } from '@playwright/test';
import { expect, test } from './support';

async function openShowcase(phone: Page, name = '') {
  await phone.goto(`${new URL(phone.url()).origin}/#showcase${name}`);
  await phone.reload();
}

test('a dialog of names gives the chosen one, and says when there is none', async ({ openPhone }) => {
  const phone = await openPhone();
  await openShowcase(phone);
  const open = phone.getByText('选择表单', { exact: true });
  const confirm = phone.getByText('确定', { exact: true }).last();
  await open.click();
  await confirm.click();
  await expect(phone.getByText('未选择')).toBeVisible();
  await open.click();
  await phone.getByRole('radio', { name: '试听课反馈表' }).click();
  await confirm.click();
  await expect(phone.getByRole('radio', { name: '试听课反馈表' })).toHaveCount(0);
  await expect(phone.getByText('试听课反馈表')).toBeVisible();
});

test('what lies below a dialog takes no key, and has the focus again when the dialog has gone', async ({ openPhone }) => {
  const phone = await openPhone();
  await openShowcase(phone);
  const below = phone.getByRole('button', { name: '选择表单', exact: true });
  await below.press('Enter');
  for (const key of ['Enter', 'Escape']) await phone.keyboard.press(key);
  await expect(phone.getByRole('radio', { name: '试听课反馈表' })).toHaveCount(0);
  await expect(below).toBeFocused();
});

test('a dark menu stands beside its button until something else is touched', async ({ openPhone }) => {
  const phone = await openPhone();
  await openShowcase(phone);
  const button = phone.getByText('深色菜单');
  await button.click();
  const [menu, anchor] = [await phone.getByRole('menu').boundingBox(), await button.boundingBox()];
  expect(anchor!.y - menu!.y - menu!.height).toBeLessThan(20);
  expect(menu!.x).toBeLessThan(anchor!.x + anchor!.width / 2);
  await phone.touchscreen.tap(200, 800);
  await expect(phone.getByRole('menu')).toHaveCount(0);
});

test('a list that runs upwards begins at its end, and counts what comes in while older items are read', async ({ openPhone }) => {
  const phone = await openPhone();
  await openShowcase(phone, '/向上列表');
  await expect(phone.getByText('通知 100')).toBeInViewport();
  await phone.mouse.move(200, 400);
  await phone.mouse.wheel(0, -2000);
  // Older notices were loaded, and the ones on the screen have not moved.
  await expect(phone.getByText('通知 75')).toBeAttached();
  await expect(phone.getByText('通知 87')).toBeInViewport();
  await phone.getByText('收到通知').click();
  await expect(phone.getByText('1条新消息')).toBeVisible();
  await expect(phone.getByText('通知 87')).toBeInViewport();
  await phone.getByText('1条新消息').click();
  await expect(phone.getByText('通知 101')).toBeInViewport();
});
