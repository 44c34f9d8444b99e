import { File, Paths } from 'expo-file-system';
import { download } from './download';

/** Finds an existing copy of a file on this phone. */
export function findCopy(name: string) {
  const copy = new File(Paths.cache, name);
  return copy.exists ? copy.uri : undefined;
}

export function deleteCopy(name: string) {
  const copy = new File(Paths.cache, name);
  if (copy.exists) copy.delete();
}

/** Downloads a file under a temporary name and renames it when it is complete, so that an interrupted download never counts as a copy. */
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
