import { deleteDatabaseAsync, openDatabaseAsync, type SQLiteStatement } from 'expo-sqlite';

/** A file of the phone's SQLite. */
export interface DatabaseFile {
  getAllAsync<Row>(statement: string, values: (string | number | null)[]): Promise<Row[]>;
  execAsync(statements: string): Promise<void>;
  closeAsync(): Promise<void>;
  /** Closes the file and deletes it, also when it is damaged. */
  deleteAsync(): Promise<void>;
}

/** Prepares each statement only once, because that takes longer than most statements run. They must run one after another. */
export async function openFile(name: string): Promise<DatabaseFile> {
  // All databases in memory have one name. Without a connection of its own the next person would see the last one's chats.
  const file = await openDatabaseAsync(name, { useNewConnection: name === ':memory:' });
  const prepared = new Map<string, SQLiteStatement>();
  async function close() {
    // A statement that has failed fails again when it is given up. A file that stayed open because of that could not be used any more.
    for (const statement of prepared.values()) await statement.finalizeAsync().catch(() => {});
    await file.closeAsync();
  }
  return {
    async getAllAsync<Row>(statement: string, values: (string | number | null)[]) {
      if (!prepared.has(statement)) prepared.set(statement, await file.prepareAsync(statement));
      const result = await prepared.get(statement)!.executeAsync<Row>(values);
      return result.getAllAsync();
    },
    execAsync: (statements) => file.execAsync(statements),
    closeAsync: close,
    async deleteAsync() {
      await close();
      await deleteDatabaseAsync(name);
    },
  };
}
