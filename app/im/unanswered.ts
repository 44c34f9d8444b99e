import type { Plugin } from 'leancloud-realtime/im';

/**
 * Makes all open requests fail when the link drops. By itself the SDK keeps waiting for their lost answers, and even answers a repeated
 * request with the old one.
 */
export const unanswered: Plugin = {
  name: 'unanswered',
  onIMClientCreate({ _connection: connection }: any) {
    connection.on('disconnect', () => {
      for (const [id, { reject, timeout }] of Object.entries<any>(connection._commands)) {
        clearTimeout(timeout);
        delete connection._commands[id];
        reject(new Error('Connection lost'));
      }
    });
  },
};
