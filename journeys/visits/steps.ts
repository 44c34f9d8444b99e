import type { Locator, Page } from '@playwright/test';
import { expect, shown, tap } from '../support';

export const openFunction = async (phone: Page, name: string) => {
  await phone.getByRole('tab', { name: '工作' }).click();
  await tap(phone, name);
};

/** The text of a row, a dialog's button or a choice. */
export const touch = (phone: Page, text: string | RegExp) => shown(phone, text).last().click();

/** From a form's row to one of the names in its picker, and back. */
export async function pick(phone: Page, label: string, name: string) {
  await tap(phone, label);
  await phone.getByRole('radio', { name, exact: true }).filter({ visible: true }).click();
  await touch(phone, '确定');
  await expect(phone.getByRole('button', { name: label, exact: true }).filter({ visible: true })).toContainText(name);
}

export async function search(field: Locator, text: string) {
  await field.fill(text);
  await field.press('Enter');
}
