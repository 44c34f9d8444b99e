import type { ParentOwnFilter } from '../../../services/parents/ParentApi';
import { endOfDay, startOfDay } from '../../../services/utils/days';
import { ListStore } from '../../../ui/paging';

export interface DayRange {
  startTime?: Date;
  endTime?: Date;
}

/** A list of what belongs to one parent, searched by a name and narrowed to whole days. */
export abstract class ParentOwnListStore<Row, Filter extends DayRange> extends ListStore<Row, Filter> {
  protected readonly toast = '数据加载中';
  protected readonly emptiesAtOnce = true;

  constructor(protected readonly id: string) {
    super();
  }

  request(): ParentOwnFilter {
    const { startTime, endTime } = this.params;
    return { id: this.id, name: this.searchString || undefined, startDateTime: startOfDay(startTime), endDateTime: endOfDay(endTime) };
  }
}
