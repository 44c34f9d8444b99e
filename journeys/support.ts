import { join } from 'node:path';
import { type BrowserContext, expect, type Page, test as base } from '@playwright/test';
import { type Sandbox, startSandbox } from '../sandbox';
import { control } from '../sandbox/control';
import { messenger } from '../sandbox/messaging/messenger';
import { sessions } from '../sandbox/sessions';
import { pressAsPeopleDo } from './touch';

const BUILD = join(__dirname, '../dist/web');
/** Milliseconds that every answer of the platform takes. On a slow network, too, people get where they want. */
const DELAY = Number(process.env.DELAY ?? 0);

type Storage = Record<string, unknown>;

interface Journey {
  /** A sandbox for this journey alone. */
  sandbox: Sandbox;
  newPhone: (storage?: Storage) => Promise<Page>;
  /** Opens a new phone on which nobody is logged in. */
  openPhone: () => Promise<Page>;
  /** Opens a new phone on which this person is logged in. The number is the person's place in the list that `npm start` prints; 1 is 王静. */
  signIn: (person: number) => Promise<Page>;
}

export const test = base.extend<Journey>({
  sandbox: async ({}, use) => {
    const sandbox = await startSandbox({ app: { folder: BUILD } });
    control(sandbox.world).delay = DELAY;
    await use(sandbox);
    await sandbox.close();
  },
  newPhone: async ({ browser, sandbox }, use) => {
    const contexts: BrowserContext[] = [];
    await use(async (storage = {}) => {
      const context = await browser.newContext();
      contexts.push(context);
      await context.addInitScript((entries) => {
        if (localStorage.length) return;
        for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, JSON.stringify(value));
      }, storage);
      const page = await context.newPage();
      pressAsPeopleDo(page);
      await page.goto(sandbox.url);
      return page;
    });
    // A phone that stays on goes on looking for its sandbox, and slows down the next journeys.
    await Promise.all(contexts.map((context) => context.close()));
  },
  openPhone: async ({ newPhone }, use) => {
    await use(() => newPhone());
  },
  signIn: async ({ newPhone, sandbox }, use) => {
    await use(async (person) => {
      const { userId } = sandbox.world.school.people[person - 1];
      const { token } = sessions(sandbox.world).start(userId);
      const phones = () => messenger(sandbox.world).connections(userId);
      const before = phones();
      const phone = await newPhone({ buildType: 'releasestaging', loginInfo: { token } });
      // The app refuses some actions until the messenger is connected.
      await expect.poll(phones, { intervals: [50] }).toBeGreaterThan(before);
      return phone;
    });
  },
});

/** Finds a text on the screen in front. The screens below it stay in the page, but are hidden. */
export const shown = (phone: Page, text: string | RegExp) => phone.getByText(text, { exact: true }).filter({ visible: true });
/** The same for a part of a text. */
export const seen = (phone: Page, text: string | RegExp) => phone.getByText(text).filter({ visible: true });
export const button = (phone: Page, name: string | RegExp) => phone.getByRole('button', { name, exact: true }).filter({ visible: true });
/** Presses the last button of this name, which is the one in the newest row. The answers of a dialog are no buttons: press their text. */
export const tap = (phone: Page, name: string | RegExp) => button(phone, name).last().click();
export const back = (phone: Page) => phone.getByRole('link', { name: '返回' }).filter({ visible: true }).click();

/** The platform gets the next call to this address, but its answer is lost. */
export const loseReply = (phone: Page, address: string) =>
  phone.route(
    (url) => url.pathname.endsWith(address) && !url.search,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );

export { expect };
