import type { Plugin } from 'leancloud-realtime/im';
import { keyValue } from '../native/keyValue';

/**
 * Normally the SDK asks only for messages that were recalled or changed since the app started. This plugin makes it ask from the user's
 * last session on, so that messages recalled while the app was closed also disappear from this phone.
 */
export const catchUp: Plugin = {
  name: 'catch-up',
  onIMClientCreate(client: any) {
    const key = `messagesSeenAt-${client.id}`;
    const send = client._send.bind(client);
    let isFirst = true;
    client._send = async (command: any, ...options: unknown[]) => {
      const opensSession = Boolean(command.sessionMessage?.lastPatchTime);
      const seenAt = opensSession && isFirst && (await keyValue.get(key));
      if (seenAt) command.sessionMessage.set('lastPatchTime', seenAt);
      const reply = await send(command, ...options);
      if (opensSession && reply.serverTs) {
        isFirst = false;
        await keyValue.set(key, String(reply.serverTs));
      }
      return reply;
    };
  },
};
