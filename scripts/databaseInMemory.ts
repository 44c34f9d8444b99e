import { readFileSync } from 'node:fs';
import { TextDecoder } from 'node:util';

const LIBRARY = '../node_modules/expo-sqlite/web/wa-sqlite';

async function startLibrary() {
  Object.assign(globalThis, { TextDecoder });
  const wasmBinary = readFileSync(require.resolve(`${LIBRARY}/wa-sqlite.wasm`));
  return require(`${LIBRARY}/sqlite-api.js`).Factory(await require(`${LIBRARY}/wa-sqlite.js`)({ wasmBinary }));
}

async function open() {
  const library = await (started ??= startLibrary());
  const file = await library.open_v2(':memory:');
  return {
    async getAllAsync(statement: string, values: unknown[]) {
      const rows: object[] = [];
      for await (const prepared of library.statements(file, statement)) {
        library.bind_collection(prepared, values);
        const names: string[] = library.column_names(prepared);
        while ((await library.step(prepared)) === ROW) {
          const columns = library.row(prepared);
          rows.push(Object.fromEntries(names.map((name, index) => [name, columns[index]])));
        }
      }
      return rows;
    },
    execAsync: (statements: string) => library.exec(file, statements),
    async closeAsync() {},
    async deleteAsync() {},
  };
}

const ROW = 100;
let started: ReturnType<typeof startLibrary> | undefined;
const files = new Map<string, ReturnType<typeof open>>();

/** Unit tests use the browser's SQLite. The data lasts as long as the test file. */
export function openDatabase(name: string) {
  if (!files.has(name)) files.set(name, open());
  return files.get(name)!;
}
