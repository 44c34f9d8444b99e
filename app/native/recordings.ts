import { Directory, File, Paths } from 'expo-file-system';

const FILE = 'file://';

/** Creates a folder among the app's documents if needed, and returns its path without "file://". */
export function documentFolder(name: string) {
  const folder = new Directory(Paths.document, name);
  folder.create({ intermediates: true, idempotent: true });
  return folder.uri.replace(FILE, '').replace(/\/$/, '');
}

/** Moves a finished recording to its path, and returns path and size. */
export async function keepRecording(uri: string, path: string) {
  const recording = new File(uri);
  await recording.move(new File(FILE + path));
  return { uri: path, size: recording.size };
}

/** Deletes a recording that was sent or given up. */
export function dropRecording(uri: string) {
  const recording = new File(uri.startsWith(FILE) ? uri : FILE + uri);
  if (recording.exists) recording.delete();
}
