import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium, type Page } from '@playwright/test';
import config from '../../playwright.config.mts';

declare global {
  /** When a text stood on the screen and the page was free to answer, in milliseconds of the machine's clock. */
  var painted: (text: string) => Promise<number>;
  /** How long the start took until the first screen could be used. */
  var started: number;
  /** The time of the last touch or keystroke. */
  var touched: number;
  var longestTask: number;
  /** The queries that the app sent to its database. */
  var asked: { type: string; data: any }[];
  var database: Worker;
}

/** Runs first in every page. */
function watch() {
  const now = () => performance.timeOrigin + performance.now();
  const isShown = (text: string) =>
    document.evaluate(`boolean(//*[not(self::textarea)]/text()[contains(., "${text}")])`, document).booleanValue;
  globalThis.painted = (text) =>
    new Promise((resolve) => {
      const holds = ({ textContent }: Node) => textContent!.includes(text);
      const changed = ({ target, addedNodes }: MutationRecord) => (addedNodes.length ? [...addedNodes].some(holds) : holds(target));
      // Searching the whole page after each change would slow it down.
      const observer = new MutationObserver((records) => records.some(changed) && look());
      function look() {
        if (!isShown(text)) return;
        observer.disconnect();
        requestAnimationFrame(() => setTimeout(() => resolve(now())));
      }
      observer.observe(document, { subtree: true, childList: true, characterData: true });
      look();
    });
  const first = Promise.race(['我的群组', '第10行'].map(globalThis.painted));
  void first.then((at) => (globalThis.started = at - performance.timeOrigin));
  for (const event of ['click', 'input'])
    addEventListener(event, ({ timeStamp }) => (globalThis.touched = performance.timeOrigin + timeStamp), true);

  globalThis.longestTask = 0;
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries()) globalThis.longestTask = Math.max(globalThis.longestTask, duration);
  }).observe({ type: 'longtask' });

  globalThis.asked = [];
  const { postMessage } = Worker.prototype;
  Worker.prototype.postMessage = function (message: any, ...rest: any[]) {
    if (message.type) {
      globalThis.asked.push(message);
      globalThis.database = this;
    }
    postMessage.call(this, message, ...rest);
  };
}

/** Opens a browser with its own profile. In a private window, which the journeys use, files are much slower. */
export async function newPhone() {
  const profile = mkdtempSync(join(tmpdir(), 'bench-'));
  process.once('exit', () => rmSync(profile, { recursive: true, force: true }));
  const context = await chromium.launchPersistentContext(profile, { ...config.use, ...config.use!.launchOptions });
  await context.addInitScript('globalThis.__name = (value) => value');
  await context.addInitScript(watch);
  return context.pages()[0];
}

/** Measures the time from an action on one page until a text is visible on the same page or another. */
export async function time(text: string, touch: () => Promise<unknown>, from: Page, to = from) {
  const painted = to.evaluate((wanted) => globalThis.painted(wanted), text);
  await touch();
  return (await painted) - (await from.evaluate(() => globalThis.touched));
}

/** Measures how long a page takes to load until its first screen can be used. */
export async function timeStart(page: Page, url: string) {
  await page.goto('about:blank');
  await page.goto(url);
  // Asking the page repeatedly would slow it down.
  await page.waitForTimeout(1000);
  return page.evaluate(() => globalThis.started);
}

export const median = (values: number[]) => values.sort((one, other) => one - other)[values.length >> 1];
