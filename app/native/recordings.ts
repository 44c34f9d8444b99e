import { Directory, File, Paths } from 'expo-file-system';

const FILE = 'file://';

/** A folder of the app's documents, made where it is missing; its path has no scheme. */
export function documentFolder(name: string) {
  const folder = new Directory(Paths.document, name);
  folder.create({ intermediates: true, idempotent: true });
  return folder.uri.replace(FILE, '').replace(/\/$/, '');
}

/** Puts a finished recording where it shall lie; yields where that is, and its size. */
export async function keepRecording(uri: string, path: string) {
  const recording = new File(uri);
  await recording.move(new File(FILE + path));
  return { uri: path, size: recording.size };
}
