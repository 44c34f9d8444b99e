import { randomUUID } from 'node:crypto';
import type { WebSocket } from 'ws';
import { perWorld } from '../world';
import { conversations } from './conversations';
import { encode, type Command } from './protocol';

const MISSED_KEPT = 5000;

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

  const sessionsOf = (userId: string) => online.get(userId) ?? new Set<Session>();
  const send = ({ userId, link }: Session, command: Command) => link.send(encode({ ...command, peerId: userId }));

  return {
    open(userId: string, link: WebSocket) {
      const session = { userId, link };
      online.set(userId, sessionsOf(userId).add(session));
      return session;
    },
    close(session: Session) {
      sessionsOf(session.userId).delete(session);
    },
    sessionsOf: (userId: string): ReadonlySet<Session> => sessionsOf(userId),
    /** Lets a phone go on after its link dropped, and tells who calls the storage side. */
    giveToken(userId: string) {
      const token = randomUUID();
      tokens.set(token, userId);
      return token;
    },
    ownerOf: (token: string) => tokens.get(token),
    send,
    tell(people: Iterable<string>, command: Command, except?: Session) {
      for (const userId of people) for (const session of sessionsOf(userId)) if (session !== except) send(session, command);
    },
    /** The same, kept for those who are away. */
    notify(people: Iterable<string>, command: Command, except?: Session) {
      const to = [...people];
      const notification = { ...command, serverTs: conversations(world).now(), notificationType: 1 };
      missed.push({ to, notification });
      if (missed.length > MISSED_KEPT) missed.shift();
      this.tell(to, notification, except);
    },
    notificationsOf: (userId: string, since: number) =>
      missed.filter(({ to, notification }) => notification.serverTs > since && to.includes(userId)).map((entry) => entry.notification),
  };
});
