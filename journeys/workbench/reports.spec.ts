import type { Page } from '@playwright/test';
import { control } from '../../sandbox/control';
import { expect, test } from '../support';
import { swipe } from '../touch';

const chartsOf = (phone: Page, tab = 0) => phone.frameLocator('iframe').nth(tab).getByRole('heading');

async function drag(phone: Page, name: string, rows: number) {
  const handle = phone.getByLabel(`拖动${name}`, { exact: true });
  // Waits until the screen has slid in.
  await handle.tap({ trial: true });
  // Rows can be dragged once the list has measured and placed them.
  await handle.locator('xpath=ancestor::*[contains(@style, "position: absolute") and contains(@style, "top:")]').waitFor();
  const { x, y, width, height } = (await handle.boundingBox())!;
  const [left, top] = [x + width / 2, y + height / 2];
  await swipe(phone, [left, top], [left, top + rows * 48]);
}

test('a head reads the reports, sorts the charts of one twice, and sees each order', async ({ signIn, sandbox: { world } }) => {
  const report = world.school.reports.find(({ controlPanelName }) => controlPanelName === '教学看板')!;
  const hostile = '<img src=x onerror="document.body.textContent=1">出勤率';
  report.charts[1].name = hostile;
  const phone = await signIn(1);
  await phone.getByRole('tab', { name: '工作' }).click();
  await phone.getByText('机构报表').click();
  await expect(chartsOf(phone)).toHaveCount(11);
  await expect(phone.frameLocator('iframe').locator('canvas')).toHaveCount(11);

  await phone.getByRole('button', { name: '教学看板' }).click();
  await expect(chartsOf(phone, 1)).toHaveText(['学科课时', hostile, '学科人数']);

  for (const [moved, rows, order] of [
    ['学科人数', -2, ['学科人数', '学科课时', hostile]],
    ['学科人数', 1, ['学科课时', '学科人数', hostile]],
  ] as const) {
    await phone.getByRole('button', { name: '排序' }).click();
    await drag(phone, moved, rows);
    await phone.getByRole('button', { name: '确定' }).click();
    await expect(chartsOf(phone, 1)).toHaveText(order);
  }

  const loginPage = { status: 200, body: '<!doctype html>' };
  for (const answer of [{ status: 500, body: {} }, loginPage])
    control(world).failures.push({ path: 'getPanelInstFigures', times: 1, ...answer });
  await phone.getByRole('button', { name: '财务看板' }).click();
  const page = phone.frameLocator('iframe').nth(2);
  for (let attempt = 0; attempt < 2; attempt++) await page.getByText('加载失败，点击重试').click();
  await expect(page.getByText('暂无图表')).toBeVisible();
});
