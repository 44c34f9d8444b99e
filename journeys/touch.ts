import type { Locator, Page } from '@playwright/test';

type Point = [x: number, y: number];

const STEPS = 10;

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

/** Waits until the page rests and nothing lies above the element any more, such as a dialog that is closing. */
async function untilFree(element: Element) {
  for (const end = Date.now() + 3000; Date.now() < end;) {
    await new Promise((resolve) => requestIdleCallback(resolve, { timeout: 1000 }));
    const { x, y, width, height } = element.getBoundingClientRect();
    const onTop = document.elementFromPoint(x + width / 2, y + height / 2);
    if (!element.closest('[inert]') && (!onTop || element.contains(onTop) || onTop.contains(element))) return;
  }
}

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
  locators.click = async function (options) {
    const target = this.visible();
    await target.evaluate(untilFree, undefined, options);
    await click.call(target, options);
  };
}
