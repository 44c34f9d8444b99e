import type { Plugin } from 'leancloud-realtime/im';
import { AppState } from 'react-native';
import { restartLink } from './IMConnectionMonitor';

/** How long a link that owes an answer may be silent, in milliseconds. On a slow line a long answer takes a while: then it gets more time. */
const PATIENCE = 5000;
const LONGEST_PATIENCE = 20_000;
/** A link that nobody uses is asked for a sign of life this often. */
const IDLE = 20_000;

/** Makes all open requests fail. By itself the SDK keeps waiting for their lost answers, and even answers a repeated request with the old one. */
function failOpen(connection: any) {
  for (const [id, { reject, timeout }] of Object.entries<any>(connection._commands)) {
    clearTimeout(timeout);
    delete connection._commands[id];
    reject(new Error('Connection lost'));
  }
}

/** Opens a new link when the old one has fallen silent without closing, as in a tunnel. By itself the SDK notices that after six minutes. */
function noticeSilence(connection: any) {
  const { send, handleMessage } = connection;
  let patience = PATIENCE;
  let timer: ReturnType<typeof setTimeout>;

  const isAsked = () => Object.keys(connection._commands).length > 0;

  function giveUp() {
    patience = Math.min(2 * patience, LONGEST_PATIENCE);
    restartLink();
  }

  function listen() {
    clearTimeout(timer);
    timer = isAsked() ? setTimeout(giveUp, patience) : setTimeout(() => AppState.currentState === 'active' && connection.ping(), IDLE);
  }

  connection.send = (...command: unknown[]) => {
    const wasAsked = isAsked();
    const answer = send.apply(connection, command);
    if (!wasAsked && isAsked()) listen();
    return answer;
  };
  connection.handleMessage = (message: unknown) => {
    handleMessage.call(connection, message);
    patience = PATIENCE;
    listen();
  };
  connection.on('disconnect', () => clearTimeout(timer));
}

export const unanswered: Plugin = {
  name: 'unanswered',
  onIMClientCreate({ _connection: connection }: any) {
    noticeSilence(connection);
    connection.on('disconnect', () => failOpen(connection));
  },
};
