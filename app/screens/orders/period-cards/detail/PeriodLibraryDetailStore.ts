import { type PeriodLibraryRecord, PeriodStatus } from '../../../../services/orders/PeriodCardRecord';
import { RecordStore } from '../../../../ui/loading/RecordStore';
import { PeriodCardApi } from '../../api/PeriodCardApi';
import type { StudentHeader } from '../../shared/StuHeaderView';

export interface PeriodLibraryParams {
  libraryDetail: PeriodLibraryRecord;
  stuInfo: StudentHeader;
  /** The id of the period card that holds the record. */
  periodLibraryId: string;
  hideActions?: boolean;
}

type RecordAction = '退费' | '退费记录' | '转课';

/** A stock-hours record. It comes from the card's list, and is loaded anew after a refund or a transfer. */
export class PeriodLibraryDetailStore extends RecordStore<PeriodLibraryRecord> {
  constructor(private readonly params: PeriodLibraryParams) {
    super('数据加载中', async () => {
      const records = await PeriodCardApi.getLibraryPeriodCardList(params.periodLibraryId);
      return records.find(({ id }) => id === params.libraryDetail.id) ?? this.data;
    });
    this.data = params.libraryDetail;
  }

  get record() {
    return this.data!;
  }

  get actions(): RecordAction[] {
    const { status, serie, multiClass, visible } = this.record;
    if (this.params.hideActions || serie === 1) return [];
    if (status === PeriodStatus.PeriodStatusExhausted) return ['退费记录', '转课'];
    if (!multiClass) return ['退费', '转课'];
    return visible ? ['退费'] : [];
  }

  /** The parameters for the refund and the transfer screen. */
  get paramsToNext() {
    const { id: periodId, sn: orderSn, status } = this.record;
    const { periodLibraryId, stuInfo } = this.params;
    return { periodId, orderSn, periodLibraryId, stuInfo, recordOnly: status === PeriodStatus.PeriodStatusExhausted };
  }
}
