import { notice } from '../services/notices/notice';
import { duringLogin } from '../services/session/login';
import { EventType } from './constants';

declare global {
  /** The state of the link to the messaging service. Undefined until the first client exists. */
  var IMCurrentStatus: IMCStatus | undefined;
}

export enum IMCStatus {
  SUCCESS = '连接成功',
  DISCONNECT = '实时通信服务连接已断开',
  OFFLINE = '离线（网络连接已断开）',
  ONLINE = '已恢复在线',
  SCHEDULE = '实时通信服务已断开,正在等待重连...',
  RETRY = '实时通信服务正在重连...,请稍后重试',
  RECONNECT = '实时通信服务连接恢复',
  RECONNECT_ERROR = '实时通信服务重连失败，请检查网络连接',
}

const LINK_DOWN = '网络开小差了，请稍后再试';

export const FIRST_DELAY = 1000;
export const LONGEST_DELAY = 15_000;
const LONGEST_SILENCE = 3000;
/** How long a call waits for a link that is expected back, in milliseconds. */
const LINK_PATIENCE = 8000;
/** How long after a return to the app a lost link is opened again without delay, in milliseconds. */
const HURRY_TIME = 10_000;

/** When many phones lose their links at the same moment, they come back within this time, in milliseconds. */
const SPREAD = 300;

let startSession: () => Promise<unknown> = async () => {};
let hasNetwork = true;
let delay = FIRST_DELAY;
let nextTry: ReturnType<typeof setTimeout> | undefined;

/** The session start lies in a higher layer, so it registers itself here. */
export function onSessionMissing(start: typeof startSession) {
  startSession = start;
}

let firstTry = Promise.resolve();
let settleFirstTry = () => {};

/** Called when a session starts: until its client exists, calls wait instead of failing. */
export function expectClient() {
  settleFirstTry();
  firstTry = new Promise((resolve) => (settleFirstTry = resolve));
}

/** Called when the client exists or its first attempt has failed: waiting calls go on. */
export const endFirstTry = () => settleFirstTry();

function tryLater(milliseconds: number, reconnect: () => void) {
  clearTimeout(nextTry);
  nextTry = setTimeout(() => hasNetwork && checkConnection() && reconnect(), milliseconds);
}

const waiting = new Set<() => void>();

/** Waits until the link is back, or cannot come back, or for so many milliseconds. */
export const linkBack = (patience: number) =>
  new Promise<void>((resolve) => {
    waiting.add(resolve);
    setTimeout(resolve, patience);
  });

function endWaiting() {
  for (const resolve of waiting) resolve();
  waiting.clear();
}

let openedAt = -Infinity;

/**
 * Opens a lost link at once, instead of after the delay of the SDK or of this file. But links never follow each other without a pause: what
 * has ended the last one may end the next.
 */
function hurry() {
  const early = openedAt + delay - Date.now();
  if (early > 0) return tryLater(early, hurry);
  openedAt = Date.now();
  try {
    velkuIM.IM?.resume();
    velkuIM.IM?.retry();
  } catch {
    // An attempt is running already.
  }
}

/** Waits for a link that is expected back: right after the start, and after the app was in the background. Fails if the login ends meanwhile. */
export const linkSettled = (patience = LINK_PATIENCE) => duringLogin(settle(patience));

async function settle(patience: number) {
  await firstTry;
  if (!checkConnection() || !hasNetwork || !userInfo) return;
  hurry();
  await linkBack(patience);
}

/** Closes the link and opens a new one, whatever state the client believes it to be in. Without a client the start goes on by itself. */
export function restartLink() {
  velkuIM.IM?.pause();
  if (velkuIM.IMClient) hurry();
}

/**
 * When a new link opens but its session is refused, the client either gives up or retries every second. It is paused here instead and
 * resumed after a growing delay. The event can also come late, when a later attempt has already succeeded.
 */
