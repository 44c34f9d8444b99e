import type { OrderStatus, ParentOrder } from '../../../services/orders/OrderRecord';
import { ParentApi } from '../../../services/parents/ParentApi';
import type { RequestOf } from '../../../ui/paging';
import { type DayRange, ParentOwnListStore } from './ParentOwnListStore';

export interface OrderFilter extends DayRange {
  status?: OrderStatus[];
}

export class ParentOrderListStore extends ParentOwnListStore<ParentOrder, OrderFilter> {
  fetch = ParentApi.getStuOrders;
  searchesOnBlur = true;

  request(): RequestOf<typeof ParentApi.getStuOrders> {
    const { status } = this.params;
    return { ...super.request(), status: status?.length ? status : undefined };
  }
}
