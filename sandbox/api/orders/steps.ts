import type { ProgressStep } from '../../../app/screens/orders/api/OrderDetail';
import { RefundStatus } from '../../../app/screens/orders/api/RefundRecord';
import { OrderStatus } from '../../../app/services/orders/OrderRecord';
import type { Order, Refund } from '../../school/orders/book';
import { refundStatusOf } from '../../school/orders/hours';
import type { Call } from '../endpoint';
import { nameOf } from '../names';

/** A step without a time is still to come. */
const step = (progress: string, time?: string, operator?: string): ProgressStep => ({ progress, operated: !!time, time, operator });

export function stepsOfOrder(call: Call, order: Order): ProgressStep[] {
  const { status, createdAt, createdBy, subscription, depositPaidAt, paidAt, endedAt } = order;
  const made = step('提交订单', createdAt, nameOf(call, createdBy));
  const deposit = subscription > 0 ? [step('支付定金', depositPaidAt)] : [];
  if (endedAt) {
    const end = status === OrderStatus.cancelled ? step('取消订单', endedAt, nameOf(call, order.endedBy)) : step('订单关闭', endedAt);
    return [made, ...deposit.filter(({ operated }) => operated), end];
  }
  return [made, ...deposit, step(subscription > 0 ? '支付尾款' : '家长付款', paidAt), step('课时到账', paidAt)];
}

const textOf = (time?: string | number) => (time ? new Date(time).toISOString() : undefined);

export function stepsOfRefund(refund: Refund): ProgressStep[] {
  const { approval, payouts } = refund;
  const { startUserName, createdAt, withdrawnAt, flowTaskList = [] } = approval;
  const asked = step('提交退费申请', textOf(createdAt), startUserName);
  const decider = flowTaskList.flatMap(({ candidateList = [] }) => candidateList).findLast(({ claimTime }) => claimTime);
  const decidedAt = textOf(decider?.claimTime);
  const status = refundStatusOf(refund);
  if (status === RefundStatus.withdrawn) return [asked, step('撤回申请', withdrawnAt ?? asked.time, startUserName)];
  if (status === RefundStatus.refused) return [asked, step('审批拒绝', decidedAt, decider?.userName)];
  const agreedAt = status === RefundStatus.reviewing ? undefined : (decidedAt ?? asked.time);
  return [asked, step('审批通过', agreedAt, agreedAt && decider?.userName), step('退费到账', payouts.at(-1)?.time)];
}
