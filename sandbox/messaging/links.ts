import { randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';
import { perWorld } from '../world';
import { conversations } from './conversations';
import { type Command, encode } from './protocol';

const MISSED_KEPT = 5000;

type People = ReadonlySet<string> | string[];

const includes = (people: People, userId: string) => (Array.isArray(people) ? people.includes(userId) : people.has(userId));

/** A person's presence on one device; one link can carry several. */
export interface Session {
  userId: string;
  link: WebSocket;
}

interface Notification extends Command {
  serverTs: number;
}

/** Who is there, and on which link. */
export const links = perWorld((world) => {
  const online = new Map<string, Set<Session>>();
  const tokens = new Map<string, string>();
  const missed: { to: string[]; notification: Notification }[] = [];

  const cutUntil = new Map<string, number>();

  const sessionsOf = (userId: string): ReadonlySet<Session> => online.get(userId) ?? new Set();
  const send = ({ userId, link }: Session, command: Command) => link.send(encode({ ...command, peerId: userId }));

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
    /** Drops a person's links as a bad network does, and lets none come back for a while. */
    cut(userId: string, milliseconds: number) {
      cutUntil.set(userId, Date.now() + milliseconds);
      for (const { link } of sessionsOf(userId)) link.terminate();
    },
    isCut: (userId: string) => (cutUntil.get(userId) ?? 0) > Date.now(),
    /** Lets a phone go on after its link dropped, and tells who calls the storage side. */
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
    /** The same, but people who are offline get it when they return. */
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
