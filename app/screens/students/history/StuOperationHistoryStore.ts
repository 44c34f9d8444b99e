import { action, observable } from 'mobx';
import { MyStudentApi, type HistoryFilter } from '../../../services/students/MyStudentApi';
import type { OperationHistoryEntry, StuOperationAction } from '../../../services/students/OperationHistoryEntry';
import { endOfDay, startOfDay } from '../../../services/utils/days';
import { showLoading } from '../../../ui/loading';
import { ListStore } from '../../../ui/paging';

export interface HistoryChoices {
  startTime?: Date;
  endTime?: Date;
  /** The chosen actions. */
  status?: StuOperationAction[];
}

/** Everything that was done to a student; it comes in one reply. */
export class StuOperationHistoryStore extends ListStore<OperationHistoryEntry, HistoryChoices> {
  protected readonly showToast = () => showLoading();
  /** Entries of which the changed values show: those of a new reply are all folded. */
  readonly unfolded = observable.set<OperationHistoryEntry>([], { deep: false });
  /** The text that was searched for last, unless that has to be done again. */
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

  /** The list is loaded once the field is left, which a cancel does as well. */
  @action.bound onCancel() {
    super.onCancel();
    this.asked = undefined;
  }

  /** A search that was submitted has been made already, and leaving an empty field would only fold everything. */
  onBlur = () => {
    if (this.searchString !== this.asked) void this.reloadQuietly();
  };

  setDescriptionAction = (entry: OperationHistoryEntry) => {
    if (!this.unfolded.delete(entry)) this.unfolded.add(entry);
  };
}
