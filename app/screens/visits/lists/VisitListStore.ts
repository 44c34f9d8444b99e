import { action, comparer, observable } from 'mobx';
import type { VisitNarrowing } from '../../../services/visits/VisitManageApi';
import { VisitListType, type VisitRecord } from '../../../services/visits/VisitRecord';
import { ListStore } from '../../../ui/paging';
import { type Days, typeOf, type VisitFilter, type VisitFilters } from './VisitFilters';

/** One of the three lists of a visit screen, whose filter stands in `filters`. */
export abstract class VisitListStore<Row extends VisitRecord> extends ListStore<Row> {
  /** The user takes rows away: the next page begins after those that are left. */
  protected readonly byOffset = true;
  /** The filter of the last load: days that nobody has chosen may have moved on with the calendar since. */
  @observable.ref private accessor asked: VisitFilter | undefined;

  constructor(
    readonly tab: number,
    protected readonly filters: VisitFilters,
  ) {
    super();
  }

  protected abstract requestFor(filter: VisitFilter): object;

  /** A list of visits is always limited to some days. */
  get hasFilters() {
    return true;
  }

  get type() {
    return typeOf(this.tab);
  }

  get filter() {
    return this.filters.filterParamsArr[this.tab];
  }

  get days(): Days {
    return this.asked ?? this.filter;
  }

  @action.bound request(): object {
    this.asked = this.filter;
    return this.requestFor(this.asked);
  }

  /** After a change elsewhere. Only another filter begins at the top. */
  refresh = () => (comparer.structural(this.asked, this.filter) ? this.reloadInPlace() : this.reload());

  protected narrowing({ purposes, accompanies, channels, ...filter }: VisitFilter): VisitNarrowing {
    const { createdAtStart, createdAtEnd, signStatus, lastTimeStatus } = filter;
    return {
      status: this.type,
      visitingPurpose: purposes,
      escortType: accompanies,
      channel: channels,
      ...{ createdAtStart, createdAtEnd, signStatus, lastTimeStatus },
      familyName: this.searchString,
      ...(this.type === VisitListType.visit && { userName: this.searchString }),
    };
  }

  dropRow = (id: string) => this.removeRows((row) => row.id === id);
}
