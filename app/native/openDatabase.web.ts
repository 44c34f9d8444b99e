import { openDatabaseAsync } from 'expo-sqlite';
import { withPreparedStatements } from './preparedStatements';

const FOLDER = 'expo-sqlite';
/** Two for each person who logs in with this browser; the library makes six and never more. */
const FILES = 20;
/** A page that is being loaded again lets go of the files a moment later. */
const PATIENCE = 3000;

async function makeFiles() {
  const root = await navigator.storage.getDirectory();
  const folder = await root.getDirectoryHandle(FOLDER, { create: true });
  const names = Array.from({ length: FILES }, (_, index) => `file${index}`);
  const complete = await folder.getFileHandle(names.at(-1)!).catch(() => undefined);
  if (!complete) for (const name of names) await folder.getFileHandle(name, { create: true });
}

/** Only one page at a time can have the files; it keeps them until it closes. */
function takeFiles() {
  return new Promise<void>((resolve, reject) => {
    const keep = () => {
      resolve(makeFiles());
      return new Promise(() => {});
    };
    navigator.locks.request(FOLDER, { signal: AbortSignal.timeout(PATIENCE) }, keep).catch(() => {
      reject(new Error('消息已在这个浏览器的另一个窗口中打开，请先关闭那个窗口'));
    });
  });
}

/**
 * The lock comes first: without it a file that was in use cannot be read. Reading a page is slow here, in a private window very
 * slow, so there are few large ones, and they are kept.
 */
const SETTINGS = `
PRAGMA locking_mode = EXCLUSIVE;
PRAGMA page_size = 16384;
PRAGMA cache_size = -64000;
`;

let files: Promise<void> | undefined;

export async function openDatabase(name: string) {
  files ??= takeFiles();
  try {
    await files;
  } catch (error) {
    files = undefined;
    throw error;
  }
  const file = await openDatabaseAsync(name);
  await file.execAsync(SETTINGS);
  return withPreparedStatements(file);
}
