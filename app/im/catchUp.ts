import type { Plugin } from 'leancloud-realtime/im';
import { keyValue } from '../native/keyValue';

const keyOf = (userId: string) => `messagesSeenAt-${userId}`;

let seenAt: string | null = null;

export async function prepareCatchUp(userId: string) {
  seenAt = await keyValue.get(keyOf(userId));
}

/**
 * The service's client asks for recalled and rewritten messages from its own start on. This lets it ask from the time when
 * the person's last session was opened: what was taken back while the app was closed goes from this phone too.
 */
export const catchUp: Plugin = {
  name: 'catch-up',
  onIMClientCreate(client: any) {
    const send = client._send.bind(client);
    client._send = async (command: any, ...options: unknown[]) => {
      const opensSession = Boolean(command.sessionMessage?.lastPatchTime);
      if (opensSession && seenAt) command.sessionMessage.set('lastPatchTime', seenAt);
      const reply = await send(command, ...options);
      if (opensSession && reply.serverTs) {
        seenAt = null;
        await keyValue.set(keyOf(client.id), String(reply.serverTs));
      }
      return reply;
    };
  },
};
