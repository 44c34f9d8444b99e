import { openDatabase } from '../../native/openDatabase';
import type { DatabaseFile } from '../../native/preparedStatements';
import { notice } from '../../services/notice';
import { schema } from './schema';

type Value = string | number | null;

/** Runs one statement and returns its rows. */
export type Sql = <Row = unknown>(statement: string, ...values: Value[]) => Promise<Row[]>;

const sqlOf =
  (file: DatabaseFile): Sql =>
  (statement, ...values) =>
    file.getAllAsync(statement, values);

let refused = false;

/** The database of one user. It runs all calls one after another, in their order. */
export class LocalDatabase {
  private file: DatabaseFile | undefined;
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
        await file.execAsync('ROLLBACK');
        throw error;
      }
    });
  }

  /** Closes the file. The next call opens it again. */
  close() {
    return this.inTurn(async () => {
      const { file } = this;
      this.file = undefined;
      await file?.closeAsync();
    });
  }

  private inTurn<Result>(work: () => Promise<Result>) {
    const result = this.last.then(work);
    this.last = result.catch(() => {});
    return result;
  }

  private async open() {
    if (this.file) return this.file;
    try {
      const file = await openDatabase(this.name);
      await file.execAsync(schema);
      return (this.file = file);
    } catch (error) {
      if (!refused) notice.alert('消息无法打开', (error as Error).message);
      refused = true;
      throw error;
    }
  }
}
