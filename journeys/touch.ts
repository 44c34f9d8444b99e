import { expect, type Locator, type Page } from '@playwright/test';

type Point = [x: number, y: number];

const STEPS = 10;
/** Milliseconds that a journey looks for what it wants to press, and that it keeps to one element meanwhile. */
const PATIENCE = 20_000;
const TRY = 5000;

/** Moves a finger over the screen. Without `lift` it stays down until the returned function is called. */
export async function swipe(phone: Page, from: Point, to: Point, { lift = true } = {}) {
  const finger = await phone.context().newCDPSession(phone);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...points: Point[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: points.map(([x, y]) => ({ x, y })) });

  await touch('touchStart', from);
  for (let step = 1; step <= STEPS; step++) {
    await touch('touchMove', from.map((start, axis) => start + ((to[axis] - start) * step) / STEPS) as Point);
    await phone.waitForTimeout(16);
  }
  const up = () => touch('touchEnd');
  if (lift) await up();
  return up;
}

const idle = () => new Promise((resolve) => requestIdleCallback(resolve, { timeout: 1000 }));

const patient = new WeakSet<Locator>();

/**
 * Makes journeys press as a person does: what is visible, after whatever lay above it has gone. By itself Playwright keeps to the element
 * that it found first, even when another screen hides it, and scrolls the page to get around a dialog that is still closing.
 */
export function pressAsPeopleDo(phone: Page) {
  const locators: Locator = Object.getPrototypeOf(phone.locator('body'));
  if (patient.has(locators)) return;
  patient.add(locators);
  const { click } = locators;
  locators.click = async function ({ timeout = PATIENCE, ...options } = {}) {
    const target = this.visible();
    await expect(() => target.scrollIntoViewIfNeeded({ timeout: TRY })).toPass({ timeout, intervals: [50] });
    await this.page().evaluate(idle);
    await click.call(target, { scroll: 'none', timeout, ...options });
  };
}
