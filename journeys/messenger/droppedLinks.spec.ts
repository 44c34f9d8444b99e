import type { Page } from '@playwright/test';
import { links } from '../../sandbox/messaging/links';
import { messenger } from '../../sandbox/messaging/messenger';
import { expect, test } from '../support';

const MESSAGES = 300;

// A trace of so many steps would take longer than the steps themselves. `npm test` makes none, and begins late with a journey of other settings.
if (!process.env.CI) test.use({ trace: 'off' });
// A retry could hide a lost message.
test.describe.configure({ retries: 0 });

/** Retries, because a chat cannot be opened while the link is down. */
async function openChat(phone: Page, name: string) {
  await phone.getByRole('tab', { name: '消息' }).click();
  const title = phone.getByRole('heading', { name });
  await expect(async () => {
    if (!(await title.isVisible())) await phone.getByRole('button', { name }).first().click({ timeout: 1000 });
    await expect(title).toBeVisible({ timeout: 3000 });
  }).toPass();
}

/** Sends again if the text is still in the field: the app refuses to send while it knows that the link is down. */
async function say(phone: Page, text: string) {
  const field = phone.getByLabel('消息', { exact: true });
  await field.fill(text);
  await expect(async () => {
    if (await field.inputValue()) await phone.getByRole('button', { name: '发送', exact: true }).click({ timeout: 1000 });
    expect(await field.inputValue()).toBe('');
  }).toPass({ intervals: [200] });
}

/** Scrolls through the whole chat and collects its numbered messages, the newest first. */
const readChat = (phone: Page) =>
  phone.getByTestId('messages').evaluate(async (list) => {
    const seen: string[] = [];
    const drawn = () => new Promise((resolve) => setTimeout(resolve, 100));
    const inSight = () => {
      const { top, bottom } = list.getBoundingClientRect();
      return [...list.querySelectorAll('div')]
        .filter((node) => !node.childElementCount && /^第\d+句$/.test(node.textContent!))
        .map((node) => ({ text: node.textContent!, y: node.getBoundingClientRect().top }))
        .filter(({ y }) => y > top && y < bottom)
        .sort((one, other) => other.y - one.y)
        .map(({ text }) => text);
    };
    list.scrollTop = 0;
    await drawn();
    for (let last = -1; list.scrollTop !== last;) {
      last = list.scrollTop;
      let shown = inSight();
      // Waits for the next messages to be drawn.
      for (let tries = 0; seen.length && !shown.includes(seen.at(-1)!) && tries < 20; tries++) {
        await drawn();
        shown = inSight();
      }
      seen.push(...shown.slice(shown.indexOf(seen.at(-1)!) + 1));
      list.scrollTop += 300;
      await drawn();
    }
    return seen;
  });

test('two people talk while their links drop and one app starts anew: both have everything once, in one order', async ({
  signIn,
  sandbox,
}) => {
  test.setTimeout(240_000);
  const [one, two] = sandbox.world.school.people;
  const [wang, li] = [await signIn(1), await signIn(2)];
  await openChat(wang, '李明');
  await openChat(li, '王静');

  const people = messenger(sandbox.world);
  let seed = test.info().repeatEachIndex + 1;
  const random = (below: number) => (seed = (seed * 48271) % 2147483647) % below;
  const cutting = setInterval(() => {
    people.cut([one, two][random(2)].userId, random(1000));
    // So many lines take people a quarter of an hour. The service answers no more of them in a minute.
    links(sandbox.world).passMinute();
  }, 3000);
  const talk = async (phone: Page, first: number, restarts: number[] = []) => {
    for (let number = first; number <= MESSAGES; number += 2) {
      if (restarts.includes(number)) {
        await phone.reload();
        await openChat(phone, '李明');
      }
      await say(phone, `第${number}句`);
    }
  };
  await Promise.all([talk(wang, 1, [71, 151, 231]), talk(li, 2)]);
  clearInterval(cutting);

  const numbered = () =>
    people
      .chat(one.userId, two.userId)
      .messages.map(({ data }) => JSON.parse(data)._lctext as string)
      .filter((text) => /^第\d+句$/.test(text));
  await expect.poll(() => numbered().length, { timeout: 30_000 }).toBe(MESSAGES);
  expect(new Set(numbered()).size).toBe(MESSAGES);
  for (const phone of [wang, li]) await expect.poll(() => readChat(phone), { timeout: 60_000 }).toEqual(numbered().reverse());
});
