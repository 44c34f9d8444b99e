import { apiClient } from '../../services/http/HttpClient';

export interface GroupNoticeRecord {
  id: string;
  content: string;
  /** The user who last published, edited or deleted the notice. */
  updatedBy: string;
  updatedAt: string;
  isDelete?: boolean;
}

const PATH = 'message/group/notice';

/** Notices that a group's owner and managers publish. */
export class GroupNoticeApi {
  static getNoticeList(filter: { conversationId: string }, page: number, size: number) {
    return apiClient.getPage<GroupNoticeRecord>(`${PATH}/list`, { params: { ...filter, page, size } });
  }

  static getNotice(id: string) {
    return apiClient.getRecord<GroupNoticeRecord>(PATH, { params: { id } });
  }

  static addNotice(conversationId: string, content: string) {
    return apiClient.postRecord<GroupNoticeRecord>(PATH, { conversationId, content });
  }

  static editNotice(id: string, content: string) {
    return apiClient.put(PATH, { id, content });
  }

  static delNotice(id: string) {
    return apiClient.delete(PATH, { params: { id } });
  }

  /** Deletes all notices of a group that is dissolved. */
  static delGroupNotice(conversationId: string) {
    return apiClient.delete(`${PATH}/delete`, { params: { conversationId } });
  }
}
