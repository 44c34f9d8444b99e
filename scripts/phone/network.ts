import { readFileSync } from 'node:fs';
import { DeviceEventEmitter } from 'react-native';

/** Node's own functions, which the phones' ones have replaced. */
const { originalfetch: send, FormData, Blob } = globalThis as unknown as typeof globalThis & { originalfetch: typeof fetch };

/** Every request of the phone goes to this server. */
export const network = { server: '' };

const ask = (url: string, init: RequestInit) => send(url.replace(/^\w+:\/\/[^/]+/, network.server), init);

/** An answer can come when its test is over, and nothing can be imported any more. */
const emitter = DeviceEventEmitter;
const emit = (event: string, ...details: unknown[]) => emitter.emit(event, details);
let requests = 0;

/** What lies below `XMLHttpRequest`. */
export const networking = {
  addListener: (event: string, listener: (details: unknown) => void) => emitter.addListener(event, listener),

  async sendRequest(...[method, , url, headers, data, , , , onSent]: [string, string, string, HeadersInit, any, ...any[]]) {
    const id = ++requests;
    onSent(id);
    try {
      const reply = await ask(url, { method, headers, body: data });
      emit('didReceiveNetworkResponse', id, reply.status, Object.fromEntries(reply.headers), url);
      emit('didReceiveNetworkData', id, await reply.text());
      emit('didCompleteNetworkResponse', id, null, false);
    } catch (error) {
      emit('didCompleteNetworkResponse', id, String(error), false);
    }
  },

  abortRequest() {},
};

/** What lies below `fetch`. */
export function fetchModule(SharedObject: new () => object) {
  class NativeResponse extends SharedObject {
    reply!: Response;
    get status() {
      return this.reply.status;
    }
    text() {
      return this.reply.text();
    }
  }
  class NativeRequest extends SharedObject {
    constructor(private response: NativeResponse) {
      super();
    }
    async start(url: string, init: RequestInit, body: BodyInit | null) {
      this.response.reply = await ask(url, { method: init.method, headers: init.headers, body });
      return this.response;
    }
  }
  return { NativeRequest, NativeResponse };
}

/** What lies below the upload of a file. */
export class UploadTask {
  addListener() {}

  async start(url: string, file: { uri: string }, { fieldName, parameters }: { fieldName: string; parameters: Record<string, string> }) {
    const form = new FormData();
    for (const [name, value] of Object.entries(parameters)) form.append(name, value);
    form.append(fieldName, new Blob([new Uint8Array(readFileSync(new URL(file.uri)))]), 'file');
    const reply = await ask(url, { method: 'POST', body: form });
    return { status: reply.status, body: await reply.text() };
  }
}
