import { says } from '../../../services/http/says';
import { SentOnce } from '../../../services/http/SentOnce';
import { notice } from '../../../services/notices/notice';
import type { OrderRecord } from '../../../services/orders/OrderRecord';
import { perLogin } from '../../../services/session/login';
import { isOwnName } from '../../../services/session/userInfo';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import type { MadeOrder, OrderReply, OrderRequest } from '../api/Commodity';
import { CommodityApi } from '../api/CommodityApi';
import { MyOrderApi } from '../api/MyOrderApi';
import type { OrderDetail } from '../api/OrderDetail';

const NEWEST = 50;

interface Submission {
  gradeId: string;
  studentId: string;
  requests: OrderRequest[];
}

/** Recognises an order by its hours and amounts, because the platform may give it another name than its product has. */
const isOf = (order: OrderDetail) => {
  const maker = order.purchaseProgresses?.[0]?.operator;
  if (maker && !isOwnName(maker)) return () => false;
  return ({ periodCards, amount, subscription = 0 }: OrderRequest) =>
    says(
      { ...order, subscription: order.subscription ?? 0 },
      { periodTotal: periodCards.reduce((sum, { period }) => sum + period, 0), payable: amount, subscription },
    );
};

const createSending = () =>
  new SentOnce<Submission, OrderRecord, OrderReply>({
    submit: async ({ gradeId, studentId, requests }) => (await CommodityApi.makeOrder(gradeId, studentId, requests))!,
    list: async ({ studentId: id }) => (await MyStudentApi.getStuOrderList({ id, orderBy: 'DESC' }, 1, NEWEST, 'refused')).data,
    isSame: async ({ id }, { requests }) => requests.some(isOf(await MyOrderApi.getOrderDetail(id))),
    restore(made) {
      // The user has been told of a broken connection, and may have left the page since.
      notice.text('订单已提交成功，没有重复下单');
      return { succeed: true, successResult: made as MadeOrder[] };
    },
  });

/** By student. They outlive the page: a user who leaves it after a lost reply and comes back would order everything twice. */
const sendings = perLogin(() => new Map<string, ReturnType<typeof createSending>>());

/** Makes the orders of a student, each once. */
export function sendOrders(submission: Submission, openFirst: (order: OrderRecord) => void) {
  const sending = sendings().get(submission.studentId) ?? createSending();
  sendings().set(submission.studentId, sending);
  return sending.send(submission, openFirst);
}
