import type { Page } from '@playwright/test';
import type { Sandbox } from '../../sandbox';
import { messenger } from '../../sandbox/messaging/messenger';
import { encode } from '../../sandbox/messaging/protocol';
import { userIdOf } from '../../sandbox/school/people';
import { median, newPhone } from './phone';
import { weakLine } from './weakLine';

const SLOWER = 6;
const ROUNDS = 5;
/** Without these headers the browser gives the app no database. */
const ISOLATED = { 'Cross-Origin-Embedder-Policy': 'credentialless', 'Cross-Origin-Opener-Policy': 'same-origin' };

const [ME, OTHER] = [1, 2].map(userIdOf);

/** A phone has the app already, so its scripts don't come over the line. */
const keepScripts = (phone: Page, folder: string) =>
  phone
    .context()
    .route(/\/(_expo|assets)\//, (route) =>
      route.fulfill({ headers: ISOLATED, path: folder + decodeURIComponent(new URL(route.request().url()).pathname) }),
    );

/** Measures how long a new link to the service takes up to its first answer, and a further answer, both without the app. */
const timeLink = (phone: Page) =>
  phone.evaluate(
    async (question) => {
      const begin = performance.now();
      const link = new WebSocket(`${location.origin.replace('http', 'ws')}/messaging/rtm`, 'lc.protobuf2.3');
      const ask = () => new Promise((answered) => ((link.onmessage = answered), link.send(new Uint8Array(question))));
      await new Promise((open) => (link.onopen = open));
      await ask();
      const opened = performance.now();
      await ask();
      link.close();
      return { first: opened - begin, further: performance.now() - opened };
    },
    [...new Uint8Array(encode({ cmd: 'echo', i: 1 }))],
  );

/** Measures how long a colleague's line takes to a cheap phone on a weak line: after a start, after a dropped link and live. */
export async function onWeakLine({ url, world }: Sandbox, folder: string, logIn: (phone: Page, url: string) => Promise<void>) {
  const line = await weakLine(Number(new URL(url).port));
  const origin = `http://localhost:${line.port}`;
  const phone = await newPhone();
  await keepScripts(phone, folder);
  await logIn(phone, origin);
  const { chat, say, cut } = messenger(world);
  const colleague = chat(ME, OTHER);
  const openList = async () => {
    await phone.goto(origin);
    await phone.getByRole('tab', { name: '消息' }).click();
  };
  const seenAt = (text: string) => phone.evaluate((wanted) => globalThis.painted(wanted), text);
  const sayNow = (text: string) => {
    say(colleague, OTHER, text);
    return performance.timeOrigin + performance.now();
  };
  await openList();
  await phone.waitForTimeout(8000);

  line.isWeak = true;
  const processor = await phone.context().newCDPSession(phone);
  await processor.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  const times = { start: [] as number[], dropped: [] as number[], live: [] as number[] };
  for (let round = 0; round < ROUNDS; round++) {
    await phone.goto('about:blank');
    await phone.waitForTimeout(1000);
    sayNow(`早${round}`);
    await openList();
    const seen = await seenAt(`早${round}`);
    times.start.push(seen - (await phone.evaluate(() => performance.timeOrigin + globalThis.started)));
    await phone.waitForTimeout(8000);

    cut(ME);
    const droppedAt = sayNow(`断${round}`);
    times.dropped.push((await seenAt(`断${round}`)) - droppedAt);
    await phone.waitForTimeout(5000);

    const saidAt = sayNow(`新${round}`);
    times.live.push((await seenAt(`新${round}`)) - saidAt);
  }
  const { first, further } = await timeLink(phone);
  await phone.context().close();
  const [start, dropped, live] = [times.start, times.dropped, times.live].map(median);
  return { start, dropped, live, link: first, message: further / 2 };
}
