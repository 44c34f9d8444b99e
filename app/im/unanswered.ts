import type { Plugin } from 'leancloud-realtime/im';

/**
 * The service's client lets a question wait on although its answer was lost with the link; and who asks the same again on the
 * new link is given that old question to wait for. This lets all of them fail when the link drops.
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
