import { expect, type Page } from '@playwright/test';
import { button, seen, shown, tap } from '../support';

export async function openTask(phone: Page, task: string) {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, '我的任务');
  await tap(phone, task);
}

export async function startExam(phone: Page, exam: string) {
  await tap(phone, exam);
  await expect(phone.getByRole('heading', { name: exam })).toBeVisible();
  await tap(phone, '开始考试');
  await expect(page(phone, 1)).toBeVisible();
}

export async function retake(phone: Page) {
  await tap(phone, '重新考试');
  await shown(phone, '确定').click();
  await expect(page(phone, 1)).toBeVisible();
}

/** The header's count of questions. */
export const page = (phone: Page, number: number) => seen(phone, new RegExp(`^第 ${number} / \\d+ 题$`));

/** The last of several is the one on the newest page. */
const option = (phone: Page, name: string) => phone.getByRole('radio', { name }).or(phone.getByRole('checkbox', { name })).last();

/** Right after a page has been turned nothing can be chosen. */
export const choose = (phone: Page, name: string) =>
  expect(async () => {
    await option(phone, name).click();
    await expect(option(phone, name)).toBeChecked({ timeout: 200 });
  }).toPass();

export async function takeBack(phone: Page, name: string) {
  await option(phone, name).click();
  await expect(option(phone, name)).not.toBeChecked();
}

/** Goes on to a question of the paper. Each page but the last one has its own button, which does nothing right after a page has been turned. */
export const turnTo = (phone: Page, number: number) =>
  expect(async () => {
    if (await page(phone, number).isHidden())
      await button(phone, '下一题')
        .nth(number - 2)
        .click();
    await expect(page(phone, number)).toBeVisible({ timeout: 1000 });
  }).toPass();

export const handIn = (phone: Page) =>
  expect(async () => {
    await tap(phone, '提交答案');
    await expect(seen(phone, '答题卡')).toBeVisible({ timeout: 1000 });
  }).toPass();
