import type { SubmitDays } from '../../../crm/SubmitDaysScreen';
import type { OrderRecord, OrderStatus } from '../../../services/orders/OrderRecord';
import { MyStudentApi, type StudentOrderFilter } from '../../../services/students/MyStudentApi';
import { endOfDay, startOfDay } from '../../../services/utils/days';
import { ListStore } from '../../../ui/paging';

/** One student's orders of one kind, or of all kinds. */
export class StuOrderListStore extends ListStore<OrderRecord, SubmitDays> {
  protected readonly fetch = MyStudentApi.getStuOrderList;
  protected readonly toast = '数据加载中...';

  constructor(
    private readonly id: string,
    readonly name: string,
    private readonly status?: OrderStatus[],
  ) {
    super();
  }

  protected request(): StudentOrderFilter {
    const { startDate, endDate } = this.params;
    return {
      orderBy: 'DESC',
      id: this.id,
      name: this.searchString,
      stuName: this.searchString,
      status: this.status,
      startDate: startOfDay(startDate),
      endDate: endOfDay(endDate),
    };
  }
}
