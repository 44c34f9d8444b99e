import { SYSTEM_MEMBER } from '../../app/im/constants';
import { workNotices } from '../workNotices';
import { perWorld, type World } from '../world';
import { type Conversation, conversations, type Message } from './conversations';
import { leads, managersOf } from './groupRights';
import { findMessage } from './history';
import { serviceErrors } from './protocol';
import { service } from './service';

const AGREED = 1;

interface FunctionCall<Arguments = any> {
  world: World;
  /** The owner of the caller's session. The arguments could claim somebody else. */
  userId: string;
  body: Arguments;
}

/** Conversations that the platform itself keeps. */
export const platformConversations = perWorld((world) => {
  const newFriends = new Map<string, Conversation>();
  const joinRequests = service(world).create({
    id: 'join-requests',
    creator: SYSTEM_MEMBER,
    members: [],
    system: true,
    attributes: { name: '入群申请' },
  });
  return {
    /** Requests to join groups. Everybody sees only those that are addressed to them. */
    joinRequests,
    /** The conversation in which somebody gets friend requests. */
    newFriendsOf(userId: string) {
      if (!newFriends.has(userId)) {
        const attributes = { name: '新的朋友', isSys: true, isActive: true, requestUserList: [], rmConversationMembers: [] };
        newFriends.set(
          userId,
          service(world).create({ id: `new-friends-${userId}`, creator: SYSTEM_MEMBER, members: [SYSTEM_MEMBER, userId], attributes }),
        );
      }
      return newFriends.get(userId)!;
    },
  };
});

/** A message of the service itself: plain text instead of a typed message. */
const systemLine = (text: string) => ({ from: SYSTEM_MEMBER, data: text });

interface JoinRequest {
  userInfo: { id: string; name: string };
  verification?: string;
  groupConvId: string;
  toClients: string[];
}

/** A message that the app sends back. Its time is in milliseconds, or a date in the storage side's format. */
interface Pointer {
  cid: string;
  id: string;
  timestamp: number | { iso: string };
}

function stored(world: World, { cid, id, timestamp }: Pointer) {
  const conversation = conversations(world).get(cid);
  const message = findMessage(conversation, id, typeof timestamp === 'number' ? timestamp : Date.parse(timestamp.iso));
  if (!message) throw serviceErrors.messageNotFound();
  return { conversation, message };
}

function rewrite({ world }: FunctionCall, conversation: Conversation, message: Message, fields: object) {
  service(world).rewrite(conversation, message, JSON.stringify({ ...JSON.parse(message.data), ...fields }));
}

/** The platform's functions at the messaging service. */
export const functions: Record<string, (call: FunctionCall) => unknown> = {
  groupVerify({ world, userId, body }: FunctionCall<JoinRequest>) {
    const { userInfo, verification = '', groupConvId, toClients } = body;
    const group = conversations(world).get(groupConvId);
    if (userInfo.id !== userId && !group.members.has(userId)) throw serviceErrors.membershipRequired();
    const managers = managersOf(group);
    const content = { _lctype: 2, verification, groupConvId, userInfo, state: 0 };
    const to = managers.filter((userId) => toClients.includes(userId));
    service(world).post(platformConversations(world).joinRequests, { from: SYSTEM_MEMBER, data: JSON.stringify(content), to });
  },

  updateVerifiedMsg(call: FunctionCall<{ oldMessage: Pointer }>) {
    const { conversation, message } = stored(call.world, call.body.oldMessage);
    const { groupConvId } = JSON.parse(message.data);
    if (!leads(conversations(call.world).get(groupConvId), call.userId)) throw serviceErrors.membershipRequired();
    rewrite(call, conversation, message, { state: AGREED });
  },

  updateNotification(call: FunctionCall<{ oldMessage: Pointer; content: string; isActive: boolean }>) {
    const { conversation, message } = stored(call.world, call.body.oldMessage);
    if (message.from !== call.userId && !leads(conversation, call.userId)) throw serviceErrors.ownershipRequired();
    rewrite(call, conversation, message, { text: call.body.content, isActive: call.body.isActive });
  },

  deleteMessage({ world, userId, body }: FunctionCall<{ message: Pointer }>) {
    const { conversation, message } = stored(world, body.message);
    if (message.from !== userId && !leads(conversation, userId)) throw serviceErrors.ownershipRequired();
    conversation.messages.splice(conversation.messages.indexOf(message), 1);
  },

  /** Anybody can make the service's own member speak in any conversation of people, and say anything. */
  sendMsg({ world, body }: FunctionCall<{ convId: string; message: string }>) {
    const conversation = conversations(world).get(body.convId);
    if (conversation.system) throw serviceErrors.invalidTarget();
    service(world).post(conversation, systemLine(body.message));
  },

  newFriendNotify({ world, userId, body }: FunctionCall<{ fromName: string; toClients: string[] }>) {
    for (const receiver of body.toClients) {
      const conversation = platformConversations(world).newFriendsOf(receiver);
      const waiting: string[] = conversation.attributes.requestUserList;
      service(world).update(conversation, { requestUserList: [...new Set([...waiting, userId])] }, SYSTEM_MEMBER);
      service(world).post(conversation, systemLine(`${body.fromName}请求添加你为好友`));
    }
  },

  /** The phone may send an outdated copy of the notice, so one that was read or deleted stays so. */
  updateWorkMessage(call: FunctionCall<{ oldMessage: Pointer & { isRead?: boolean; isDelete?: boolean } }>) {
    const { oldMessage } = call.body;
    const { conversation, message } = stored(call.world, oldMessage);
    if (!conversation.members.has(call.userId)) throw serviceErrors.membershipRequired();
    const { isRead, isDelete } = JSON.parse(message.data);
    rewrite(call, conversation, message, { isRead: isRead || !!oldMessage.isRead, isDelete: isDelete || !!oldMessage.isDelete });
  },

  closeRemindWindow: ({ world, userId }: FunctionCall) => workNotices(world).takeUp(userId),

  sendSyncMessage({ world, userId, body }: FunctionCall<{ laterType: number; conversationId?: string }>) {
    const { laterType, conversationId = '' } = body;
    const content = { _lctype: 5, laterType, conversationId, messageId: '', laterContent: '' };
    const carrier = platformConversations(world).newFriendsOf(userId);
    service(world).post(carrier, { from: userId, data: JSON.stringify(content), to: [userId], transient: true });
  },
};
