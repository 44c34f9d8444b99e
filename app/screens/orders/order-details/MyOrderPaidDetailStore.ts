import { screenOf } from '../../../navigation/NavigationService';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { OrderStatus } from '../../../services/orders/OrderRecord';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { MyOrderApi } from '../api/MyOrderApi';
import type { OrderDetail, OrderPurchaseRecord } from '../api/OrderDetail';
import { fetchDutyNames } from '../shared/dutyNames';
import type { OrderDetailParams } from './MyOrderDetailStore';

interface LoadedPaidOrder {
  /** The order with its hours as they are now. */
  curInfo: OrderDetail;
  /** The order as it was bought. */
  orderInfo: OrderPurchaseRecord;
  dutyPersons?: string[];
}

export class MyOrderPaidDetailStore extends RecordStore<LoadedPaidOrder> {
  constructor(
    private readonly params: OrderDetailParams,
    /** The key of the screen's route: an order that was refunded meanwhile is handed over to the other detail. */
    private readonly screenKey: string,
  ) {
    super('数据加载中...', () => this.fetchData());
  }

  /** The parameters for the refund and the transfer screen. */
  get paramsToNext() {
    const { curInfo, orderInfo } = this.data!;
    const { studentId, stuAvatar: avatar, stuName: name, type, gender, stuGrade: grade, ownerName: owner } = curInfo;
    return { orderId: this.params.orderId, orderSn: orderInfo.sn, basicInfo: { studentId, avatar, name, type, gender, grade, owner } };
  }

  private async fetchData(): Promise<LoadedPaidOrder | undefined> {
    const { orderId, hideActions } = this.params;
    const record = MyOrderApi.getOrderPaidDetail(orderId);
    record.catch(() => {});
    const curInfo = await MyOrderApi.getOrderDetail(orderId);
    if (curInfo.status !== OrderStatus.paid) {
      emitAppEvent('OrderStatusChanged');
      screenOf(this.screenKey).replaceBy('MyOrderDetailScreen', { orderId, type: curInfo.status, hideActions });
      return undefined;
    }
    const [orderInfo, dutyPersons] = await Promise.all([record, fetchDutyNames(curInfo.studentId)]);
    return { curInfo, orderInfo, dutyPersons };
  }
}
