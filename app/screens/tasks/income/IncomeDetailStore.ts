import { showLoadingLate } from '../../../ui/loading';
import { ListStore } from '../../../ui/paging';
import { MyRewardApi, SendType, type RewardRow } from './api';
import type { MyIncomeStore } from './MyIncomeStore';

/** The rewards that were paid out, or those that wait. */
export class IncomeDetailStore extends ListStore<RewardRow> {
  protected readonly showToast = () => showLoadingLate('加载中...');
  protected readonly fetch;

  constructor(
    readonly sendType: SendType,
    private readonly income: MyIncomeStore,
  ) {
    super();
    this.fetch = sendType === SendType.SEED ? MyRewardApi.getSendDetails : MyRewardApi.getWaitDetails;
  }

  protected request() {
    return this.income.filterParams;
  }

  /** Something may have been paid out since: the totals follow. */
  createIterator() {
    super.createIterator();
    void this.income.getTotalCount();
  }
}
