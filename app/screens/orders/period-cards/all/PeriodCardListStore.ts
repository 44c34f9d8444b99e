import type { CardUse, ListedPeriodCard, PeriodCardListFilter } from '../../../../services/orders/PeriodCardRecord';
import { onlyChosen } from '../../../../ui/paging';
import { PeriodCardApi } from '../../api/PeriodCardApi';
import { CardListStore } from '../cardTabs';

export interface PeriodCardFilterValues {
  /** Ids of `myDuty`. */
  duties?: number[];
  subjects?: string[];
  useStatus?: CardUse;
  enableScheduling?: 0 | 1;
  /** As typed. */
  residuePeriodMin?: string;
  residuePeriodMax?: string;
  /** The first and the last day on which cards were closed. */
  closeDateStart?: Date;
  closeDateEnd?: Date;
}

const numberOf = (text?: string) => (text ? parseInt(text, 10) : undefined);

/** The cards of the user's own students. */
export class PeriodCardListStore extends CardListStore<ListedPeriodCard, PeriodCardFilterValues> {
  protected readonly fetch = PeriodCardApi.getPeriodCardList;
  protected readonly pageSize = 20;
  protected readonly toast = '加载中...';

  protected request(): PeriodCardListFilter {
    const { residuePeriodMin, residuePeriodMax, ...filter } = this.params;
    return {
      status: this.tab.useStatusType,
      orders: this.orders as PeriodCardListFilter['orders'],
      ...onlyChosen({
        ...filter,
        name: this.searchString,
        residuePeriodMin: numberOf(residuePeriodMin),
        residuePeriodMax: numberOf(residuePeriodMax),
      }),
    };
  }
}
