import { screenOf } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/appEvents';
import { oneAtATime } from '../../../services/oneAtATime';
import { MyOrderApi } from '../../../services/orders/MyOrderApi';
import type { OrderDetail } from '../../../services/orders/OrderDetail';
import { OrderStatus } from '../../../services/orders/OrderRecord';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { attempt, showSuccess } from '../../../ui/attempt';
import { dutyNames } from '../shared/dutyNames';
import { RecordStore } from '../shared/RecordStore';

/** What both details are opened with. */
export interface OrderDetailParams {
  orderId: string;
  /** The status, as the opener knew it: the order may have gone on since. */
  type: OrderStatus;
  /** The order is only read. */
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

interface LoadedOrder {
  orderInfo: OrderDetail;
  dutyPersons: string[];
}

/** An order that is not paid, or not any more. */
export class MyOrderDetailStore extends RecordStore<LoadedOrder> {
  constructor(
    private readonly params: Partial<OrderDetailParams>,
    /** Of the screen, which a paid order leaves to another one. */
    private readonly screenKey: string,
  ) {
    super('数据加载中...', () => this.fetchData());
  }

  get status() {
    return this.data?.orderInfo.status ?? this.params.type;
  }

  get mayCancel() {
    const { data, params } = this;
    return !!data && !params.hideActions && [awaitingPayment, awaitingBalance, awaitingDeposit].includes(data.orderInfo.status);
  }

  /** A reply that got lost may have cancelled it, and a refusal means that the order has gone on: either is shown. */
  doCancelOrder = oneAtATime(async (reason: string) => {
    const isCancelled = await attempt('取消中...', () => MyOrderApi.cancelOrder(this.params.orderId!, reason));
    if (isCancelled) await showSuccess('订单取消成功');
    emitAppEvent('OrderRecordShouldRefresh');
    await this.load();
  });

  private async fetchData(): Promise<LoadedOrder | undefined> {
    const { orderId, hideActions } = this.params;
    const orderInfo = await MyOrderApi.getOrderDetail(orderId!);
    const dutyPersons = dutyNames(await MyStudentApi.getDutyMember(orderInfo.studentId));
    if (orderInfo.status !== paid) return { orderInfo, dutyPersons };
    screenOf(this.screenKey).replaceBy('MyOrderPaidDetailScreen', { orderId, type: paid, hideActions });
    return undefined;
  }
}
