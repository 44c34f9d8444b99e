import type { MadeOrder, OrderReply, OrderRequest } from '../../../services/orders/Commodity';
import { CommodityApi } from '../../../services/orders/CommodityApi';
import type { OrderRecord } from '../../../services/orders/OrderRecord';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { SentOnce } from '../shared/SentOnce';

const NEWEST = 50;

/** By student. They outlive the page: whoever leaves it after a lost reply and comes back would order everything twice. */
const submissions = new Map<string, SentOnce<OrderRecord, OrderReply>>();

function submissionFor(id: string) {
  const known = submissions.get(id);
  if (known) return known;
  const begun = new SentOnce<OrderRecord, OrderReply>(
    async () => (await MyStudentApi.getStuOrderList({ id, orderBy: 'DESC' }, 1, NEWEST)).data,
    (made) => ({ succeed: true, successResult: made as MadeOrder[] }),
  );
  submissions.set(id, begun);
  return begun;
}

/** Makes the orders of a student, each once. */
export const sendOrders = (gradeId: string, studentId: string, requests: OrderRequest[]) =>
  submissionFor(studentId).send(
    () => CommodityApi.makeOrder(gradeId, studentId, requests),
    ({ ordersName }) => requests.some(({ name }) => name === ordersName),
  );
