import io from 'socket.io-client';
import { notice } from '../notices/notice';
import { withoutNull } from './withoutNull';

interface ConnectionOptions extends SocketIOClient.ConnectOpts {
  /** The path names the channel. */
  url: string;
  /** Includes the login token, because browsers can't set headers here. */
  query: Record<string, string>;
  /** The screen can be used while it connects, and shows no toast. */
  isQuiet?: boolean;
}

const textOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** A live channel to the platform. It keeps reconnecting by itself, after one to five seconds. */
export class Socket {
  socket: SocketIOClient.Socket | undefined;
  private endConnecting = () => {};

  /** Resolves or rejects with the first attempt. After a failure the socket keeps trying. */
  init({ url, isQuiet, ...options }: ConnectionOptions) {
    if (!url) return;
    this.remove();
    const socket = io(url, { transports: ['websocket'], rejectUnauthorized: true, forceNew: true, ...options });
    this.socket = socket;
    this.endConnecting = isQuiet ? () => {} : notice.loading('连接中...', true);
    return new Promise<SocketIOClient.Socket>((resolve, reject) => {
      socket.once('connect', () => resolve(socket));
      for (const event of ['connect_error', 'error']) socket.once(event, (error: unknown) => reject(new Error(textOf(error))));
    }).finally(this.endConnecting);
  }

  on(event: string, listener: (...values: any[]) => void) {
    this.socket?.on(event, (...values: unknown[]) => listener(...values.map(withoutNull)));
  }

  addEventListen(event: string, listener: (...values: any[]) => void) {
    this.on(event, listener);
  }

  emit(event: string, payload: unknown) {
    this.socket?.emit(event, payload);
  }

  /** Closes the channel. A call of `init` that still waits never settles. */
  remove() {
    this.endConnecting();
    this.socket?.removeAllListeners();
    this.socket?.close();
    this.socket = undefined;
  }
}

/** The channel that all screens share; one screen uses it at a time. */
export const socket = new Socket();
