import type { Plugin } from 'leancloud-realtime/im';
import { AppState } from 'react-native';
import { restartLink } from './IMConnectionMonitor';

/** A link that owes an answer is asked for a sign of life after this many milliseconds, and one that nobody uses now and then. */
const WAIT = 2000;
const IDLE = 20_000;
/** How long it may then be silent. On a slow line a long answer takes a while, so each new link gets more time until one has had a rest. */
const PATIENCE = 3000;
const LONGEST_PATIENCE = 20_000;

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

  /** The service leaves some questions open when it gets too many. Only a link that doesn't answer this one either is dead. */
  function probe() {
    if (!isAsked()) patience = PATIENCE;
    if (!isAsked() && AppState.currentState !== 'active') return;
    connection.ping();
    clearTimeout(timer);
    timer = setTimeout(giveUp, patience);
  }

  function listen() {
    clearTimeout(timer);
    timer = setTimeout(probe, isAsked() ? WAIT : IDLE);
  }

  connection.send = (...command: unknown[]) => {
    const wasAsked = isAsked();
    const answer = send.apply(connection, command);
    if (!wasAsked && isAsked()) listen();
    return answer;
  };
  connection.handleMessage = (message: unknown) => {
    handleMessage.call(connection, message);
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
