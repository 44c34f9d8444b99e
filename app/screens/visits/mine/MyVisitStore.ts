import { action, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { APPOINTMENTS, NO_SHOWS, type VisitFilter, VisitFilters, VISITS } from '../lists/VisitFilters';
import { MyVisitListStore } from './MyVisitListStore';
import { filterTitles, firstDaysOf } from './ownFilters';

/** The appointments that the user has made, and what became of them. */
export class MyVisitStore {
  @observable accessor curTypeIndex: number;
  private readonly filters = new VisitFilters(firstDaysOf);
  readonly lists = [APPOINTMENTS, VISITS, NO_SHOWS].map((tab) => new MyVisitListStore(tab, this.filters, () => this.renew()));

  constructor(initialPage = APPOINTMENTS) {
    this.curTypeIndex = initialPage;
  }

  @action.bound setCurTypeIndex(index: number) {
    this.curTypeIndex = index;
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

  private renew() {
    for (const list of this.lists) void (list.tab === this.curTypeIndex ? list.renew() : list.renewQuietly());
  }
}
