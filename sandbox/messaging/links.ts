import { randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';
import { perWorld } from '../world';
import { conversations } from './conversations';
import { type Command, encode } from './protocol';

const MISSED_KEPT = 5000;

const MINUTE = 60_000;
/** How many commands of each kind are answered to one person in a minute. */
const RATES: Record<string, number> = { direct: 60, logs: 120 };
const OTHER_RATE = 30;

type People = ReadonlySet<string> | string[];

const includes = (people: People, userId: string) => (Array.isArray(people) ? people.includes(userId) : people.has(userId));

/** Somebody who is connected on one device. Several people can share a link. */
export interface Session {
  userId: string;
  link: WebSocket;
}

interface Notification extends Command {
  serverTs: number;
}

/** Keeps who is connected on which link. */
export const links = perWorld((world) => {
  const online = new Map<string, Set<Session>>();
  const tokens = new Map<string, string>();
  const missed: { to: string[]; notification: Notification }[] = [];

  const cutUntil = new Map<string, number>();
  const silentUntil = new Map<string, number>();
  const silent = new WeakSet<WebSocket>();
  const commandTimes = new Map<string, number[]>();

  const sessionsOf = (userId: string): ReadonlySet<Session> => online.get(userId) ?? new Set();
  const send = ({ userId, link }: Session, command: Command) => {
    if (!silent.has(link)) link.send(encode({ ...command, peerId: userId }));
  };

  return {
    open(userId: string, link: WebSocket) {
      const session = { userId, link };
      online.set(userId, new Set(sessionsOf(userId)).add(session));
      return session;
    },
    close(session: Session) {
      const left = [...sessionsOf(session.userId)].filter((other) => other !== session);
      if (left.length) online.set(session.userId, new Set(left));
      else online.delete(session.userId);
    },
    sessionsOf,
    /** Drops somebody's links as a bad network does, and refuses new ones for a while. */
    cut(userId: string, milliseconds: number) {
      cutUntil.set(userId, Date.now() + milliseconds);
      for (const { link } of sessionsOf(userId)) link.terminate();
    },
    /** Counts somebody's commands of each kind. Too many in a minute are ignored. */
    hears(userId: string, kind: string) {
      const now = Date.now();
      const key = `${kind} ${userId}`;
      const recent = (commandTimes.get(key) ?? []).filter((time) => time > now - MINUTE);
      commandTimes.set(key, [...recent, now]);
      return recent.length < (RATES[kind] ?? OTHER_RATE);
    },
    /** For tests that stand for much time: since the last command a minute has passed. */
    passMinute: () => commandTimes.clear(),
    isCut: (userId: string) => (cutUntil.get(userId) ?? 0) > Date.now(),
    /** Loses everything on somebody's links without closing them, as in a tunnel, and on those that they open in the given time. */
    fallSilent(userId: string, milliseconds: number) {
      silentUntil.set(userId, Date.now() + milliseconds);
      for (const { link } of sessionsOf(userId)) silent.add(link);
    },
    isSilent(link: WebSocket, userId?: string) {
      if (userId && (silentUntil.get(userId) ?? 0) > Date.now()) silent.add(link);
      return silent.has(link);
    },
    /** With this token a phone continues its session after its link has dropped. The storage side recognises the user by it. */
    giveToken(userId: string) {
      const token = randomUUID();
      tokens.set(token, userId);
      return token;
    },
    ownerOf: (token: string) => tokens.get(token),
    send,
    tell(people: People, command: Command, except?: Session) {
      for (const [userId, sessions] of online)
        if (includes(people, userId)) for (const session of sessions) if (session !== except) send(session, command);
    },
    /** Like `tell`, but people who are offline get the command when they return. */
    notify(people: People, command: Command, except?: Session) {
      const notification = { ...command, serverTs: conversations(world).now(), notificationType: 1 };
      missed.push({ to: [...people], notification });
      if (missed.length > MISSED_KEPT) missed.shift();
      this.tell(people, notification, except);
    },
    notificationsOf: (userId: string, since: number) =>
      missed.filter(({ to, notification }) => notification.serverTs > since && to.includes(userId)).map((entry) => entry.notification),
  };
});
