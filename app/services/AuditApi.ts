import type { AuditRecord } from './AuditDetailInterFace';
import { apiHzClient } from './HttpClient';

/** A reply with a code other than 0 is a refusal, and its message says why. */
export interface OperationResult {
  code?: number | string;
  message?: string;
}

/** Approvals of submitted forms. */
export class AuditApi {
  static getAuditedDetail(query: { formId: string; detailType?: string }) {
    return apiHzClient.get<AuditRecord>('/form/getRecord', { params: { ...query } });
  }

  static sendCancelOpinion({ procId }: { procId?: string }) {
    return apiHzClient.get<OperationResult>('/flow/approve/cancel', { params: { procId } });
  }
}
