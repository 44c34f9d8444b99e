import { spawnSync } from 'node:child_process';
import { readdirSync, writeFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { WebSocketServer } from 'ws';
import { startSandbox } from '../../sandbox';
import { links } from '../../sandbox/messaging/links';
import { sessions } from '../../sandbox/sessions';
import { environment, root } from '../install.mjs';
import { onWeakLine } from './onWeakLine';
import { newPhone, time, timeStart } from './phone';
import { enlarge } from './school';
import { askDirectly, type Asked, fill } from './store';

/** A release build, because test builds also draw the testers' tool. */
const BUILD = `${root}dist/bench`;
const SCRIPTS = '/_expo/static/js/web/';
const WORKER = SCRIPTS + readdirSync(BUILD + SCRIPTS).find((name) => name.startsWith('worker'));
const FRAME = 1000 / 60;
const MESSAGES = 100_000;
const ROUNDS = 15;

const median = (times: number[]) => times.sort((one, other) => one - other)[times.length >> 1];

/**
 * Measures several things in turn, so that changes in the machine's load affect all of them, and returns the medians. The first round is a
 * warm-up.
 */
async function medians(...measures: ((round: number) => Promise<number>)[]) {
  const times: number[][] = measures.map(() => []);
  for (let round = 0; round <= ROUNDS; round++)
    for (const [index, measure] of measures.entries()) {
      const taken = await measure(round);
      if (round) times[index].push(taken);
    }
  return times.map(median);
}

/** Builds two pages to compare with: one with the framework and a list, and an empty one. */
function buildBarePages() {
  const options = ['--platform', 'web', '--dev', 'false', '--minify', 'true'];
  const places = ['--entry-file', 'scripts/bench/barePage.tsx', '--bundle-output', `${BUILD}/bare.js`];
  spawnSync('node_modules/.bin/expo', ['export:embed', ...options, ...places], { cwd: root, env: environment });
  writeFileSync(`${BUILD}/bare.html`, '<!doctype html><body><div id="root"></div><script src="/bare.js"></script></body>');
  writeFileSync(`${BUILD}/empty.html`, '<!doctype html><body></body>');
}

const row = (phone: Page, name: string) => phone.getByRole('button', { name }).first();
const back = (phone: Page) => phone.getByRole('link', { name: '返回' }).filter({ visible: true }).click();

async function openList(phone: Page, url: string) {
  await phone.goto(url);
  await phone.getByRole('tab', { name: '消息' }).click();
  await row(phone, '长群').waitFor();
  await phone.waitForTimeout(3000);
}

async function openChat(phone: Page, name: string, line = '，第1条') {
  const taken = await time(line, () => row(phone, name).click(), phone);
  await phone.waitForTimeout(300);
  return taken;
}

async function openAndLeave(phone: Page, name: string) {
  const taken = await openChat(phone, name);
  await back(phone);
  await phone.waitForTimeout(300);
  return taken;
}

async function say(text: string, from: Page, to: Page) {
  await from.getByLabel('消息', { exact: true }).fill(text);
  const taken = await time(text, () => from.getByRole('button', { name: '发送', exact: true }).click(), from, to);
  await from.waitForTimeout(300);
  return taken;
}

/** Scrolls, and returns the page's longest task meanwhile. */
async function scroll(phone: Page, distance: number) {
  await phone.mouse.move(200, 400);
  await phone.evaluate(() => (globalThis.longestTask = 0));
  for (let step = 0; step < 60; step++) {
    await phone.mouse.wheel(0, distance);
    await phone.waitForTimeout(30);
  }
  return phone.evaluate(() => globalThis.longestTask);
}

/** Measures how long a text takes from one empty page to another through a socket. */
async function timeEcho(phones: Page[], url: string) {
  const server = new WebSocketServer({ port: 0 });
  server.on('connection', (socket) => socket.on('message', (text) => server.clients.forEach((other) => other.send(`${text}`))));
  const { port } = server.address() as { port: number };
  for (const phone of phones) {
    await phone.goto(`${url}/empty.html`);
    await phone.evaluate((port) => {
      const socket = new WebSocket(`ws://localhost:${port}`);
      const button = document.body.appendChild(document.createElement('button'));
      let sent = 0;
      button.textContent = 'Send';
      button.onclick = () => socket.send(`Echo ${++sent}.`);
      socket.onmessage = ({ data }) => document.body.append(data);
      return new Promise<void>((resolve) => (socket.onopen = () => resolve()));
    }, port);
  }
  const [echo] = await medians((round) => time(`Echo ${round + 1}.`, () => phones[0].getByRole('button').click(), phones[0], phones[1]));
  server.close();
  return echo;
}

/** Measures a keystroke in the history search, and the same database queries without the app. */
async function timeSearch(phone: Page, url: string, messages: number) {
  await openList(phone, url);
  await phone.getByRole('search').click();
  // The screen below shows results too, so the field is searched for by what is visible.
  await phone.getByPlaceholder('请输入您要搜索的内容').fill('第');
  await phone.getByRole('button', { name: '更多聊天记录' }).click();
  const field = phone.getByRole('textbox').filter({ visible: true });
  let asked: Asked = [];
  async function searchOther() {
    await field.fill('第');
    await phone.waitForTimeout(500 + messages / 1000);
    await phone.evaluate(() => (globalThis.asked = []));
  }
  return medians(
    async () => {
      await searchOther();
      const taken = await time(`${messages / 50}`, () => field.fill('会议'), phone);
      asked = await phone.evaluate(() => globalThis.asked);
      return taken;
    },
    async () => {
      await searchOther();
      const [taken] = await Promise.all([askDirectly(phone, asked), field.fill('会议')]);
      return taken;
    },
  );
}

/** Measures everything with this many messages on the phone. */
async function measure([me, other]: Page[], url: string, messages: number) {
  const [start, bareStart] = await medians(
    () => timeStart(me, url),
    () => timeStart(me, `${url}/bare.html`),
  );
  const [search, sql] = await timeSearch(me, url, messages);
  await openList(me, url);
  const list = median([await scroll(me, 300), await scroll(me, -300), await scroll(me, 600)]);
  await scroll(me, -10_000);
  const [long, short] = await medians(
    () => openAndLeave(me, '长群'),
    () => openAndLeave(me, '短群'),
  );
  await openChat(me, '长群');
  const chat = median([await scroll(me, -300), await scroll(me, -300), await scroll(me, -300)]);
  await back(me);

  await openList(other, url);
  await Promise.all([openChat(me, '长群'), openChat(other, '长群', '长群')]);
  const [own, theirs] = await medians(
    (round) => say(`我说${messages + round}。`, me, me),
    (round) => say(`你说${messages + round}。`, other, me),
  );
  return { start, bareStart, search, sql, list, long, short, chat, own, theirs };
}

async function main() {
  buildBarePages();
  const sandbox = await startSandbox({ app: { folder: BUILD } });
  const { url, world } = sandbox;
  enlarge(sandbox);
  // The messaging service answers only so many questions in a minute, and people don't start the app so often.
  setInterval(links(world).passMinute, 1000);
  async function logIn(phone: Page, origin = url, index = 0) {
    await phone.goto(`${origin}/empty.html`);
    const { token } = sessions(world).start(world.school.people[index].userId);
    // Without a build type, a login counts as one from before the installation.
    const stored = { buildType: JSON.stringify('release'), loginInfo: JSON.stringify({ token }) };
    await phone.evaluate((entries) => void Object.assign(localStorage, entries), stored);
  }
  const weak = await onWeakLine(sandbox, BUILD, logIn);
  const phones = [await newPhone(), await newPhone()];
  for (const [index, phone] of phones.entries()) await logIn(phone, url, index);
  const [me] = phones;
  await openList(me, url);
  const opening = await me.evaluate(() => globalThis.asked);

  async function measureWith(messages: number) {
    await me.goto(`${url}/empty.html`);
    await me.waitForTimeout(1000);
    await fill(me, WORKER, opening, messages);
    await me.waitForTimeout(1000);
    return measure(phones, url, messages);
  }

  const one = await measureWith(MESSAGES);
  const ten = process.argv.includes('--quick') ? one : await measureWith(10 * MESSAGES);
  const echo = await timeEcho(phones, url);

  let isSlow = false;
  const line = (name: string, taken: number, floor: number, most: number) => {
    isSlow ||= taken > most;
    const columns = [taken, floor, most].map((value) => value.toFixed(0).padStart(9)).join('');
    console.log(`${taken > most ? '✗' : '✓'} ${name.padEnd(52)}${columns}`);
  };
  console.log(`\n  ${'Milliseconds'.padEnd(52)}${['app', 'floor', 'at most'].map((title) => title.padStart(9)).join('')}`);
  line('Signed-in start until the first screen can be used', one.start, one.bareStart, 2 * one.bareStart);
  line('A sent message in the own chat', one.own, FRAME, 100);
  line("A message on the other person's screen", one.theirs, echo, Math.max(2 * echo, echo + 50));
  line('A keystroke in the history search', one.search, one.sql, 1.5 * one.sql);
  line('Opening a chat with 10,000 messages', one.long, one.short, 1.3 * one.short);
  line('Longest task while the list scrolls', one.list, 0, 50);
  line('Longest task while the chat scrolls', one.chat, 0, 50);
  console.log('  On a weak line (400 ms, 1.5 Mbit/s) with a processor six times slower');
  line("A colleague's message after a start", weak.start, weak.link, 2000);
  line("A colleague's message after a dropped link", weak.dropped, weak.link, 2000);
  line("A colleague's message", weak.live, weak.message, 1000);
  console.log('  With ten times the messages');
  line('Start', ten.start, one.start, 1.3 * one.start);
  line('A sent message', ten.own, one.own, 1.3 * one.own);
  line('A received message', ten.theirs, one.theirs, 1.3 * one.theirs);
  line('Opening the long chat', ten.long, one.long, 1.3 * one.long);
  line('A keystroke in the history search', ten.search, ten.sql, 1.5 * ten.sql);
  line('Longest task while the list scrolls', ten.list, one.list, 50);
  line('Longest task while the chat scrolls', ten.chat, one.chat, 50);
  for (const phone of phones) await phone.context().close();
  process.exit(isSlow ? 1 : 0);
}

void main();
