import type { OrderRecord, OrderStatus } from '../../../services/orders/OrderRecord';
import { endOfDay, startOfDay } from '../../../services/utils/days';
import { ListStore, onlyChosen } from '../../../ui/paging';
import { MyOrderApi, type MyOrderFilter } from '../api/MyOrderApi';

export interface OrderFilter {
  /** The first and the last day on which orders were made. */
  startDate?: Date;
  endDate?: Date;
  /** The labels of grades. */
  selectedGrades?: string[];
  /** Ids of `myDuty`. */
  duties?: number[];
}

/** The orders of the user's own students that are in certain states, or all of them. */
export class MyOrderListStore extends ListStore<OrderRecord, OrderFilter> {
  protected readonly fetch = MyOrderApi.getOrderList;
  protected readonly pageSize = 50;
  protected readonly toast = '数据加载中...';

  constructor(
    readonly name: string,
    private readonly status?: OrderStatus[],
  ) {
    super();
  }

  protected request(): MyOrderFilter {
    const { startDate, endDate, selectedGrades, duties } = this.params;
    return {
      orderBy: 'DESC',
      ...onlyChosen({
        name: this.searchString,
        stuName: this.searchString,
        status: this.status,
        grades: selectedGrades,
        startDate: startOfDay(startDate),
        endDate: endOfDay(endDate),
        duties,
      }),
    };
  }
}
