import { screenOf } from '../../../navigation/NavigationService';
import { extra } from '../../../services/http/refusal';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { movedOn } from '../../../services/notices/movedOn';
import { OrderStatus, orderStatusNames } from '../../../services/orders/OrderRecord';
import { attempt } from '../../../ui/loading/attempt';
import { showSuccess } from '../../../ui/loading/loading';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { MyOrderApi } from '../api/MyOrderApi';
import type { OrderDetail } from '../api/OrderDetail';
import { fetchDutyNames } from '../shared/dutyNames';

/** The route parameters of both order details. */
export interface OrderDetailParams {
  orderId: string;
  /** The status in the list or notice that opened the screen. It may be old, so it counts only until the order has loaded. */
  type: OrderStatus;
  /** Cancelling, refund and transfer are not offered. */
  hideActions?: boolean;
}

export const cancelReasons = [
  '老师态度太差',
  '信息填写错误，重新购买',
  '我不想报名了',
  '所选老师无课段',
  '学生转校，不在本地',
  '学生没时间',
];

const { awaitingPayment, awaitingBalance, awaitingDeposit, paid } = OrderStatus;
const cancellable = [awaitingPayment, awaitingBalance, awaitingDeposit];

interface LoadedOrder {
  orderInfo: OrderDetail;
  dutyPersons?: string[];
}

/** An order that is unpaid, cancelled, closed or refunded. A paid one is handed over to its own screen. */
export class MyOrderDetailStore extends RecordStore<LoadedOrder> {
  constructor(
    private readonly params: OrderDetailParams,
    /** The key of the screen's route, for handing over. */
    private readonly screenKey: string,
  ) {
    super('数据加载中...', () => this.fetchData());
  }

  get status() {
    return this.data?.orderInfo.status ?? this.params.type;
  }

  get mayCancel() {
    const { data, params } = this;
    return !!data && !params.hideActions && cancellable.includes(data.orderInfo.status);
  }

  /** The family may have paid since the order was loaded. In any case the order loads again: after a lost reply it shows what has become of it. */
  doCancelOrder = async (reason: string) => {
    const { orderId } = this.params;
    const isCancelled = await attempt('取消中...', async () => {
      const { status } = await MyOrderApi.getOrderDetail(orderId);
      if (!cancellable.includes(status)) movedOn('订单', orderStatusNames[status]);
      await MyOrderApi.cancelOrder(orderId, reason);
    });
    if (isCancelled) await showSuccess('订单取消成功');
    emitAppEvent('OrderStatusChanged');
    await this.load();
  };

  private async fetchData(): Promise<LoadedOrder | undefined> {
    const { orderId, hideActions } = this.params;
    const orderInfo = await MyOrderApi.getOrderDetail(orderId);
    if (orderInfo.status !== this.status) emitAppEvent('OrderStatusChanged');
    if (orderInfo.status !== paid) return { orderInfo, dutyPersons: await extra(fetchDutyNames(orderInfo.studentId), undefined) };
    screenOf(this.screenKey).replaceBy('MyOrderPaidDetailScreen', { orderId, type: paid, hideActions });
    return undefined;
  }
}
