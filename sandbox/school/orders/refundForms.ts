import dayjs from 'dayjs';
import type { RefundValue } from '../../../app/forms/suites/RefundApprove';
import { refundOf } from '../../../app/services/orders/pricing';
import type { Approval } from '../approvals';
import { fillIn } from '../approvals/filledForms';
import type { FormTemplate } from '../approvals/formTemplates';
import { type Person, userIdOf } from '../people';
import type { Student } from '../students/students';
import type { HoursOf, Order } from './book';
import { total } from './hours';
import { worthOf } from './moves';

const DECIDER = userIdOf(10);

export type Decision = 'pending' | 'cancel' | 'approved' | 'rejected';

const decisions = { pending: 'approving', cancel: 'approving', approved: 'approved', rejected: 'rejected' } as const;

interface Wish {
  id: string;
  order: Order;
  stocks: HoursOf[];
  student: Student;
  decision: Decision;
  createdAt: string;
  isOfCard?: boolean;
  reason?: string;
}

/** What somebody has asked for in writing, and how far it has come. */
export function refundForm(templates: FormTemplate[], people: Person[], wish: Wish): Approval {
  const { id, order, stocks, student, decision: status, createdAt, isOfCard = false, reason = '孩子时间安排不开，减少上课次数。' } = wish;
  const nameOf = (userId?: string) => people.find((person) => person.userId === userId)?.name ?? '';
  const worth = worthOf(order);
  const period = total(stocks.map((part) => part.period));
  const value: RefundValue = {
    studentName: student.name,
    orderId: order.sn,
    orderPeriod: worth.currentBuyPeriod,
    orderAmount: worth.currentPayable,
    orderTime: dayjs(order.createdAt).format('YYYY/MM/DD HH:mm'),
    orderSubmitter: nameOf(order.owner),
    refundPeriodCardList: stocks.map(({ stock, period: hours }) => ({ id: stock.sn, name: stock.card.plan.subject ?? '', period: hours })),
    refundPeriod: period,
    refundAmount: refundOf(worth, period),
    refundSubmitter: [{ userId: order.createdBy, name: nameOf(order.createdBy) }],
    reason,
  };
  const link = isOfCard
    ? { funcSecondId: 'PeriodCard', funcSubId: 'PeriodCardAuditManageRefund', recordId: stocks[0].stock.id }
    : { funcSecondId: 'MyOrders', funcSubId: 'OrdersAuditManageRefund', recordId: order.id };
  const template = templates.find((one) => one.id === (isOfCard ? 'form-card-refund' : 'form-refund'))!;
  const isDecided = status === 'approved' || status === 'rejected';
  const claim = isDecided && { claimTime: dayjs(createdAt).add(1, 'hour').toISOString() };
  return {
    ...fillIn(template, people, { refund: [value] }, { formId: `form-${id}`, createdAt, link, userId: order.createdBy, variant: 0 }),
    status,
    procId: `SP${id}`,
    flowTaskList: [
      {
        taskId: `${id}-task-1`,
        taskType: 'one',
        status: isDecided ? status : 'pending',
        approveOpinion: false,
        ...claim,
        candidateList: [{ userId: DECIDER, userName: nameOf(DECIDER), status: decisions[status], ...claim }],
      },
    ],
  };
}
