import type { EventName } from './constants';

export type Handler = (...payload: any[]) => unknown;

interface Emitter {
  on(event: string, listener: Handler): unknown;
  off(event: string, listener: Handler): unknown;
}

interface Source {
  on(event: EventName, handler: Handler): void;
  off(event: EventName, handler: Handler): void;
}

/** Hears what a client or a conversation tells, until the returned function is called. */
export function follow(source: Source | null, handlers: Partial<Record<EventName, Handler>>) {
  const entries = Object.entries(handlers) as [EventName, Handler][];
  for (const [event, handler] of entries) source?.on(event, handler);
  return () => {
    for (const [event, handler] of entries) source?.off(event, handler);
  };
}

/** Remembers the wrapped listener of each handler, so that the right one can be removed. */
export class Listeners {
  private entries: { emitter: Emitter; event: string; handler: Handler; listener: Handler }[] = [];

  add(emitter: Emitter, event: string, handler: Handler, listener: Handler) {
    this.entries.push({ emitter, event, handler, listener });
    emitter.on(event, listener);
  }

  /** Without a handler, all handlers of the event are removed. */
  remove(event: string, handler?: Handler) {
    const gone = this.entries.filter((entry) => entry.event === event && (!handler || entry.handler === handler));
    this.entries = this.entries.filter((entry) => !gone.includes(entry));
    for (const { emitter, listener } of gone) emitter.off(event, listener);
  }
}
