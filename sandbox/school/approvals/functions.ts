import type { FunctionGroup } from '../functions';

export const approvalFunctions: FunctionGroup = {
  name: '审批',
  functions: [
    { id: 'MyPending', name: '待我审批' },
    { id: 'MyApproved', name: '我已审批' },
    { id: 'MyApplication', name: '我的申请' },
    { id: 'CcMe', name: '抄送我的' },
    { id: 'ShareMe', name: '分享我的', isGranted: ({ org }) => org.tenantId === 't1' },
  ],
};
