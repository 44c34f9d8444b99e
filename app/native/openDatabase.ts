import { openDatabaseAsync } from 'expo-sqlite';
import { withPreparedStatements } from './preparedStatements';

export const openDatabase = async (name: string) => withPreparedStatements(await openDatabaseAsync(name), name);
