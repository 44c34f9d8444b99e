import { File, Paths } from 'expo-file-system';
import { download } from './download';

/** The copy of a file that this phone already has. */
export function findCopy(name: string) {
  const copy = new File(Paths.cache, name);
  return copy.exists ? copy.uri : undefined;
}

export function deleteCopy(name: string) {
  const copy = new File(Paths.cache, name);
  if (copy.exists) copy.delete();
}

/** Gets its name when it is complete: what an interrupted download leaves is never taken for a copy. */
export async function makeCopy(url: string, name: string, onProgress: (percent: number) => void) {
  const part = `${name}.part`;
  try {
    const copy = new File(await download(url, part, onProgress));
    copy.rename(name);
    return copy.uri;
  } catch (error) {
    deleteCopy(part);
    throw error;
  }
}
