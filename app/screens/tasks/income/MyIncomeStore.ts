import { action, comparer, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { fenToYuan } from '../../../services/utils/money';
import { newestOnly } from '../../../services/utils/newestOnly';
import { MyRewardApi, ProfitType, type RewardFilter, type RewardTotals, SendType } from './api';
import { IncomeDetailStore } from './IncomeDetailStore';
import type { IncomeFilterParams } from './IncomeFilterStore';
import { rangeOf, type TimeRange, TimeType } from './TimeType';

interface IncomeChoice {
  orgIds?: string[];
  timeType: TimeType;
  /** The picked days. Other ranges are worked out when they are needed. */
  range?: TimeRange;
}

/** The user's income of one kind: its totals, what was paid out, and what still waits. */
export class MyIncomeStore {
  /** Money in fen. */
  @observable.ref accessor totalCountModel: RewardTotals | undefined;
  readonly lists: IncomeDetailStore[];
  choice: IncomeChoice = { timeType: TimeType.MONTH };
  private readonly begin = newestOnly();

  constructor(readonly profitType: ProfitType) {
    this.lists = [SendType.SEED, SendType.WAIT].map((sendType) => new IncomeDetailStore(sendType, this));
  }

  get filterParams(): RewardFilter {
    const { orgIds, timeType, range = rangeOf(timeType)! } = this.choice;
    return { type: this.profitType, orgIds, ...range };
  }

  /** Until the totals are known there is a dash in their place. */
  amountOf(count: (totals: RewardTotals) => number) {
    return this.totalCountModel ? this.format(count(this.totalCountModel)) : '-';
  }

  format = (num: number) => (this.profitType === ProfitType.MONEY ? fenToYuan(num) : String(num));

  /** A failure leaves what was known before. Who has earned nothing may get no number. */
  getTotalCount = async () => {
    const isNewest = this.begin();
    const totals = await MyRewardApi.getTotalCount(this.filterParams).catch(() => null);
    if (totals && isNewest()) this.setTotalCountModel({ num: 0, readyNum: 0, ...totals });
  };

  openFilter = () => {
    const { orgIds, startTime, endTime } = this.filterParams;
    const { timeType } = this.choice;
    navigate('MyIncomeFilterScreen', { orgIds, timeType, startTime, endTime, callBack: this.callBack } satisfies IncomeFilterParams);
  };

  /** The same choice again loads only what has not come. */
  callBack = (orgIds: string[], startTime: string, endTime: string, timeType: TimeType) => {
    const range = timeType === TimeType.DYNAMICTIME ? { startTime, endTime } : undefined;
    const choice = { orgIds, timeType, ...(range && { range }) };
    const isSame = comparer.structural(choice, this.choice);
    if (!isSame) {
      this.choice = choice;
      this.setTotalCountModel(undefined);
    }
    for (const list of this.lists) void (isSame ? list.loadMissing() : list.reload());
  };

  @action private setTotalCountModel(totals?: RewardTotals) {
    this.totalCountModel = totals;
  }
}
