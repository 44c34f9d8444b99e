import { download } from './download';

/** In a browser the copies last until the page is closed. */
const copies = new Map<string, string>();

export const findCopy = (name: string) => copies.get(name);

export const deleteCopy = (name: string) => void copies.delete(name);

export async function makeCopy(url: string, name: string, onProgress: (percent: number) => void) {
  const copy = await download(url, name, onProgress);
  copies.set(name, copy);
  return copy;
}
