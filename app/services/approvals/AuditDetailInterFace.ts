/** The state of a record, of a task or of a candidate's decision. */
export enum AuditStatus {
  DEFAULT = '',
  /** Earlier tasks are still open. */
  CREATED = 'created',
  PENDING = 'pending',
  REJECTED = 'rejected',
  APPROVED = 'approved',
  /** Withdrawn by the applicant. */
  CANCEL = 'cancel',
  /** For a candidate: the task waits for them. For a whole record: it waits for somebody other than the user. */
  APPROVING = 'approving',
}

export enum AuditTaskType {
  DEFAULT = '',
  /** Every candidate decides. */
  AND = 'and',
  /** The first decision settles the task. */
  OR = 'or',
  COPY = 'copy',
  ONE = 'one',
}

export enum LocalAuditNodeType {
  DEFAULT = '',
  INITIATOR = 'initiator',
  OR_SIGN = 'orSign',
  AND_SIGN = 'andSign',
  ONE_SIGN = 'oneSign',
  COPY = 'copy',
  CANCEL = 'cancel',
}

export enum LocalAuditNodeStatus {
  DEFAULT = '',
  SUCCESS = 'success',
  ERROR = 'error',
  DOING = 'doing',
  WAIT = 'wait',
  TODO = 'todo',
}

/** What the opinion screen sends. */
export enum AuditOpinionType {
  REJECTED = 'rejected',
  APPROVED = 'approved',
}

/** Why the detail page was opened. */
export enum FormDetailNavigateType {
  APPROVING = 'approving',
  APPROVED = 'approved',
  MINE_APPROVE = 'mineApprove',
  COPY_ME = 'copyMe',
  SHARE_ME = 'shareMe',
  /** From a business record that the form belongs to. */
  RECORD = 'record',
  RECORD_READONLY = 'recordReadonly',
}

/** ISO text or milliseconds. */
export type Time = string | number;

export interface FlowTaskCandidate {
  userId: string;
  userName?: string;
  status: `${AuditStatus}`;
  claimTime?: Time;
  /** The opinion. */
  remark?: string;
  sharePersonList?: { userName: string; userId?: string }[];
}

export interface FlowTask {
  taskId: string;
  taskType: `${AuditTaskType}`;
  status: `${AuditStatus}`;
  claimTime?: Time;
  /** This task can't be decided without an opinion. */
  approveOpinion?: boolean;
  candidateList?: FlowTaskCandidate[];
}

export interface AuditRecord {
  name: string;
  procId?: string;
  /** JSON: what was filled in. */
  body: string;
  /** JSON: the items of the template. */
  formBody: string;
  status: `${AuditStatus}`;
  createdAt: Time;
  startUserName: string;
  flowTaskList?: FlowTask[];
}

/** One step of the timeline. */
export interface AuditStepNode {
  type: LocalAuditNodeType;
  status: LocalAuditNodeStatus;
  members: { name: string }[];
  time?: string;
  remark?: string;
  sharePersonList?: { userName: string }[];
}
