import type { FunctionGroup, Post } from '../functions';
import { isAdviser } from '../parents/functions';

/** Whether somebody receives parents at the door, or leads a campus or its advisers. */
export const receivesVisitors = ({ isAdmin, titles }: Post) => isAdmin || titles.some((title) => /前台|咨询主管|校长|总经理/.test(title));

export const visitsFunctions: FunctionGroup = {
  name: '到访',
  functions: [
    { id: 'MyVisit', name: '我的到访', isGranted: isAdviser },
    { id: 'VisitManagement', name: '到访管理', isGranted: receivesVisitors },
  ],
};
