import type { FunctionGroup, Post } from '../functions';
import { userIdOf } from '../people';

const LEARNER = userIdOf(13);

/** Whether somebody wins parents for the school. */
export const isAdviser = ({ titles }: Post) => titles.some((title) => /顾问|主管|校长|(?<!班)主任/.test(title));

export const customerFunctions: FunctionGroup = {
  name: '招生',
  functions: [
    { id: 'MarketingImport', name: '信息录入', isGranted: isAdviser },
    { id: 'MarketingQrImport', name: '二维码录入', isGranted: isAdviser },
    { id: 'ResourceCommonInfo', name: '信息库', isGranted: isAdviser },
    { id: 'MyCustomer', name: '我的家长', isGranted: isAdviser },
  ],
};

/** Every adviser may, except the trainee. */
export const mayCreateOrders = (post: Post) => isAdviser(post) && post.userId !== LEARNER;
