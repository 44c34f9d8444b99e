import { expect, type Locator } from '@playwright/test';

/** Longer than a picker needs to read a wheel that has stopped, and to turn it back if it was still busy with the last one. */
const READ = 600;

/** Turns the wheel with this option until the option is in the middle. Returns how far it had to turn. */
const turnTo = (option: Locator) =>
  option.evaluate((item) => {
    const middle = (element: Element) => element.getBoundingClientRect().top + element.clientHeight / 2;
    let wheel = item.parentElement;
    while (wheel && getComputedStyle(wheel).overflowY !== 'auto') wheel = wheel.parentElement;
    // The picker has just drawn its wheels anew.
    if (!wheel) return Infinity;
    const distance = Math.round(middle(item) - middle(wheel));
    wheel.scrollBy({ top: distance });
    return Math.abs(distance);
  });

/** Taps a row that opens a picker, chooses one option on each wheel named and confirms. Without options it takes what the picker offers. */
export async function choose(row: Locator, ...options: string[]) {
  const page = row.page();
  const confirm = page.getByText('确定', { exact: true });
  const others = await confirm.count();
  await row.click();
  await expect(confirm).toHaveCount(others + 1);
  for (const name of options) {
    const option = page.getByText(name, { exact: true }).last();
    const turnAndRead = async () => {
      await turnTo(option);
      await page.waitForTimeout(READ);
      return turnTo(option);
    };
    await expect.poll(turnAndRead, { intervals: [0], timeout: 20 * READ }).toBeLessThan(3);
  }
  await confirm.last().click();
  await expect(confirm).toHaveCount(others);
}
