import { action } from 'mobx';
import { ListStore, type PagedList } from '../../../ui/paging';
import { MyRewardApi, type RewardFilter, type RewardRow, SendType } from './api';
import type { MyIncomeStore } from './MyIncomeStore';

/** The rewards that were paid out, or those that wait. */
export class IncomeDetailStore extends ListStore<RewardRow> {
  protected readonly toast = '加载中...';
  protected readonly fetch;

  constructor(
    readonly sendType: SendType,
    private readonly income: MyIncomeStore,
  ) {
    super();
    this.fetch = sendType === SendType.SEED ? MyRewardApi.getSendDetails : MyRewardApi.getWaitDetails;
  }

  protected request(): RewardFilter {
    return this.income.filterParams;
  }

  /** Pulling one list down loads the other one, too: a reward that was paid out meanwhile has moved there. */
  @action.bound async onRefresh(list?: PagedList) {
    if (list) for (const other of this.income.lists) if (other !== this) void other.onRefresh();
    await super.onRefresh(list);
  }

  /** The request has the present moment in it, and differs each time although the choice is the same. */
  protected queryOf() {
    return this.income.choice;
  }

  /** The totals follow the rows. */
  createIterator() {
    super.createIterator();
    void this.income.getTotalCount();
  }
}