function onReconnectError() {
  if (!checkConnection()) return;
  velkuIM.IM?.pause();
  globalThis.IMCurrentStatus = IMCStatus.RECONNECT_ERROR;
  tryLater(delay, () => velkuIM.IM?.resume());
  delay = Math.min(delay * 2, LONGEST_DELAY);
}

/** The client doubles its delay after each failure, up to minutes. That is too long for a message, so it retries earlier here. */
function onSchedule(attempt: number, wait: number) {
  if (Date.now() - returnedAt < HURRY_TIME) tryLater(0, hurry);
  else if (!attempt) tryLater(Math.random() * SPREAD, hurry);
  else if (wait > LONGEST_DELAY) tryLater(LONGEST_DELAY, () => velkuIM.IM?.retry());
}

function onReconnect() {
  clearTimeout(nextTry);
  delay = FIRST_DELAY;
  endWaiting();
}

function addListenerIMCstatus() {
  globalThis.IMCurrentStatus = IMCStatus.SUCCESS;
  endFirstTry();
  endWaiting();
  const client = velkuIM.IMClient?.Client;
  if (!client) return;
  for (const key of ['DISCONNECT', 'ONLINE', 'SCHEDULE', 'RETRY', 'RECONNECT'] as const)
    client.on(EventType[key], () => void (globalThis.IMCurrentStatus = IMCStatus[key]));
  client.on(EventType.SCHEDULE, onSchedule);
  client.on(EventType.RECONNECT, onReconnect);
  client.on(EventType.RECONNECT_ERROR, onReconnectError);
  client.on(EventType.CLOSE, endWaiting);
}

/** True while the link is down. */
function checkConnection() {
  return globalThis.IMCurrentStatus !== IMCStatus.SUCCESS && globalThis.IMCurrentStatus !== IMCStatus.RECONNECT;
}

/** Throws while the link is down, after telling the user. */
export function requireConnection() {
  if (!checkConnection()) return;
  // A call can outlast the session that it belongs to.
  if (userInfo) notice.fail(LINK_DOWN);
  throw new Error(LINK_DOWN);
}

/** Waits some seconds for a lost link, then throws if it is still down. */
export async function awaitConnection() {
  await linkSettled();
  requireConnection();
}

/**
 * Asks the service something. If the link dies over it, it is asked again on the next one: a phone that slept or was in a tunnel may notice
 * only now that its link is dead. If that fails, too, the user is told.
 */
export async function ask<Answer>(question: () => Promise<Answer>, isLast = false): Promise<Answer> {
  await awaitConnection();
  try {
    return await question();
  } catch (error) {
    if (!checkConnection()) throw error;
    if (!isLast) return ask(question, true);
    requireConnection();
    throw error;
  }
}

/** Messages wait for a lost link, so they are refused only if the phone has no network at all. */
export function requireNetwork() {
  if (!hasNetwork) requireConnection();
}

let returnedAt = -Infinity;

/** Brings the link back when the user returns to the app. While the phone slept it may also have died unnoticed. */
export async function testLink() {
  const client = velkuIM.IMClient?.Client;
  if (!client) return;
  returnedAt = Date.now();
  if (checkConnection()) return hasNetwork ? hurry() : undefined;
  const silence = setTimeout(restartLink, LONGEST_SILENCE);
  await client.ping([client.id]).catch(() => {});
  clearTimeout(silence);
}

/** Pauses the link without a network and resumes it with one. At first the phone may not know whether it has any. */
function setNetStatus({ isConnected }: { isConnected: boolean | null }) {
  if (isConnected === null) return;
  hasNetwork = isConnected;
  if (!isConnected) {
    endWaiting();
    return velkuIM.IM?.pause();
  }
  if (!velkuIM.IMClient && userInfo) void startSession().catch(() => {});
  velkuIM.IM?.resume();
}

export default { addListenerIMCstatus, checkConnection, setNetStatus };
