import dayjs from 'dayjs';
import { action, observable } from 'mobx';
import { type BacklogFilter, type BacklogItem, PersonnelApi } from '../../../services/personnel/PersonnelApi';
import { ListStore } from '../../../ui/paging';

/** By how many days somebody's first or last day is overdue. */
export const overdueDays = ({ date }: Pick<BacklogItem, 'date'>, now: number) => Math.max(0, dayjs(now).diff(date, 'day'));

/** Everybody whose first or last day has to be confirmed. */
export class BacklogListStore extends ListStore<BacklogItem> {
  /** 0 stands for all, the others for a kind of to-do item. */
  @observable accessor tagCheckIndex: BacklogFilter['agencyType'];
  /** How many items of each kind there are, by the same number. The items of all kinds are not counted. */
  @observable.ref accessor tagCount = [0, 0, 0];

  constructor(initialPage: BacklogFilter['agencyType'] = 0) {
    super();
    this.tagCheckIndex = initialPage;
  }

  protected fetch = async (filter: BacklogFilter, page: number, size: number) => {
    const reply = await PersonnelApi.getBacklogList(filter, page, size);
    this.setTagCount([0, reply.entryTotal, reply.quitTotal]);
    return reply;
  };

  request(): BacklogFilter {
    return { agencyType: this.tagCheckIndex };
  }

  /** Removes the rows of the former kind at once: they must not stand under the new one, even if that does not load. */
  @action.bound tagPress(index: BacklogFilter['agencyType']) {
    if (index === this.tagCheckIndex) return;
    this.tagCheckIndex = index;
    this.dropRows();
    void this.initIterator();
  }

  @action private setTagCount(counts: number[]) {
    this.tagCount = counts;
  }
}
