import { navigate } from '../../../navigation/NavigationService';
import { ListTabsStore } from '../../../ui/paging';
import { APPOINTMENTS, NO_SHOWS, type VisitFilter, VisitFilters, VISITS } from '../lists/VisitFilters';
import { MyVisitListStore } from './MyVisitListStore';
import { filterTitles, firstDaysOf } from './ownFilters';

/** The appointments that the user has made, and what became of them. */
export class MyVisitStore extends ListTabsStore<MyVisitListStore> {
  constructor(
    first?: number,
    private readonly filters = new VisitFilters(firstDaysOf),
  ) {
    super(
      [APPOINTMENTS, VISITS, NO_SHOWS].map((tab) => new MyVisitListStore(tab, filters)),
      first,
    );
    for (const list of this.lists) list.renewAll = this.renew;
  }

  openFilter = () => {
    const tab = this.curTypeIndex;
    const callBack = (filter: VisitFilter) => this.setFilterParamForIndex(tab, filter);
    navigate('VisitFilterScreen', { title: filterTitles[tab], ...this.filters.filterParamsArr[tab], callBack });
  };

  setFilterParamForIndex = (tab: number, filter: VisitFilter) => {
    this.filters.setFilterParams(tab, filter);
    for (const list of this.lists) void list.restart();
  };

  private renew = () => {
    for (const list of this.lists) void (list === this.shown ? list.renew() : list.renewQuietly());
  };
}
