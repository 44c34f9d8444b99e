import dayjs from 'dayjs';
import { type CallManagementFilter, CallRecord } from '../../../services/calls/CallRecord';
import { callKey, type PhoneCallRecord } from '../../../services/calls/PhoneCallRecord';
import { ListStore } from '../../../ui/paging';

interface Chosen {
  userId: string;
  name: string;
}

/** What the filter hands back. One person at most is chosen of each kind. */
export interface CallFilter {
  departmentIdList?: { id: string; name: string }[];
  userId?: Chosen[];
  familyId?: Chosen[];
  callerNum?: string;
  calleeNum?: string;
  /** Seconds, from and to; either may be empty. */
  duration?: [string, string];
  /** Local times, from and to; either may be empty. */
  dataRang?: [string, string];
}

const withoutBlanks = (number?: string) => number?.replace(/\s/g, '');

const moment = (text?: string) => (text ? dayjs(text).toISOString() : undefined);

/** The calls of the organisation's seats. */
export class CallListStore extends ListStore<PhoneCallRecord, CallFilter> {
  protected readonly fetch = CallRecord.getCallList;
  protected readonly toast = '加载中';
  protected readonly idOf = callKey;

  protected request(): CallManagementFilter {
    const { departmentIdList = [], userId, familyId, callerNum, calleeNum, duration, dataRang } = this.params;
    return {
      departmentIdList: departmentIdList.map(({ id }) => id),
      userId: userId?.[0]?.userId,
      familyId: familyId?.[0]?.userId,
      callerNum: withoutBlanks(callerNum),
      calleeNum: withoutBlanks(calleeNum),
      ...(duration && { lowTime: Number(duration[0]), highTime: Number(duration[1]) }),
      startTime: moment(dataRang?.[0]),
      endTime: moment(dataRang?.[1]),
    };
  }
}
