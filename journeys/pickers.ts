import type { Locator, Page } from '@playwright/test';

/** Turns the wheel that holds an option until the option stands in its middle. */
const turnTo = (option: Locator) =>
  option.evaluate((item) => {
    const middle = (element: Element) => element.getBoundingClientRect().top + element.clientHeight / 2;
    let wheel = item.parentElement!;
    while (getComputedStyle(wheel).overflowY !== 'auto') wheel = wheel.parentElement!;
    wheel.scrollBy({ top: middle(item) - middle(wheel) });
  });

/** Taps a row that opens a picker, chooses one option on each wheel named and confirms. */
export async function choose(page: Page, row: string, ...options: string[]) {
  await page.getByText(row, { exact: true }).first().click();
  const confirm = page.getByText('确定', { exact: true });
  await confirm.waitFor();
  for (const option of options) {
    await turnTo(page.getByText(option, { exact: true }).last());
    // The picker takes a wheel's option a moment after the wheel has come to rest.
    await page.waitForTimeout(300);
  }
  await confirm.click();
  await confirm.waitFor({ state: 'hidden' });
}
