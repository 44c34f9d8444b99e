import type { FunctionGroup, Post } from '../functions';
import { mayCreateOrders } from '../parents/functions';

/** Whether somebody advises or teaches students to whom the school has sold something. */
const hasStudents = ({ titles }: Post) => titles.some((title) => /老师|教学|主任|校长|主管|顾问/.test(title));

export const ordersFunctions: FunctionGroup = {
  name: '订单',
  functions: [
    { id: 'OrdersCreate', name: '新建订单', isGranted: mayCreateOrders },
    { id: 'MyOrders', name: '学员订单', isGranted: hasStudents },
    { id: 'PeriodCard', name: '学员课时卡', isGranted: hasStudents },
  ],
};
