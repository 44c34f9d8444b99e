import { openDatabaseAsync, type SQLiteDatabase } from 'expo-sqlite';

/** A file of the phone's SQLite. */
export type DatabaseFile = Pick<SQLiteDatabase, 'getAllAsync' | 'execAsync' | 'closeAsync'>;

export const openDatabase = (name: string): Promise<DatabaseFile> => openDatabaseAsync(name);
