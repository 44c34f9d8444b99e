import { CallRecord } from '../../../services/calls/CallRecord';
import { callKey, type PhoneCallRecord } from '../../../services/calls/PhoneCallRecord';
import { ParentApi } from '../../../services/parents/ParentApi';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { MyStudentApi } from '../../../services/students/MyStudentApi';
import { endOfDay, startOfDay } from '../../../services/utils/days';
import { type FetchPage, ListStore, type RequestOf } from '../../../ui/paging';

export interface CallListParams {
  /** The parent's or the student's. */
  id?: string;
  /** 1 lists a parent's calls, 2 a student's. Without it they are an organisation's. */
  type?: number;
  isStu?: boolean;
  /** An organisation, and its institution. */
  orgId?: string;
  tenantId?: string;
}

/** Whole days. */
export interface CallQuery {
  startTime?: Date;
  endTime?: Date;
  /** A part of the organisation whose calls are listed. */
  orgId?: string;
}

type OutboundFilter = RequestOf<typeof CallRecord.callRecordOutbound>;

async function fetchOutbound(filter: OutboundFilter, page: number, size: number) {
  const tenantName = (await StorageHelper.get<string>('currentOrgName')) ?? undefined;
  return CallRecord.callRecordOutbound({ ...filter, tenantName }, page, size);
}

/** The calls with a parent, about a student, or of an organisation. */
export class CallRecordListStore extends ListStore<PhoneCallRecord, CallQuery> {
  protected readonly fetch: FetchPage<PhoneCallRecord, any>;
  protected readonly toast = '加载中';
  protected readonly idOf = callKey;

  constructor(private readonly source: CallListParams) {
    super();
    if (source.isStu) this.fetch = MyStudentApi.getStuCallRecodeList;
    else this.fetch = source.type ? ParentApi.parentCall : fetchOutbound;
  }

  protected request(): OutboundFilter | RequestOf<typeof ParentApi.parentCall | typeof MyStudentApi.getStuCallRecodeList> {
    const { id, type, isStu, orgId } = this.source;
    const { searchString: name } = this;
    const [start, end] = [startOfDay(this.params.startTime), endOfDay(this.params.endTime)];
    if (isStu) return { studentId: id!, startDate: start, endDate: end, operator: name };
    if (type) return { id: id!, startDate: start, endDate: end, name };
    return { orgId: this.params.orgId ?? orgId, parentName: name, startTime: start, endTime: end };
  }
}
