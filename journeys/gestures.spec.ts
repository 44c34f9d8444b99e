import type { Page } from '@playwright/test';
import { expect, test } from './support';
import { swipe } from './touch';

async function openShowcase(phone: Page, name: string) {
  await phone.goto(`${new URL(phone.url()).origin}/#showcase/${name}`);
  await phone.reload();
}

test('a tapped picture opens large, its neighbours are a swipe away, and a tap closes it', async ({ openPhone }) => {
  const phone = await openPhone();
  await openShowcase(phone, '图片');
  await phone.getByLabel('图片3', { exact: true }).click();
  const shown = (number: number) => phone.getByLabel(`图片${number}/4`);
  await expect(shown(3)).toBeInViewport();
  await swipe(phone, [320, 400], [60, 405]);
  await expect(shown(4)).toBeInViewport();
  await swipe(phone, [60, 400], [320, 405]);
  await expect(shown(3)).toBeInViewport();
  await phone.touchscreen.tap(200, 400);
  await expect(shown(3)).toHaveCount(0);
});

test('pages follow the finger and their tabs', async ({ openPhone }) => {
  const phone = await openPhone();
  await openShowcase(phone, '标签页');
  await expect(phone.getByText('联系人 1', { exact: true })).toBeInViewport();
  await swipe(phone, [350, 200], [40, 205]);
  await expect(phone.getByText('群聊 1', { exact: true })).toBeInViewport();
  await expect(phone.getByRole('button', { name: '群聊' })).toHaveAttribute('aria-selected', 'true');
  await phone.getByRole('button', { name: '聊天记录' }).click();
  await expect(phone.getByText('聊天记录 1', { exact: true })).toBeInViewport();
});

test('pages without a bar are turned by a button and by hand, and know when they are seen', async ({ openPhone }) => {
  const phone = await openPhone();
  await openShowcase(phone, '翻页');
  const seen = (question: number, times: number) => phone.getByText(`第${question}题，看过${times}次`);
  const whole = { ratio: 1 };
  await expect(seen(1, 1)).toBeInViewport(whole);
  await expect(seen(3, 0)).toBeAttached();
  await phone.getByText('下一题').click();
  await expect(seen(2, 1)).toBeInViewport(whole);
  await swipe(phone, [80, 400], [350, 400]);
  await expect(seen(1, 2)).toBeInViewport(whole);
  await phone.getByText('下一题').click();
  await expect(seen(2, 2)).toBeInViewport(whole);
  // Unfolding the phone keeps the page.
  await phone.waitForTimeout(500);
  await phone.setViewportSize({ width: 1200, height: 844 });
  await phone.waitForTimeout(500);
  await expect(seen(2, 2)).toBeInViewport(whole);
});
