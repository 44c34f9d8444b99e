/** The actions in a student's history. The service identifies them by the names that are shown. */
export const stuOperationActions = [
  '回访',
  '家长会',
  '教讨会',
  '常规沟通',
  '绑定负责人',
  '更改负责人',
  '取消负责人',
  '添加订单',
  '取消订单',
  '订单关闭',
  '定金退费',
  '新签',
  '续费',
  '退费',
  '结课',
  '添加标签',
  '删除标签',
  '添加备注标签',
  '删除备注标签',
  '入库',
  '添加联系人',
  '删除联系人',
  '修改联系人',
  '修改学员信息',
] as const;

export type StuOperationAction = (typeof stuOperationActions)[number];

/** Actions that exist only for signed students. */
export const actionsOfSigned: readonly StuOperationAction[] = ['新签', '续费', '退费', '结课'];

/** An entry of a student's history. */
export interface OperationHistoryEntry {
  id: string;
  /** The name of the action. */
  title: string;
  description?: string;
  /** JSON list with one text per changed value: the old and the new value, separated by "&update;". */
  content?: string;
  createdAt: string;
  /** The person who did it. */
  createdBy: string;
}
