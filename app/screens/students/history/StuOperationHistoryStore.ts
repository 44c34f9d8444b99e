import { observable } from 'mobx';
import { pageOf } from '../../../services/http/pageReply';
import { type HistoryFilter, MyStudentApi } from '../../../services/students/MyStudentApi';
import type { OperationHistoryEntry, StuOperationAction } from '../../../services/students/OperationHistoryEntry';
import { endOfDay, startOfDay } from '../../../services/utils/days';
import { ListStore } from '../../../ui/paging';

export interface HistoryChoices {
  startTime?: Date;
  endTime?: Date;
  /** The chosen actions. */
  status?: StuOperationAction[];
}

/** Everything that was done to a student; it comes in one reply. */
export class StuOperationHistoryStore extends ListStore<OperationHistoryEntry, HistoryChoices> {
  protected readonly toast = '';
  protected readonly searchesOnBlur = true;
  /** The entries that are unfolded. A new reply folds all of them. */
  readonly unfolded = observable.set<OperationHistoryEntry>([], { deep: false });

  constructor(private readonly stuId: string) {
    super();
  }

  protected readonly fetch = async (filter: HistoryFilter) => pageOf({ data: await MyStudentApi.getHistoryList(filter) });

  protected request(): HistoryFilter {
    const { startTime, endTime, status = [] } = this.params;
    return {
      studentId: this.stuId,
      operator: this.searchString,
      startDate: startOfDay(startTime),
      endDate: endOfDay(endTime),
      actions: status,
    };
  }

  setDescriptionAction = (entry: OperationHistoryEntry) => {
    if (!this.unfolded.delete(entry)) this.unfolded.add(entry);
  };
}
