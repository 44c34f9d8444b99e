import { notice } from '../../../services/notice';
import type { MadeOrder, OrderReply, OrderRequest } from '../../../services/orders/Commodity';
import { CommodityApi } from '../../../services/orders/CommodityApi';
import type { OrderRecord } from '../../../services/orders/OrderRecord';
import { SentOnce, sentOncePer } from '../../../services/SentOnce';
import { MyStudentApi } from '../../../services/students/MyStudentApi';

const NEWEST = 50;

/** By student. They outlive the page: whoever leaves it after a lost reply and comes back would order everything twice. */
const submissionFor = sentOncePer(
  (id: string) =>
    new SentOnce<OrderRecord, OrderReply>(
      async () => (await MyStudentApi.getStuOrderList({ id, orderBy: 'DESC' }, 1, NEWEST)).data,
      (made) => ({ succeed: true, successResult: made as MadeOrder[] }),
    ),
);

/** Makes the orders of a student, each once. */
export async function sendOrders(gradeId: string, studentId: string, requests: OrderRequest[]) {
  let isAnswered = false;
  const submit = async () => {
    const reply = await CommodityApi.makeOrder(gradeId, studentId, requests);
    isAnswered = true;
    return reply;
  };
  const reply = await submissionFor(studentId).send(submit, ({ ordersName }) => requests.some(({ name }) => name === ordersName));
  // The user has just been told of a broken connection, or has changed something since.
  if (!isAnswered) notice.text('订单已提交成功，没有重复下单');
  return reply;
}
