import dayjs from 'dayjs';
import type { RefundValue } from '../../../app/forms/suites/RefundApprove';
import { refundOf } from '../../../app/screens/orders/api/pricing';
import type { Approval } from '../approvals';
import { fillIn } from '../approvals/filledForms';
import type { FormTemplate } from '../approvals/formTemplates';
import { type Person, userIdOf } from '../people';
import type { Student } from '../students/students';
import type { HoursOf, Order } from './book';
import { freeOf, total } from './hours';
import { apply, isOfHours, worthOf } from './moves';

const DECIDER = userIdOf(10);

export type Decision = 'pending' | 'cancel' | 'approved' | 'rejected';

const decisions = { pending: 'approving', cancel: 'approving', approved: 'approved', rejected: 'rejected' } as const;

interface Content {
  order: Order;
  stocks: HoursOf[];
  student: Student;
  isOfCard?: boolean;
}

interface Wish extends Content {
  id: string;
  decision: Decision;
  createdAt: string;
}

const nameOf = (people: Person[], userId?: string) => people.find((person) => person.userId === userId)?.name ?? '';

/** What is written in the form, and the record that it was filled in for. */
function contentOf(people: Person[], { order, stocks, student, isOfCard }: Content) {
  const worth = worthOf(order);
  const period = total(stocks.map((part) => part.period));
  const value: RefundValue = {
    studentName: student.name,
    orderId: order.sn,
    orderPeriod: worth.currentBuyPeriod,
    orderAmount: worth.currentPayable,
    orderTime: dayjs(order.createdAt).format('YYYY/MM/DD HH:mm'),
    orderSubmitter: nameOf(people, order.owner),
    refundPeriodCardList: stocks.map(({ stock, period: hours }) => ({ id: stock.sn, name: stock.card.plan.subject ?? '', period: hours })),
    refundPeriod: period,
    refundAmount: refundOf(worth, period),
    refundSubmitter: [{ userId: order.createdBy, name: nameOf(people, order.createdBy) }],
    reason: '孩子时间安排不开，减少上课次数。',
  };
  const link = isOfCard
    ? { funcSecondId: 'PeriodCard', funcSubId: 'PeriodCardAuditManageRefund', recordId: stocks[0].stock.id }
    : { funcSecondId: 'MyOrders', funcSubId: 'OrdersAuditManageRefund', recordId: order.id };
  return { value, link };
}

/** What somebody has asked for in writing, and how far it has come. */
export function refundForm(templates: FormTemplate[], people: Person[], wish: Wish): Approval {
  const { id, order, decision: status, createdAt, isOfCard = false } = wish;
  const { value, link } = contentOf(people, wish);
  const template = templates.find((one) => one.id === (isOfCard ? 'form-card-refund' : 'form-refund'))!;
  const isDecided = status === 'approved' || status === 'rejected';
  const claim = isDecided && { claimTime: dayjs(createdAt).add(1, 'hour').toISOString() };
  return {
    ...fillIn(template, people, { refund: [value] }, { formId: id, createdAt, link, userId: order.createdBy, variant: 0 }),
    status,
    procId: `SP${id.slice(2)}`,
    flowTaskList: [
      {
        taskId: `${id}-task-1`,
        taskType: 'one',
        status: isDecided ? status : 'pending',
        approveOpinion: false,
        ...claim,
        candidateList: [{ userId: DECIDER, userName: nameOf(people, DECIDER), status: decisions[status], ...claim }],
      },
    ],
  };
}

const HOURS = 6;

/** Links the refund that waits for the heads to an order, one that its applicant has made. */
export function giveOrder(approvals: Approval[], orders: Order[], students: Student[], people: Person[]) {
  const approval = approvals.find(({ templateId, status }) => templateId === 'form-refund' && status === 'pending')!;
  const order = orders.find(
    (one) => one.createdBy === approval.startUserId && isOfHours(one) && one.stock.some(({ card }) => freeOf(card) >= HOURS),
  )!;
  const stocks = [{ stock: order.stock[0], period: HOURS }];
  const student = students.find(({ id }) => id === order.studentId)!;
  const { value, link } = contentOf(people, { order, stocks, student });
  approval.link = link;
  approval.body.find(({ componentName }) => componentName === 'RefundApprove')!.value = value;
  apply({ id: approval.formId, approval, stocks });
}
