import { action, observable } from 'mobx';
import { AuditApi, type AuditListFilter, type AuditListItem } from '../../../services/approvals/AuditApi';
import { endOfDay, startOfDay } from '../../../services/utils/days';
import { ListStore } from '../../../ui/paging';
import { counts, type formIdType, requests } from './auditLists';

/** Times are those of a moment within the day that was chosen. */
export interface AuditFilter {
  /** The chosen state of the approvals. */
  selectedGrades?: string;
  startTime?: string;
  endTime?: string;
  claimStartTime?: string;
  claimEndTime?: string;
}

export class AuditListStore extends ListStore<AuditListItem, AuditFilter> {
  /** How many approvals wait in this list, where it counts them. */
  @observable accessor num: number | undefined;
  /** Whether the filter button is highlighted. A search text at the time of confirming counts as well. */
  @observable accessor isFiltered = false;
  /** Whether an approval was decided or withdrawn since the list was left, so that a row still tells its old state. */
  private isChanged = false;

  constructor(
    readonly idType: `${formIdType}`,
    num?: number | null,
  ) {
    super();
    this.num = num ?? undefined;
  }

  /** Two colleagues can share one form with the user. */
  idOf = ({ formId, shareUserName, copyOrShareTime }: AuditListItem) => [formId, shareUserName, copyOrShareTime].join(' ');
  fetch = (filter: AuditListFilter, page: number, size: number) => requests[this.idType](filter, page, size);

  request(): AuditListFilter {
    const { selectedGrades, startTime, endTime, claimStartTime, claimEndTime } = this.params;
    return {
      status: selectedGrades,
      startTime: startOfDay(startTime),
      endTime: endOfDay(endTime),
      claimStartTime: startOfDay(claimStartTime),
      claimEndTime: endOfDay(claimEndTime),
      name: this.searchString,
    };
  }

  @action.bound confirmFilter(filter: AuditFilter) {
    this.isFiltered = [this.searchString, ...Object.values(filter)].some(Boolean);
    this.setFilter(filter);
  }

  noteChange = () => {
    this.isChanged = true;
  };

  /** Nothing else tells users that their decision was taken, so they do not read the old rows meanwhile. */
  @action.bound renewOnReturn() {
    const { isChanged } = this;
    this.isChanged = false;
    return isChanged ? this.renew() : super.renewOnReturn();
  }

  /** The count beside the title comes with the rows, whatever loads them. */
  async firstFetchData(least?: number) {
    // The client tells the user of a failure; the rows are shown all the same.
    await Promise.all([super.firstFetchData(least), this.numberFetch().catch(() => {})]);
  }

  private async numberFetch() {
    const count = counts[this.idType];
    if (count) this.setNum((await AuditApi.getAuditNumber())[count]);
  }

  @action private setNum(num: number) {
    this.num = num;
  }
}
