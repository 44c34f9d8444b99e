import { Event, type IMClient, type Realtime } from 'leancloud-realtime/im';

type EventKey = keyof typeof Event;
type Handler = (...payload: any[]) => unknown;
type IMClientOptions = Parameters<Realtime['createIMClient']>[1];

/** The service's connection, which all clients of the app share. */
export class RealtimeWrapper {
  constructor(readonly IM: Realtime) {}

  /** Opens the connection for the next client. If that fails, the client tries again itself. */
  open() {
    (this.IM as any)._open().catch(() => {});
  }

  /**
   * Closes the connection at once; the next client gets a new one. By itself the SDK keeps it for as long as somebody waits for an answer,
   * and lets the next client wait with them.
   */
  close(client?: IMClient) {
    const realtime = this.IM as any;
    this.pause();
    if (client) realtime._deregister(client);
    realtime._close();
    realtime._IMClients = {};
  }

  createIMClient(id: string, options?: IMClientOptions) {
    return this.IM.createIMClient(id, options);
  }

  emit(key: EventKey) {
    return this.IM.emit(Event[key]);
  }

  off(key: EventKey, handler?: Handler, context?: unknown, once?: boolean) {
    return (this.IM as any).off(Event[key], handler, context, once);
  }

  on(name: string, handler: Handler, context?: unknown) {
    return (this.IM as any).on(name, handler, context);
  }

  once(name: string, handler: Handler, context?: unknown) {
    return (this.IM as any).once(name, handler, context);
  }

  pause() {
    (this.IM as any).pause();
  }

  register(messageClasses: Parameters<Realtime['register']>[0]) {
    this.IM.register(messageClasses);
  }

  resume() {
    (this.IM as any).resume();
  }

  retry() {
    return this.IM.retry();
  }
}
