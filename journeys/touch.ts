import type { Page } from '@playwright/test';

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
