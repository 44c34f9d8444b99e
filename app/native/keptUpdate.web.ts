import type { UpdateMetadata } from './hotUpdateClient';

declare global {
  /** The update that this page runs; nothing while it runs the script that it came with. */
  var runningUpdate: KeptUpdate | undefined;
}

export interface KeptUpdate extends UpdateMetadata {
  id: string;
  /** The script that the page came with at that time: a newer one beats the update. */
  builtIn: string;
}

const KEY = 'hotUpdate';
const SCRIPT = '/hot-update.js';

const builtInScript = () => document.querySelector<HTMLScriptElement>('script[src]')!.src;

/** One update, kept in the browser after its signature was checked. */
export const keptUpdate = {
  read: () => JSON.parse(localStorage.getItem(KEY) ?? 'null') as KeptUpdate | null,

  async keep(update: Omit<KeptUpdate, 'builtIn'>, script: ArrayBuffer) {
    const headers = { 'Content-Type': 'text/javascript' };
    await (await caches.open(KEY)).put(SCRIPT, new Response(script, { headers }));
    localStorage.setItem(KEY, JSON.stringify({ ...update, builtIn: globalThis.runningUpdate?.builtIn ?? builtInScript() }));
  },

  async drop() {
    localStorage.removeItem(KEY);
    await caches.delete(KEY);
  },

  chooseForStart() {
    const update = keptUpdate.read();
    if (!update || globalThis.runningUpdate) return undefined;
    // While somebody works on the sources, the next reload is back at them.
    if (__DEV__) localStorage.setItem(KEY, JSON.stringify({ ...update, builtIn: '' }));
    return update.builtIn === builtInScript() ? update : undefined;
  },

  async readScript() {
    const script = await (await caches.open(KEY)).match(SCRIPT);
    if (!script) throw new Error('The kept update is gone');
    return script.blob();
  },
};
