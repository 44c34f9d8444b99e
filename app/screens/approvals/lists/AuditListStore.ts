import { action, observable } from 'mobx';
import { AuditApi, type AuditListFilter, type AuditListItem } from '../../../services/approvals/AuditApi';
import { endOfDay, startOfDay } from '../../../services/utils/days';
import { ListStore } from '../../../ui/paging';
import { counts, requests, type formIdType } from './auditLists';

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
  /** The approval that was opened last. */
  formId = '';
  /** Whether the filter button is highlighted. A search text at the time of confirming counts as well. */
  @observable accessor isFiltered = false;

  constructor(readonly idType: `${formIdType}`) {
    super();
  }

  idOf = ({ formId }: AuditListItem) => formId;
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

  /** How many approvals wait in this list; nothing where it doesn't count them, or the count can't be had. */
  async numberFetch() {
    const count = counts[this.idType];
    if (!count) return undefined;
    try {
      return (await AuditApi.getAuditNumber())[count] || 0;
    } catch {
      // The client has told the user.
      return undefined;
    }
  }

  /** Whoever comes back from an approval has read it. */
  getIsRead() {
    if (this.pageData.some(({ formId, isRead }) => formId === this.formId && isRead === false))
      this.setPageData(this.pageData.map((item) => (item.formId === this.formId ? { ...item, isRead: true } : item)));
  }
}
