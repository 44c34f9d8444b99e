import type { FunctionGroup, Post } from '../functions';

/** Whether somebody runs an organisation or leads its consultants. */
export const managesCalls = ({ isAdmin, titles }: Post) => isAdmin || titles.some((title) => /总经理|校长|主管/.test(title));

export const callsFunctions: FunctionGroup = {
  name: '通话',
  functions: [{ id: 'CallManagement', name: '通话管理', isGranted: managesCalls }],
};
