import { OrderStatus } from '../../../services/orders/OrderRecord';
import { MyOrderApi } from '../api/MyOrderApi';
import type { OrderDetail } from '../api/OrderDetail';
import { fetchDutyNames } from '../shared/dutyNames';
import { MyOrderDetailStore } from './MyOrderDetailStore';

jest.mock('../shared/dutyNames');

test('an order can be cancelled without its team, but not while nobody knows whether it was paid', async () => {
  const order = { status: OrderStatus.awaitingPayment } as OrderDetail;
  const read = jest.spyOn(MyOrderApi, 'getOrderDetail').mockResolvedValue(order);
  const cancel = jest.spyOn(MyOrderApi, 'cancelOrder').mockResolvedValue(null);
  const store = new MyOrderDetailStore({ orderId: 'o1', type: order.status }, 'screen');
  jest.mocked(fetchDutyNames).mockRejectedValueOnce(new Error('no team'));
  await store.load();
  expect(store.mayCancel).toBe(true);
  read.mockRejectedValueOnce(new Error('no network'));
  await store.doCancelOrder('学生没时间');
  expect(cancel).not.toHaveBeenCalled();
  await store.doCancelOrder('学生没时间');
  expect(cancel).toHaveBeenCalledTimes(1);
});
