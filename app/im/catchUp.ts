import type { Plugin } from 'leancloud-realtime/im';
import { keyValue } from '../native/keyValue';

const keyOf = (userId: string) => `messagesSeenAt-${userId}`;

let seenAt: string | null = null;

export async function prepareCatchUp(userId: string) {
  seenAt = await keyValue.get(keyOf(userId));
}

/**
 * Normally the SDK asks only for messages that were recalled or changed since the app started. This plugin makes it ask from the user's
 * last session on, so that messages recalled while the app was closed also disappear from this phone.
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
