import { openDatabase } from '../../native/openDatabase';
import type { DatabaseFile } from '../../native/preparedStatements';
import { storageIsFull } from '../../native/unstored';
import { notice } from '../../services/notices/notice';
import { openTables, schema } from './schema';

type Value = string | number | null;

/** Runs one statement and returns its rows. */
export type Sql = <Row = unknown>(statement: string, ...values: Value[]) => Promise<Row[]>;

const sqlOf =
  (file: DatabaseFile): Sql =>
  (statement, ...values) =>
    file.getAllAsync(statement, values);

/** On Android the error does not show its code. */
const isDamaged = (error: unknown) => /disk image is malformed|malformed database schema|file is not a database/.test(String(error));

const isFull = (error: unknown) => /database or disk is full|QuotaExceeded/.test(String(error));

/** Browsers can lose a file while it is in use. Everywhere a full storage can show like this, too. */
const isLost = (error: unknown) => /disk I\/O error|(unable to|could not) open database|sqlite3_open|InvalidState/i.test(String(error));

/** What goes along into memory: only the phone knows which chats are hidden or cleared and what could not be sent. */
const TAKEN_ALONG = {
  conversation: 'SELECT id, row content FROM conversation',
  message: 'SELECT id, row content FROM message ORDER BY timestamp DESC LIMIT 5000',
  deleted_message: 'SELECT id, cid content FROM deleted_message',
};

let refused = false;

/** The database of one user. It runs all calls one after another, in their order. */
export class LocalDatabase {
  private file: DatabaseFile | undefined;
  /** True once the file has failed: what is stored then ends with the app. */
  isInMemory = false;
  private last: Promise<unknown> = Promise.resolve();

  constructor(private name: string) {}

  sql: Sql = (statement, ...values) => this.inTurn(async () => sqlOf(await this.open())(statement, ...values));

  /** Runs several statements as one transaction, with no other calls in between. */
  transaction<Result>(work: (sql: Sql) => Promise<Result>) {
    return this.inTurn(async () => {
      const file = await this.open();
      await file.execAsync('BEGIN');
      try {
        const result = await work(sqlOf(file));
        await file.execAsync('COMMIT');
        return result;
      } catch (error) {
        // A damaged file has no transaction any more.
        await file.execAsync('ROLLBACK').catch(() => {});
        throw error;
      }
    });
  }

  /** Closes the file. The next call opens it again. */
  close() {
    return this.inTurn(async () => {
      const { file } = this;
      this.file = undefined;
      this.isInMemory = false;
      await file?.closeAsync();
    });
  }

  private inTurn<Result>(work: () => Promise<Result>) {
    const result = this.last.then(work).catch(async (error) => {
      if (isDamaged(error)) await this.discard();
      else if ((isFull(error) || isLost(error)) && !this.isInMemory) await this.goOnInMemory(error);
      else throw error;
      return work();
    });
    this.last = result.catch(() => {});
    return result;
  }

  /** Whoever lost the file gets the messages from the service again, as on a new phone. */
  private async discard() {
    const { file } = this;
    this.file = undefined;
    await file?.deleteAsync();
  }

  /** Until the app ends or the user logs out, messages come from the service and stay in memory. The file is left as it is. */
  private async goOnInMemory(error: unknown) {
    if (isFull(error)) storageIsFull();
    const { file } = this;
    this.isInMemory = true;
    const memory = (this.file = await openDatabase(':memory:'));
    await memory.execAsync(schema);
    for (const [table, select] of Object.entries(TAKEN_ALONG)) {
      const rows = (await file?.getAllAsync(select, []).catch(() => [])) ?? [];
      await memory.getAllAsync(`INSERT INTO ${table} SELECT value ->> 'id', value ->> 'content' FROM json_each(?)`, [JSON.stringify(rows)]);
    }
    await file?.closeAsync().catch(() => {});
  }

  private async open() {
    if (this.file) return this.file;
    try {
      const file = (this.file = await openDatabase(this.name));
      await openTables(file);
      return file;
    } catch (error) {
      if ([isDamaged, isFull, isLost].some((isFault) => isFault(error))) throw error;
      this.file = undefined;
      if (!refused) notice.alert('消息无法打开', (error as Error).message);
      refused = true;
      throw error;
    }
  }
}
