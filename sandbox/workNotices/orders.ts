import { MessageCategoryType, MessageWorkType } from '../../app/im/syncTypes';
import { FunctionIds } from '../../app/screens/workbench/notices/FunctionIds';
import { OrderStatus } from '../../app/services/orders/OrderRecord';
import type { School } from '../school';
import { heardIn } from '../school/membership';
import type { Order, PeriodCard } from '../school/orders';
import { hoursOfAll, statusOf } from '../school/orders/hours';
import type { Student } from '../school/students/students';
import type { World } from '../world';
import { type WorkNotice, workNotices } from '.';
import type { DatedNotice } from './approvals';

/** What the people hear who look after the student, and those who look after the parent. */
const news = {
  closing: {
    title: '订单即将关闭',
    text: '家长尚未付款，订单即将关闭',
    functionIds: [FunctionIds.ORDER_IS_CLOSING_TO_STUDENT_OWNER, FunctionIds.ORDER_IS_CLOSING_TO_PARENTS_OWNER],
  },
  closed: {
    title: '订单已关闭',
    text: '家长未按时付款，订单已关闭',
    functionIds: [FunctionIds.ORDER_CLOSED_TO_STUDENT_OWNER, FunctionIds.ORDER_CLOSED_TO_PARENTS_OWNER],
  },
  paid: {
    title: '订单已付款',
    text: '家长已付清订单',
    functionIds: [FunctionIds.ORDER_PAID_TO_STUDENT_OWNER, FunctionIds.ORDER_PAID_TO_PARENTS_OWNER],
  },
  refunded: {
    title: '订单已退费',
    text: '订单已全部退费',
    functionIds: [FunctionIds.ORDER_CLOSED_TO_STUDENT_OWNER, FunctionIds.ORDER_CLOSED_TO_PARENTS_OWNER],
  },
};

type OrderEvent = keyof typeof news;

const about = { workType: MessageWorkType.CHECK_DETAIL, category: MessageCategoryType.TEACHING_MANAGEMENT, icon: 'students' };

/** Somebody who looks after both hears it once, as the one who looks after the student: that notice lets them act on the order. */
function noticesOfOrder(school: School, event: OrderEvent, order: Order, student: Student): WorkNotice[] {
  const { title, text, functionIds } = news[event];
  const { owner, sharers } = school.families.find(({ id }) => id === student.familyId)!;
  const ofParent = [owner, ...sharers].filter((userId) => userId !== student.owner);
  return [student.owner, ...ofParent].flatMap((to, index) =>
    to
      ? {
          ...about,
          to,
          orgId: heardIn(school, to, student.orgId),
          functionName: '学员订单',
          title,
          alert: [text, `学员：${student.name}`, `订单：${order.ordersName}`],
          functionId: functionIds[index ? 1 : 0],
          functionParam: { orderId: order.id, type: statusOf(order) },
        }
      : [],
  );
}

const tell = (world: World, notices: WorkNotice[]) => {
  for (const notice of notices) workNotices(world).tell(notice);
};

export const tellOfOrder = (world: World, event: OrderEvent, order: Order, student: Student) =>
  tell(world, noticesOfOrder(world.school, event, order, student));

const noticeOfEnd = (school: School, card: PeriodCard, student: Student): WorkNotice[] =>
  student.owner
    ? [
        {
          ...about,
          to: student.owner,
          orgId: heardIn(school, student.owner, student.orgId),
          functionName: '学员课时卡',
          title: '课时即将用完',
          alert: [`剩余${hoursOfAll(card.stock).left}课时，请及时续费`, `学员：${student.name}`, `课时卡：${card.plan.name}`],
          functionId: FunctionIds.CLASS_CARDS_DEPLETION,
          functionParam: { id: card.id },
        },
      ]
    : [];

/** When this number of hours is left on a card, the family has to buy more. */
export const FEW = 4;

export const tellOfDepletion = (world: World, card: PeriodCard, student: Student) => tell(world, noticeOfEnd(world.school, card, student));

const TOLD = 3;

const eventOf = (order: Order): [OrderEvent, string] | undefined => {
  const { paidAt, endedAt, status, createdAt, refunds } = order;
  if (statusOf(order) === OrderStatus.refunded) return ['refunded', refunds.at(-1)!.payouts[0].time];
  if (paidAt) return ['paid', paidAt];
  if (!endedAt) return ['closing', createdAt];
  return status === OrderStatus.closed ? ['closed', endedAt] : undefined;
};

/** What those who look after students and parents have heard of the last orders, and of cards that are almost empty. */
export function noticesOfOrders(school: School): DatedNotice[] {
  const students = new Map(school.students.map((student) => [student.id, student]));
  const ofOrders = school.orders.flatMap((order) => {
    const [event, at] = eventOf(order) ?? [];
    if (!event || !at) return [];
    return noticesOfOrder(school, event, order, students.get(order.studentId)!).map((notice) => ({
      id: `${event}-${order.id}-${notice.to}`,
      at: Date.parse(at),
      notice,
    }));
  });
  const ofCards = school.periodCards
    .filter((card) => !card.closedAt && hoursOfAll(card.stock).left <= FEW)
    .flatMap((card) =>
      noticeOfEnd(school, card, students.get(card.studentId)!).map((notice) => ({
        id: `few-${card.id}`,
        at: Date.parse(card.createdAt),
        notice,
      })),
    );
  const told = new Map<string, number>();
  return [...ofOrders, ...ofCards]
    .sort((one, other) => other.at - one.at)
    .filter(({ notice: { to, functionId } }) => {
      const count = (told.get(to + functionId) ?? 0) + 1;
      told.set(to + functionId, count);
      return count <= TOLD;
    });
}
