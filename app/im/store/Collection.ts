import type { Sql } from './LocalDatabase';

/** Reads the rows that a statement gives in its column `row`. */
export const selectRows = async <Row>(sql: Sql, statement: string, ...values: Parameters<Sql>[1][]) =>
  (await sql<{ row: string }>(statement, ...values)).map(({ row }): Row => JSON.parse(row));

/** A row with too many levels is left out, and costs none of the others. */
const isUnreadable = (error: unknown) => error instanceof RangeError || /malformed JSON/.test(String(error));

/** Rows of one kind, each under its own id. */
export class Collection<Row extends { id: string }> {
  constructor(
    private sql: Sql,
    private name: 'conversation' | 'message' | 'person',
    private indexes: string[],
  ) {}

  async selectData() {
    return selectRows<Row>(this.sql, `SELECT row FROM ${this.name}`);
  }

  async selectDataWithId(id: string) {
    const [row] = await this.selectDataWithIds([id]);
    return row && (Object.defineProperty(row, 'toJSON', { value: () => ({ ...row }) }) as Row & { toJSON(): Row });
  }

  async selectDataWithIds(ids: string[]) {
    const found = `SELECT stored.row FROM json_each(?) wanted JOIN ${this.name} stored ON stored.id = wanted.value ORDER BY wanted.key`;
    return selectRows<Row>(this.sql, found, JSON.stringify(ids));
  }

  getDataIndex() {
    return this.sql<Pick<Row, 'id'> & Record<string, unknown>>(`SELECT ${['id', ...this.indexes]} FROM ${this.name}`);
  }

  putData(row: Row) {
    return this.bulkPutData([row]);
  }

  async bulkPutData(rows: Row[]): Promise<void> {
    const put = `INSERT INTO ${this.name} (id, row) SELECT value ->> 'id', value FROM json_each(?) WHERE true
      ON CONFLICT (id) DO UPDATE SET row = excluded.row WHERE row <> excluded.row`;
    try {
      await this.sql(put, JSON.stringify(rows));
    } catch (error) {
      if (!isUnreadable(error)) throw error;
      const middle = rows.length >> 1;
      if (middle) for (const half of [rows.slice(0, middle), rows.slice(middle)]) await this.bulkPutData(half);
    }
  }

  async updateData(id: string, fields: Partial<Row>) {
    const changes = Object.entries(fields).map(([field, value]) => [`$.${field}`, JSON.stringify(value)]);
    const set = changes.map(() => ', ?, json(?)').join('');
    await this.sql(`UPDATE ${this.name} SET row = json_set(row${set}) WHERE id = ?`, ...changes.flat(), id);
  }

  removeDataWithId(id: string) {
    return this.bulkRemoveDataWithIds([id]);
  }

  async bulkRemoveDataWithIds(ids: string[]) {
    await this.sql(`DELETE FROM ${this.name} WHERE id IN (SELECT value FROM json_each(?))`, JSON.stringify(ids));
  }
}
