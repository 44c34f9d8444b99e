import { action, observable } from 'mobx';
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
  /** The entries that are unfolded. A new reply folds all of them. */
  readonly unfolded = observable.set<OperationHistoryEntry>([], { deep: false });
  /** The text of the last search, or undefined if it has to be repeated. */
  private asked?: string;

  constructor(private readonly stuId: string) {
    super();
  }

  protected readonly fetch = async (filter: HistoryFilter) => {
    try {
      const data = await MyStudentApi.getHistoryList(filter);
      return { total: data.length, data };
    } catch (error) {
      this.asked = undefined;
      throw error;
    }
  };

  protected request(): HistoryFilter {
    const { startTime, endTime, status = [] } = this.params;
    this.asked = this.searchString;
    return {
      studentId: this.stuId,
      operator: this.searchString,
      startDate: startOfDay(startTime),
      endDate: endOfDay(endTime),
      actions: status,
    };
  }

  /** Does not load: the field loses the focus after a cancel, and that loads the list. */
  @action.bound onCancel() {
    super.onCancel();
    this.asked = undefined;
  }

  /** A submitted search has already run. Leaving the empty field again would only fold all entries. */
  onBlur = () => {
    if (this.searchString !== this.asked) void this.reloadQuietly();
  };

  setDescriptionAction = (entry: OperationHistoryEntry) => {
    if (!this.unfolded.delete(entry)) this.unfolded.add(entry);
  };
}
