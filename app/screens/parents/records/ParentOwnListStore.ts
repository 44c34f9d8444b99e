import { endOfDay, startOfDay } from '../../../services/utils/days';
import { showLoading } from '../../../ui/loading';
import { ListStore } from '../../../ui/paging';

export interface DayRange {
  startTime?: Date;
  endTime?: Date;
}

/** A list of what belongs to one parent, searched by a name and narrowed to whole days. */
export abstract class ParentOwnListStore<Row, Filter extends DayRange> extends ListStore<Row, Filter> {
  showToast = () => showLoading('数据加载中');
  private asked = '';

  constructor(protected readonly id: string) {
    super();
  }

  /**
   * What no longer fits the search or the filter is gone at once. Rows that only load again stay: leaving the search
   * field starts that too, and the tap that left it may be meant for one of them.
   */
  createIterator() {
    const asked = JSON.stringify(this.request());
    if (asked !== this.asked) this.dropRows();
    this.asked = asked;
    super.createIterator();
  }

  request(): object {
    const { startTime, endTime } = this.params;
    return { id: this.id, name: this.searchString || undefined, startDateTime: startOfDay(startTime), endDateTime: endOfDay(endTime) };
  }
}
