import type { MsgType } from '../../../im/constants';
import type { LaterRemindFields } from '../../../im/messages';
import { apiClient, apiHzClient } from '../../../services/http/HttpClient';

export interface RemindLaterRequest {
  /** Comes back when it is time. */
  message: LaterRemindFields & { _lctype: MsgType };
  /** Minutes, counted from `timestamp`. */
  time: number;
  timestamp: number;
}

export const OrgMessageApi = {
  /** Ids of the notices that the user has put aside. */
  getLaterMesList: (query: { orgId: string }) => apiHzClient.getList<string>('/message/getLaterMesList', { params: query }),

  setWaitHandle: (body: { messageId: string; orgId: string }) => apiHzClient.put('/message/processedLater', body),

  /** Without ids: all of them. */
  cancelWaitHandle: (body: { messageIds: string[]; orgId: string }) => apiHzClient.put('/message/processed', body),

  setRemindLater: (body: RemindLaterRequest) => apiHzClient.post('message/messageRemindLater', body),

  /** Whether the user has the function of this name in an organisation. */
  checkOrgMessageAuth: (query: { name?: string; orgId: string }) =>
    apiClient.getRecord<{ hasRoute?: boolean }>('/user/route', { params: query }),
};
