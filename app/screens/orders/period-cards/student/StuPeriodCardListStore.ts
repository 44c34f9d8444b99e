import type { PeriodCardRecord } from '../../../../services/orders/PeriodCardRecord';
import { MyStudentApi, type PeriodCardFilter } from '../../../../services/students/MyStudentApi';
import { CardListStore, type CardTab } from '../cardTabs';

/** The cards of one student. */
export class StuPeriodCardListStore extends CardListStore<PeriodCardRecord> {
  protected readonly fetch = MyStudentApi.getStuPeriodList;
  protected readonly toast = '数据加载中...';

  constructor(
    private readonly id: string,
    tab: CardTab,
  ) {
    super(tab);
  }

  /** The platform sorts cards in use by their hours and closed ones by their closing time, so only the direction is sent. */
  protected request(): PeriodCardFilter {
    return { id: this.id, status: this.tab.useStatusType, orderBy: this.orders!.endsWith('ASC') ? 'ASC' : 'DESC' };
  }
}
