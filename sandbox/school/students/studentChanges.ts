import dayjs from 'dayjs';
import { OrderStatus } from '../../../app/services/orders/OrderRecord';
import type { StuOperationAction } from '../../../app/services/students/OperationHistoryEntry';
import type { Order } from '../orders';
import { statusOf } from '../orders/hours';
import { type Family, studentTagGroups } from '../parents/families';
import { type Person, userIdOf } from '../people';
import type { Student } from './students';

/** What somebody did to a student, as its history tells it. Calls and maintenance records stand in lists of their own. */
export interface StudentChange {
  id: string;
  studentId: string;
  action: string;
  description?: string;
  /** Old and new value of each field that changed. */
  values?: { from?: string; to?: string }[];
  createdAt: string;
  /** User id. */
  operator: string;
}

type Change = Omit<StudentChange, 'id' | 'studentId'> & { action: StuOperationAction };

/** The head of the school, who enters the students and gives them to their owners. */
const HEAD = userIdOf(1);
const YEARS_KEPT = 2;

const { paid, awaitingRefund, refunded, cancelled, closed } = OrderStatus;
const PAID: OrderStatus[] = [paid, awaitingRefund, refunded];
const ends: Partial<Record<OrderStatus, StuOperationAction>> = { [cancelled]: '取消订单', [closed]: '订单关闭', [refunded]: '退费' };

/** What an order leaves in the history: it was added, perhaps paid, and perhaps ended. */
function changesOfOrder(order: Order, isFirst: boolean, operator: string) {
  const { ordersName: description, createdAt } = order;
  const status = statusOf(order);
  const actions: (StuOperationAction | undefined)[] = [
    '添加订单',
    PAID.includes(status) ? (isFirst ? '新签' : '续费') : undefined,
    ends[status],
  ];
  return actions.flatMap((action, hours): Change[] =>
    action ? [{ action, description, createdAt: dayjs(createdAt).add(hours, 'hour').toISOString(), operator }] : [],
  );
}

const tagNames = new Map(studentTagGroups.flatMap(({ tags }) => tags.map(({ id, name }) => [id, name])));

/** The entries that explain a student's present state. The family's owner has made them. */
function changesOf(student: Student, family: Family, people: Person[], orders: Order[]) {
  const { createdAt, owner, groupOwner, classEndingAt, tags, remarkTags, otherContacts } = student;
  const { owner: keeper = HEAD, allocationTime: keptSince = createdAt } = family;
  const changes: Change[] = [{ action: '入库', createdAt, operator: HEAD }];
  const note = (action: StuOperationAction, description: string) =>
    changes.push({ action, description, createdAt: keptSince, operator: keeper });

  const to = people.find(({ userId }) => userId === owner)?.name;
  if (to) changes.push({ action: '绑定负责人', description: '学员负责人', values: [{ to }], createdAt: keptSince, operator: HEAD });
  for (const { name, phone } of otherContacts) note('添加联系人', `${name} ${phone}`);
  for (const id of tags) note('添加标签', tagNames.get(id)!);
  for (const tag of remarkTags) note('添加备注标签', tag);
  for (const order of orders) changes.push(...changesOfOrder(order, order === orders[0], keeper));
  if (classEndingAt) changes.push({ action: '结课', createdAt: classEndingAt, operator: groupOwner! });
  return changes;
}

/** The first students came before histories were kept, so they have none. */
export function createStudentChanges(students: Student[], families: Family[], people: Person[], orders: Order[]) {
  const start = dayjs().subtract(YEARS_KEPT, 'year').toISOString();
  return students.flatMap((student) => {
    const { id: studentId, familyId } = student;
    const family = families.find(({ id }) => id === familyId)!;
    const own = orders.filter((order) => order.studentId === studentId).toReversed();
    return changesOf(student, family, people, own)
      .filter(({ createdAt }) => createdAt >= start)
      .map((change, index): StudentChange => ({ ...change, id: `change-${studentId}-${index + 1}`, studentId }));
  });
}
