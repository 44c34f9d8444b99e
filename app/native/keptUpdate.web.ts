import type { UpdateMetadata } from './hotUpdateClient';

declare global {
  /** The update that this page runs. Undefined while it runs its original script. */
  var runningUpdate: KeptUpdate | undefined;
}

export interface KeptUpdate extends UpdateMetadata {
  id: string;
  /** The page's original script when the update was kept. If the page now comes with another one, that is newer than the update. */
  builtIn: string;
}

const KEY = 'hotUpdate';
const SCRIPT = '/hot-update.js';

const builtInScript = () => document.querySelector<HTMLScriptElement>('script[src]')!.src;

/** The one update that the browser keeps. Its signature was checked before. */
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
    // In development an update lasts for one reload only, then the sources run again.
    if (__DEV__) localStorage.setItem(KEY, JSON.stringify({ ...update, builtIn: '' }));
    return update.builtIn === builtInScript() ? update : undefined;
  },

  async readScript() {
    const script = await (await caches.open(KEY)).match(SCRIPT);
    if (!script) throw new Error('The kept update is gone');
    return script.blob();
  },
};
