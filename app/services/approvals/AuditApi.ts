import { apiHzClient } from '../http/HttpClient';
import { pagedPost } from '../http/pagedCalls';
import type { AuditOpinionType, AuditRecord, AuditStatus, Time } from './AuditDetailInterFace';

/** A code other than 0 means that the call was refused. `message` then says why. */
export interface OperationResult {
  code?: number | string;
  message?: string;
}

/** The number of approvals that wait for the user's decision, and of unread ones that were copied to or shared with them. */
export interface AuditCounts {
  approvingCount: number;
  carbonCount: number;
  shareCount: number;
}

export interface AuditListItem {
  formId: string;
  name: string;
  status: `${AuditStatus}`;
  isRead?: boolean;
  initiator?: string;
  shareUserName?: string;
  /** When it was started, in the list of those that wait for the user. */
  dateTime?: Time;
  /** When the user decided. */
  claimEndTime?: Time;
  /** When the user started it. */
  startTime?: Time;
  copyOrShareTime?: Time;
}

export interface AuditListFilter {
  name?: string;
  status?: string;
  startTime?: string;
  endTime?: string;
  /** When it was decided, copied or shared. */
  claimStartTime?: string;
  claimEndTime?: string;
}

export interface AuditOpinion {
  procId?: string;
  taskId?: string;
  /** The component name of the suite in the record's form. */
  suiteType?: string;
  status: `${AuditOpinionType}`;
  remark?: string;
  /** The ids of those whom the approval is shared with. */
  sharePersonList?: string[];
}

const listOf = (path: string) => pagedPost<AuditListItem, AuditListFilter>(path, apiHzClient);

/** Approvals of submitted forms. */
export class AuditApi {
  static async getAuditNumber(): Promise<AuditCounts> {
    const counts = await apiHzClient.getRecord<Partial<AuditCounts>>('/flow/approve/Vague/count', { isQuiet: 'refused' });
    return { approvingCount: 0, carbonCount: 0, shareCount: 0, ...counts };
  }

  static getApprovingAuditedList = listOf('/operate/user/approving');
  static getAuditedList = listOf('/operate/user/approved');
  static getMineAuditList = listOf('/operate/user/getInitiateProcess');
  static getCcAuditList = listOf('/operate/user/copy');
  static getShareAuditedList = listOf('/operate/user/share');

  static getAuditedDetail(query: { formId: string; detailType?: string }) {
    return apiHzClient.getRecord<AuditRecord>('/form/getRecord', { params: { ...query } });
  }

  static sendAuditOpinion(opinion: AuditOpinion) {
    return apiHzClient.post<OperationResult>('/flow/approve/task', { ...opinion });
  }

  static sendCancelOpinion({ procId }: { procId?: string }) {
    return apiHzClient.getRecord<OperationResult>('/flow/approve/cancel', { params: { procId } });
  }
}
