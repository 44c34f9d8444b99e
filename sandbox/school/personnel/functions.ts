import type { FunctionGroup, Post } from '../functions';

export const managesStaff = ({ isAdmin }: Post) => isAdmin;

export const personnelFunctions: FunctionGroup = {
  name: '人事',
  functions: [
    { id: 'StaffManage', name: '人员管理', isGranted: managesStaff },
    { id: 'PersonnelToDo', name: '人事待办', isGranted: managesStaff },
  ],
};
