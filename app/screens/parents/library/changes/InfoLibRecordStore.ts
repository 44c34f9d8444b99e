import { type InfoChangeRecord, InfoLibApi } from '../../../../services/parents/InfoLibApi';
import { endOfDay, startOfDay } from '../../../../services/utils/days';
import { ListStore, type RequestOf } from '../../../../ui/paging';

export interface RecordFilter {
  startDate?: Date;
  endDate?: Date;
  /** Names of actions. */
  actions?: string[];
}

/** What the staff did with the library's parents, the latest first. */
export class InfoLibRecordStore extends ListStore<InfoChangeRecord, RecordFilter> {
  protected readonly fetch = InfoLibApi.parentInfoChangeRecordList;
  protected readonly pageSize = 50;
  protected readonly toast = '加载中...';

  protected request(): RequestOf<typeof InfoLibApi.parentInfoChangeRecordList> {
    const { startDate, endDate, actions } = this.params;
    return { name: this.searchString, startDate: startOfDay(startDate), endDate: endOfDay(endDate), actions };
  }
}
