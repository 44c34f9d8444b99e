import { download } from './download';

/** A browser's copies last as long as the page. */
const copies = new Map<string, string>();

export const findCopy = (name: string) => copies.get(name);

export const deleteCopy = (name: string) => void copies.delete(name);

export async function makeCopy(url: string, name: string, onProgress: (percent: number) => void) {
  const copy = await download(url, name, onProgress);
  copies.set(name, copy);
  return copy;
}
