import { Directory, File, Paths } from 'expo-file-system';

/** Marks a file that is still being written. */
const UNFINISHED = '.new';

function folder() {
  const outbox = new Directory(Paths.document, 'outbox');
  outbox.create({ intermediates: true, idempotent: true });
  return outbox;
}

const fileOf = (id: string) => new File(folder(), id);

/** Stores short texts that must survive even if the app ends right now: each is written before the call returns, and is there whole or not at all. */
export const outbox = {
  put(id: string, text: string) {
    const file = fileOf(id + UNFINISHED);
    file.write(text);
    file.moveSync(fileOf(id), { overwrite: true });
  },
  remove(id: string) {
    const file = fileOf(id);
    if (file.exists) file.delete();
  },
  ids: () =>
    folder()
      .list()
      .map(({ name }) => name)
      .filter((name) => !name.endsWith(UNFINISHED)),
  get: (id: string) => fileOf(id).textSync(),
};
