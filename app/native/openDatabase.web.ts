import { openFile } from './preparedStatements';

const FOLDER = 'expo-sqlite';
/** Each user of this browser needs two files. The library makes only six. */
const FILES = 20;
/** After a reload the old page releases the files a moment later. */
const PATIENCE = 3000;

async function makeFiles() {
  const root = await navigator.storage.getDirectory();
  const folder = await root.getDirectoryHandle(FOLDER, { create: true });
  const names = Array.from({ length: FILES }, (_, index) => `file${index}`);
  const complete = await folder.getFileHandle(names.at(-1)!).catch(() => undefined);
  if (!complete) for (const name of names) await folder.getFileHandle(name, { create: true });
}

/** Locks the database files for this page until it is closed: only one page can use them at a time. */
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
 * The lock must come first: without it, files that were in use can't be read. Reading a page is slow in browsers, so pages are large and
 * stay in the cache.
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
  const file = await openFile(name);
  // A damaged file fails again at its next use, where it is replaced.
  await file.execAsync(SETTINGS).catch(() => {});
  return file;
}
