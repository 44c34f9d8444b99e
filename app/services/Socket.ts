import io from 'socket.io-client';
import { notice } from './notice';

interface ConnectionOptions extends SocketIOClient.ConnectOpts {
  /** The path names the channel. */
  url: string;
  /** Carries the login token too: a browser cannot set headers here. */
  query: Record<string, string>;
}

const textOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** One live channel to the platform. It reconnects by itself, without end, after one to five seconds. */
export class Socket {
  socket: SocketIOClient.Socket | undefined;
  private endConnecting = () => {};

  /** Settles with the first attempt; after a failed one the connection goes on trying. */
  init({ url, ...options }: ConnectionOptions) {
    if (!url) return;
    this.remove();
    const socket = io(url, { transports: ['websocket'], rejectUnauthorized: true, forceNew: true, ...options });
    this.socket = socket;
    this.endConnecting = notice.loading('连接中...');
    return new Promise<SocketIOClient.Socket>((resolve, reject) => {
      socket.once('connect', () => resolve(socket));
      for (const event of ['connect_error', 'error']) socket.once(event, (error: unknown) => reject(new Error(textOf(error))));
    }).finally(this.endConnecting);
  }

  on(event: string, listener: (...values: any[]) => void) {
    this.socket?.on(event, listener);
  }

  addEventListen(event: string, listener: (...values: any[]) => void) {
    this.on(event, listener);
  }

  emit(event: string, payload: unknown) {
    this.socket?.emit(event, payload);
  }

  /** Whoever waits for a connection that is removed meanwhile is left alone. */
  remove() {
    this.endConnecting();
    this.socket?.removeAllListeners();
    this.socket?.close();
    this.socket = undefined;
  }
}

/** Shared by the screens that need a live channel, one at a time. */
export const socket = new Socket();
