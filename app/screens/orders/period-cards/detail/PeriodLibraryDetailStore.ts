import { action, observable } from 'mobx';
import { newestOnly } from '../../../../services/newestOnly';
import { PeriodCardApi } from '../../../../services/orders/PeriodCardApi';
import { type PeriodLibraryRecord, PeriodStatus } from '../../../../services/orders/PeriodCardRecord';
import { LazyRequest } from '../../../../ui/attempt';
import type { StudentHeader } from '../../shared/StuHeaderView';

export interface PeriodLibraryParams {
  libraryDetail: PeriodLibraryRecord;
  stuInfo: StudentHeader;
  /** The id of the period card that holds the record. */
  periodLibraryId: string;
  hideActions?: boolean;
}

export type RecordAction = '退费' | '退费记录' | '转课';

/** A stock-hours record. It comes from the card's list, and is loaded anew after a refund or a transfer. */
export class PeriodLibraryDetailStore {
  @observable.ref accessor record: PeriodLibraryRecord;
  private readonly begin = newestOnly();

  constructor(private readonly params: PeriodLibraryParams) {
    this.record = params.libraryDetail;
  }

  get actions(): RecordAction[] {
    const { status, serie, multiClass, visible } = this.record;
    if (this.params.hideActions || serie === 1) return [];
    if (status === PeriodStatus.PeriodStatusExhausted) return ['退费记录', '转课'];
    if (multiClass === 0) return ['退费', '转课'];
    return visible ? ['退费'] : [];
  }

  /** The parameters for the refund and the transfer screen. */
  get paramsToNext() {
    const { id: periodId, sn: orderSn, status } = this.record;
    const { periodLibraryId, stuInfo } = this.params;
    return { periodId, orderSn, periodLibraryId, stuInfo, recordOnly: status === PeriodStatus.PeriodStatusExhausted };
  }

  refresh = () => {
    const isNewest = this.begin();
    return LazyRequest(async () => {
      const records = await PeriodCardApi.getLibraryPeriodCardList(this.params.periodLibraryId);
      const record = records.find(({ id }) => id === this.record.id);
      if (record && isNewest()) this.setRecord(record);
    });
  };

  @action private setRecord(record: PeriodLibraryRecord) {
    this.record = record;
  }
}
