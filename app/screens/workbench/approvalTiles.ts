import type { AuditCounts } from '../../services/AuditApi';
import { DEFAULT_FORM_ICON } from '../../services/settings';
import type { FunctionGroup } from './FunctionGrid';

const lists: [id: string, text: string, count?: keyof AuditCounts][] = [
  ['MyPending', '待我审批', 'approvingCount'],
  ['MyApproved', '我已审批'],
  ['MyApplication', '我的申请'],
  ['CcMe', '抄送我的', 'carbonCount'],
  ['ShareMe', '分享我的', 'shareCount'],
];

/** Everybody has them, whatever else they may do. */
export const approvalTiles = (counts: AuditCounts): FunctionGroup => ({
  name: '审批',
  children: lists.map(([id, text, count]) => ({ id, text, icon: DEFAULT_FORM_ICON, badge: count && counts[count] })),
});
