import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';

type OnProgress = (percent: number) => void;

async function downloadTo(copy: File, url: string, onProgress?: OnProgress, signal?: AbortSignal) {
  await File.downloadFileAsync(url, copy, {
    idempotent: true,
    signal,
    onProgress: ({ bytesWritten, totalBytes }) => onProgress?.((100 * bytesWritten) / totalBytes),
  });
  return copy.uri;
}

/** Downloads a file into the app's temporary folder, over one of the same name, and returns its address. */
export const download = (url: string, name: string, onProgress?: OnProgress, signal?: AbortSignal) =>
  downloadTo(new File(Paths.cache, name), url, onProgress, signal);

/** Downloads a file under a name that somebody else has chosen. It gets a new folder, so that it can't replace any other file. */
export function downloadApart(url: string, name: string) {
  const folder = new Directory(Paths.cache, randomUUID());
  folder.create();
  return downloadTo(new File(folder, name), url);
}
