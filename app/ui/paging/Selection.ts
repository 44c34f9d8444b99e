import { action, computed, observable } from 'mobx';

/** The ticked rows of a list, in the order in which they were ticked. They stay ticked during searches. A tick redraws only its own row. */
export class Selection<Row extends { id: string | number }> {
  private readonly ticked = observable.map<Row['id'], Row>([], { deep: false });

  has = ({ id }: Row) => this.ticked.has(id);

  @computed get rows() {
    return [...this.ticked.values()];
  }

  /** Whether all of these are ticked, if there are any. */
  hasAll = (rows: readonly Row[]) => rows.length > 0 && rows.every(this.has);

  @action.bound toggle(row: Row) {
    if (!this.ticked.delete(row.id)) this.ticked.set(row.id, row);
  }

  /** Ticks all of these rows. If they are all ticked already, it clears the whole selection. */
  @action.bound toggleAll(rows: readonly Row[]) {
    if (this.hasAll(rows)) this.ticked.clear();
    else for (const row of rows) if (!this.has(row)) this.ticked.set(row.id, row);
  }

  @action.bound remove(ids: readonly Row['id'][]) {
    for (const id of ids) this.ticked.delete(id);
  }

  @action.bound clear() {
    this.ticked.clear();
  }
}
