import { action } from 'mobx';
import { navigate } from '../navigation/NavigationService';
import type { RouteKey } from '../navigation/routeTypes';
import type { ContactSelectorOwnerType } from '../services/contacts/personKinds';
import type { StaffUser } from '../services/parents/InfoLibApi';
import { attempt } from '../ui/loading/attempt';
import { ListStore, Selection } from '../ui/paging';

/** One tab of a library. The user ticks rows and gives them to a colleague; ticked rows stay ticked through the next searches. */
export abstract class LibraryListStore<Row extends { id: string }, Filter extends object> extends ListStore<Row, Filter> {
  protected readonly byOffset = true;
  protected readonly pageSize = 50;
  protected readonly toast = '加载中...';
  readonly selection = new Selection<Row>();
  /** Shows the ticked rows, to take some out again. */
  protected abstract readonly reviewRoute: RouteKey;

  toggleAll = () => this.selection.toggleAll(this.pageData);

  review = () => {
    const { rows, remove } = this.selection;
    if (rows.length) navigate(this.reviewRoute, { data: rows, callback: remove });
  };

  /** Asks for one colleague, and gives them the ticked rows. */
  protected pickOwner(
    ownerType: ContactSelectorOwnerType,
    navigationTitle: string,
    give: (ids: string[], owner: StaffUser) => Promise<void>,
  ) {
    navigate('ContactSelectorScreen', {
      ownerType,
      limitNum: 1,
      navigationTitle,
      title: '是否确定选择',
      callback: (chosen?: StaffUser[]) => {
        if (chosen?.length) void give(this.tickedIds, chosen[0]);
      },
    });
  }

  /** Changes the ticked rows. After a refusal the list loads anew: whoever a colleague has taken meanwhile must not stay ticked. */
  protected async changeTicked(send: () => Promise<unknown>) {
    if (await attempt('', send)) return true;
    const before = this.pageData.filter(this.selection.has);
    await this.renewQuietly();
    if (this.isOutdated) return false;
    const there = new Set(this.pageData.map(({ id }) => id));
    const gone = before.filter(({ id }) => !there.has(id));
    // If nobody has gone from this list, it was somebody whom another search had found.
    const dropped = gone.length ? gone : this.selection.rows.filter(({ id }) => !there.has(id));
    this.selection.remove(dropped.map(({ id }) => id));
    return false;
  }

  protected get tickedIds() {
    return this.selection.rows.map(({ id }) => id);
  }

  /**
   * Removes rows that have moved to the other tab. Rows that were ticked in another search may not stand in this list: then the next page is
   * loaded, which tells the new total.
   */
  @action protected takeAway(ids: string[]) {
    const before = this.pageData.length;
    this.selection.clear();
    this.removeRows(({ id }) => ids.includes(id));
    const left = this.pageData.length;
    if (this.loading || this.total <= left) return;
    if (!left) void this.onRefresh();
    else if (before - left < ids.length) void this.onLoading();
  }

  /** Shows the new owner of rows that stay in this tab. */
  @action protected handOver(ids: string[], owner: Partial<Row>) {
    const given = new Set(ids);
    this.pageData = this.pageData.map((row) => (given.has(row.id) ? { ...row, ...owner } : row));
    this.selection.clear();
    if (this.loading) void this.onRefresh();
  }
}
