import { notice } from '../services/notice';
import { EventType } from './constants';

declare global {
  /** State of the realtime link; empty until a first client was made. */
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
const LONGEST_SILENCE = 5000;

let startSession: () => Promise<unknown> = async () => {};
let hasNetwork = true;
let delay = FIRST_DELAY;
let nextTry: ReturnType<typeof setTimeout> | undefined;

/** The session start stands above this package, so it registers here. */
export function onSessionMissing(start: typeof startSession) {
  startSession = start;
}

let firstTry = Promise.resolve();
let settleFirstTry = () => {};

/** Nobody is offline yet while the client of a new session is being made. */
export function expectClient() {
  settleFirstTry();
  firstTry = new Promise((resolve) => (settleFirstTry = resolve));
}

/** The client is there, or could not be made at once. */
export const endFirstTry = () => settleFirstTry();

export const firstClient = () => firstTry;

function tryLater(milliseconds: number, reconnect: () => void) {
  clearTimeout(nextTry);
  nextTry = setTimeout(() => hasNetwork && checkConnection() && reconnect(), milliseconds);
}

/** Opens the link anew, whatever state it claims to be in. */
export function restartLink() {
  velkuIM.IM?.pause();
  velkuIM.IM?.resume();
}

/**
 * Without a session on the new link, the client gives up where the link stands, and tries again each second where it dropped.
 * While it is paused, only this tries again. The client may tell of a failure when a later try has succeeded.
 */
function onReconnectError() {
  if (!checkConnection()) return;
  velkuIM.IM?.pause();
  globalThis.IMCurrentStatus = IMCStatus.RECONNECT_ERROR;
  tryLater(delay, () => velkuIM.IM?.resume());
  delay = Math.min(delay * 2, LONGEST_DELAY);
}

/** The client waits twice as long after each failure, up to minutes: nobody wants to wait that long for a message. */
function onSchedule(_attempt: number, wait: number) {
  if (wait > LONGEST_DELAY) tryLater(LONGEST_DELAY, () => velkuIM.IM?.retry());
}

function onReconnect() {
  clearTimeout(nextTry);
  delay = FIRST_DELAY;
}

function addListenerIMCstatus() {
  globalThis.IMCurrentStatus = IMCStatus.SUCCESS;
  endFirstTry();
  const client = velkuIM.IMClient?.Client;
  if (!client) return;
  for (const key of ['DISCONNECT', 'ONLINE', 'SCHEDULE', 'RETRY', 'RECONNECT'] as const)
    client.on(EventType[key], () => void (globalThis.IMCurrentStatus = IMCStatus[key]));
  client.on(EventType.SCHEDULE, onSchedule);
  client.on(EventType.RECONNECT, onReconnect);
  client.on(EventType.RECONNECT_ERROR, onReconnectError);
}

/** True while the link is down. */
function checkConnection() {
  return globalThis.IMCurrentStatus !== IMCStatus.SUCCESS && globalThis.IMCurrentStatus !== IMCStatus.RECONNECT;
}

/** Says so and fails while the link is down: nothing is asked of the service then. */
export function requireConnection() {
  if (!checkConnection()) return;
  notice.fail(LINK_DOWN);
  throw new Error(LINK_DOWN);
}

/** What somebody taps right after the start waits for the client that is being made; later it is as above. */
export async function awaitConnection() {
  await firstClient();
  requireConnection();
}

/** A phone that slept may hold a link on which nobody answers any more. */
export async function testLink() {
  const client = velkuIM.IMClient?.Client;
  if (!client || checkConnection()) return;
  const silence = setTimeout(restartLink, LONGEST_SILENCE);
  await client.ping([client.id]).catch(() => {});
  clearTimeout(silence);
}

/** The phone may not know yet whether it has a network. */
function setNetStatus({ isConnected }: { isConnected: boolean | null }) {
  if (isConnected === null) return;
  hasNetwork = isConnected;
  if (!isConnected) return velkuIM.IM?.pause();
  if (!velkuIM.IMClient && userInfo) void startSession().catch(() => {});
  velkuIM.IM?.resume();
}

export default { addListenerIMCstatus, checkConnection, setNetStatus };
