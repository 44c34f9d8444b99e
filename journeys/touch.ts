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

/**
 * Waits until the page rests: nothing lies above the element any more, such as a dialog that is closing, and the tab that it stands in has
 * slid into its place. Returns whether the element has gone meanwhile: the page may have drawn it anew.
 */
async function untilFree(element: Element) {
  const isSliding = (part: Element | null): boolean => {
    if (!part?.parentElement) return false;
    const pages = getComputedStyle(part).scrollSnapAlign === 'start' && part.parentElement.parentElement;
    const distance = pages ? part.getBoundingClientRect().x - pages.getBoundingClientRect().x : 0;
    return Math.abs(distance) > 1 || isSliding(part.parentElement);
  };
  for (const end = Date.now() + 3000; element.isConnected && Date.now() < end;) {
    await new Promise((resolve) => requestIdleCallback(resolve, { timeout: 1000 }));
    const { x, y, width, height } = element.getBoundingClientRect();
    const onTop = document.elementFromPoint(x + width / 2, y + height / 2);
    if (!element.closest('[inert]') && !isSliding(element) && (!onTop || element.contains(onTop) || onTop.contains(element))) break;
  }
  return !element.isConnected;
}

const patient = new WeakSet<Locator>();

/**
 * Makes journeys press and fill in as a person does: what is visible, after whatever lay above it has gone. By itself Playwright keeps to the
 * element that it found first, even when another screen hides it, and scrolls the page to get around a dialog that is still closing, or to
 * reach into a tab that still slides in.
 */
export function pressAsPeopleDo(phone: Page) {
  const locators: Locator = Object.getPrototypeOf(phone.locator('body'));
  if (patient.has(locators)) return;
  patient.add(locators);
  const { click, fill } = locators;
  const free = async (locator: Locator, options?: { timeout?: number }) => {
    const target = locator.visible();
    while (await target.evaluate(untilFree, undefined, options));
    return target;
  };
  locators.click = async function (options) {
    await click.call(await free(this, options), options);
  };
  locators.fill = async function (text, options) {
    await fill.call(await free(this, options), text, options);
  };
}
