import { File, Paths } from 'expo-file-system';

/** Fetches a file into the app's temporary folder, over one of the same name; yields where it lies. */
export async function download(url: string, name: string, onProgress = (_percent: number) => {}, signal?: AbortSignal) {
  const copy = new File(Paths.cache, name);
  await File.downloadFileAsync(url, copy, {
    idempotent: true,
    signal,
    onProgress: ({ bytesWritten, totalBytes }) => onProgress((100 * bytesWritten) / totalBytes),
  });
  return copy.uri;
}
