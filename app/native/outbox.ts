import { Directory, File, Paths } from 'expo-file-system';

function folder() {
  const outbox = new Directory(Paths.document, 'outbox');
  outbox.create({ intermediates: true, idempotent: true });
  return outbox;
}

const fileOf = (id: string) => new File(folder(), id);

/** Stores short texts that must survive even if the app ends right now: each is written before the call returns. */
export const outbox = {
  put: (id: string, text: string) => fileOf(id).write(text),
  remove(id: string) {
    const file = fileOf(id);
    if (file.exists) file.delete();
  },
  all: () =>
    folder()
      .list()
      .map((file) => (file as File).textSync()),
};
