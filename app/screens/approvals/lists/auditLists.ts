import { AuditApi, type AuditCounts } from '../../../services/approvals/AuditApi';
import { AuditStatus, FormDetailNavigateType } from '../../../services/approvals/AuditDetailInterFace';

/** The lists, named as their routes. */
export enum formIdType {
  MyPending = 'MyPending',
  MyApproved = 'MyApproved',
  MyApplication = 'MyApplication',
  CopyMe = 'CcMe',
  ShareMe = 'ShareMe',
}

/** The `type` with which each list opens an approval's detail. */
export const auditType = {
  [formIdType.MyPending]: FormDetailNavigateType.APPROVING,
  [formIdType.MyApproved]: FormDetailNavigateType.APPROVED,
  [formIdType.MyApplication]: FormDetailNavigateType.MINE_APPROVE,
  [formIdType.CopyMe]: FormDetailNavigateType.COPY_ME,
  [formIdType.ShareMe]: FormDetailNavigateType.SHARE_ME,
};

export const requests = {
  [formIdType.MyPending]: AuditApi.getApprovingAuditedList,
  [formIdType.MyApproved]: AuditApi.getAuditedList,
  [formIdType.MyApplication]: AuditApi.getMineAuditList,
  [formIdType.CopyMe]: AuditApi.getCcAuditList,
  [formIdType.ShareMe]: AuditApi.getShareAuditedList,
};

/** Which of the user's counts stands beside a list's title. */
export const counts: { [list in formIdType]?: keyof AuditCounts } = {
  [formIdType.MyPending]: 'approvingCount',
  [formIdType.CopyMe]: 'carbonCount',
  [formIdType.ShareMe]: 'shareCount',
};

export const AuditStatusLabel: { [status in AuditStatus]?: { text: string; color: string } } = {
  [AuditStatus.APPROVED]: { text: '审批通过', color: '#7ED321' },
  [AuditStatus.REJECTED]: { text: '审批拒绝', color: '#FD4056' },
  [AuditStatus.PENDING]: { text: '审批中', color: '#F3A723' },
  [AuditStatus.CANCEL]: { text: '已撤销', color: '#6c6c6c' },
};
