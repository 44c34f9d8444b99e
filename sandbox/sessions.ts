import { randomUUID } from 'node:crypto';
import { perWorld } from './world';

export interface Session {
  token: string;
  userId: string;
  deviceId: string;
}

/** Login tokens that are still good. */
export const sessions = perWorld(() => {
  const open = new Map<string, Session>();
  return {
    open,
    start(userId: string, deviceId = '') {
      const session = { token: randomUUID(), userId, deviceId };
      open.set(session.token, session);
      return session;
    },
    find: (token: string) => open.get(token),
    end: (token: string) => void open.delete(token),
    endAllOf(userId: string) {
      for (const [token, session] of open) if (session.userId === userId) open.delete(token);
    },
  };
});
