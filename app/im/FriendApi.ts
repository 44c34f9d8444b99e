import { Cloud } from 'leancloud-storage/core';
import type { MemberDetail } from '../services/contacts/AddressBookApi';
import { apiClient } from '../services/http/HttpClient';
import type { Conversation } from './Conversation';
import type { FriendRequestStatus } from './friendRequestStatus';
import type { MemberInfo } from './messages';
import { SyncMessageType } from './syncTypes';

export interface Friend {
  /** The id of the friendship, not of the friend. */
  id: string;
  friendId: string;
  friendName: string;
  avatar: string;
  remark: string;
}

/** A result of the contact search: a friend or a colleague. */
export interface ContactSearchRecord {
  id: string;
  avatar: string;
  sysName: string;
  remarkName: string;
  phone: string;
  isOnlyFriend: boolean;
  tenantName?: string;
  tenantUserName?: string;
}

export interface FoundUser extends MemberInfo {
  friend: boolean;
}

export interface FriendRequest {
  id: string;
  createdBy: MemberInfo;
  receiver: MemberInfo;
  verification: string;
  status?: FriendRequestStatus;
}

export interface ContactDetail extends MemberDetail {
  relationId?: string;
}

export interface Remark {
  /** The person that the remark is about. */
  id: string;
  remark: string;
}

/** The service needs this long to store a friend request before the receiver can be notified. */
const NOTIFY_DELAY = 500;

/** Calls about people: friends, friend requests, remarks and look-ups. Pinned conversations are here too. */
export class FriendApi {
  static async getFriendList(name?: string) {
    const friends = await apiClient.getList<Friend>('/friend/relation/my');
    return name ? friends.filter(({ friendName }) => friendName.includes(name)) : friends;
  }

  static getContactList(name: string) {
    return apiClient.getList<ContactSearchRecord>('/address-book/search/contact', { params: { name } });
  }

  static modifyFriendRemark(id: string, remark: string) {
    return apiClient.put('/friend/relation/remark', { id, remark });
  }

  static getUserByPhone(phone: string) {
    return apiClient.get<FoundUser | null>('/user/search/phone', { params: { phone } });
  }

  static createFriendRequest(receiver: string, verification: string, remark?: string) {
    return apiClient.post('/friend/request', { receiver, verification, remark });
  }

  static getFriendApplyList() {
    return apiClient.getList<FriendRequest>('/friend/request/to-me');
  }

  static agreeFriendApply(requestId: string) {
    return apiClient.put('/friend/request/agree', { requestId });
  }

  static rejectFriendApply(requestId: string) {
    return apiClient.put('/friend/request/refuse', { requestId });
  }

  static deleteFriend(userId: string) {
    return apiClient.delete('/friend/relation', { params: { userId } });
  }

  static isFriend(userId: string) {
    return apiClient.ask('/friend/relation/is-friend', { params: { userId } });
  }

  static setTopConversation(conversationId: string) {
    return apiClient.post('/message/conversation/top', { conversationId });
  }

  static cancelTopConversation(conversationId: string) {
    return apiClient.delete('/message/conversation/top', { params: { conversationId } });
  }

  static getTopConversationList() {
    return apiClient.getList<{ conversationId: string }>('/message/conversation/top');
  }

  static searchUser({ userId }: { userId: string }, isQuiet?: boolean) {
    return apiClient.get<FoundUser | null>('friend/relation/search-user', { params: { userId }, isQuiet });
  }

  static deleteFriendApply(id: string) {
    return apiClient.delete('friend/request', { params: { id } });
  }

  static getContactDetail(id: string) {
    return apiClient.getRecord<ContactDetail>('address-book/user/detail', { params: { id } });
  }

  static async updateMemberRemark(id: string, remark: string) {
    await apiClient.put('/address-book/remark', { id, remark });
    void FriendApi.sendSyncMessage(SyncMessageType.SET_TOP);
  }

  static getRemarks(isQuiet?: boolean) {
    return apiClient.getList<Remark>('address-book/remark/all/from-me', { isQuiet });
  }

  /** Asks the managers of a group to let somebody in. */
  static askToJoin({ id, managers }: Pick<Conversation, 'id' | 'managers'>, person: MemberInfo, verification: string) {
    return Cloud.run('groupVerify', { userInfo: person, verification, groupConvId: id, toClients: managers });
  }

  /** Posts a system line into a group. */
  static sendGroupNotice(convId: string, message: string) {
    return Cloud.run('sendMsg', { convId, message });
  }

  /** Tells the user's other devices of something that only the user sees. They read pins, remarks and the user's name again for `SET_TOP`. */
  static async sendSyncMessage(laterType: SyncMessageType, conversationId?: string) {
    try {
      await Cloud.run('sendSyncMessage', { clientId: globalThis.velkuIM?.IMClient?.id, laterType, conversationId });
    } catch {
      // They read everything at their next start.
    }
  }

  static async sendNewFriendNotify(fromName: string, toClients: string[]) {
    await new Promise((resolve) => setTimeout(resolve, NOTIFY_DELAY));
    return Cloud.run('newFriendNotify', { fromName, toClients, fromId: userInfo!.userId });
  }
}
