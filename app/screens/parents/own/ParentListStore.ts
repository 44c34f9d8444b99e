import { AppStore } from '../../../services/AppStore';
import { parentSorts, ParentUnallotSortType } from '../../../services/parents/leadConstants';
import { ParentApi } from '../../../services/parents/ParentApi';
import type { ParentRecord } from '../../../services/parents/ParentRecord';
import { endOfDay, startOfDay } from '../../../services/utils/days';
import { ListStore, type RequestOf } from '../../../ui/paging';
import { callStatusAt } from './callStatus';
import type { ParentFilter } from './parentFilter';

/** The user's own parents of one tab: those who have not signed, or those who have. */
export class ParentListStore extends ListStore<ParentRecord, ParentFilter> {
  protected readonly fetch = ParentApi.getParentList;
  protected readonly toast = '加载中...';

  readonly sorts = parentSorts;
  callStatus = callStatusAt();

  constructor(readonly signedType: 0 | 1) {
    super();
    this.sortIndex = ParentUnallotSortType.distributionTimeDESC;
  }

  protected request(): RequestOf<typeof ParentApi.getParentList> {
    this.callStatus = callStatusAt();
    const { noAll: _, followDateStart, followDateEnd, signedTypeDateStart, signedTypeDateEnd, ...filter } = this.params;
    return {
      signedType: this.signedType,
      ...filter,
      followDateStart: startOfDay(followDateStart),
      followDateEnd: endOfDay(followDateEnd),
      signedTypeDateStart: startOfDay(signedTypeDateStart),
      signedTypeDateEnd: endOfDay(signedTypeDateEnd),
      orders: this.orders!,
      familyName: this.searchString,
    };
  }

  /** After a call the parent's card says when it was. They are found by their number, so that the list stays as it is. */
  updateCalled = async () => {
    const called = this.pageData.find(({ id }) => id === AppStore.calledId);
    if (!called) return;
    // The client has told the user of a failure.
    const filter = { signedType: this.signedType, orders: this.orders!, familyName: called.phone };
    const found = await ParentApi.getParentList(filter, 1, 10).catch(() => undefined);
    const now = found?.data.find(({ id }) => id === called.id);
    if (now) this.setPageData(this.pageData.map((parent) => (parent.id === now.id ? now : parent)));
  };
}
