import type { Conversation as ServiceConversation } from 'leancloud-realtime/im';
import type { MemberInfo } from './messages';
import { isWithService, type NormalisedMessage, normaliseMessage } from './normaliseMessage';
import * as shape from './shapes';

export type Time = Date | number;

const SERVICE_FIELDS = [
  'createdAt',
  'creator',
  'id',
  'lastDeliveredAt',
  'lastMessageAt',
  'lastReadAt',
  'members',
  'muted',
  'mutedMembers',
  'system',
  'transient',
  'unique',
  'unreadMessagesCount',
  'unreadMessagesMentioned',
  'updatedAt',
] as const;

/** The app's own attributes, each with its shape: other people's phones write them, too. */
export const ATTRIBUTES = {
  name: shape.text,
  memberInfo: shape.members,
  isGroup: shape.flag,
  isNamed: shape.flag,
  isActive: shape.flag,
  isSys: shape.flag,
  orgInfo: (org: any) => org && { id: shape.text(org.id), name: shape.text(org.name), avator: shape.textIfAny(org.avator) },
  rmConversationMembers: shape.ids,
  needVerify: shape.flag,
  isMutedAll: shape.flag,
  onlyManagersPermission: shape.flag,
  managers: shape.ids,
  refresh: shape.text,
  requestUserList: shape.ids,
};

/** A conversation with its fields and the app's own attributes as plain properties. */
export class ConversationFields {
  conversation!: ServiceConversation;

  createdAt!: Date;
  creator!: string;
  id!: string;
  lastDeliveredAt?: Date | null;
  lastMessage?: NormalisedMessage;
  lastMessageAt?: Time | '';
  lastReadAt?: Date | null;
  members!: string[];
  muted!: boolean;
  mutedMembers?: string[];
  name!: string;
  system!: boolean;
  transient!: boolean;
  unique?: boolean;
  unreadMessagesCount!: number;
  unreadMessagesMentioned!: boolean;
  updatedAt!: Date;

  memberInfo?: MemberInfo[];
  isGroup?: boolean;
  /** True when a user has named the group. Otherwise it is called after its first members. */
  isNamed?: boolean;
  isActive?: boolean;
  /** True for the conversation in which the user gets friend requests. */
  isSys?: boolean;
  orgInfo?: { id: string; name: string; avator?: string };
  /** The users who removed the conversation from their lists. */
  rmConversationMembers?: string[];
  needVerify?: boolean;
  isMutedAll?: boolean;
  onlyManagersPermission?: boolean;
  managers?: string[];
  /** Changed after the user pins or mutes the conversation, so that their other devices load it again. */
  refresh?: string;
  requestUserList?: string[];

  /** Unread reminders of work notices, in the order in which they came. */
  reminders?: NormalisedMessage[];
  /** The user is no member any more, or has left the organisation that this conversation belongs to. */
  hasLeft?: boolean;

  constructor(conversation: ServiceConversation) {
    this.updateConversation(conversation);
  }

  updateConversation(conversation: ServiceConversation) {
    this.conversation = conversation;
    for (const field of SERVICE_FIELDS) (this as any)[field] = conversation[field];
    this.lastMessage = normaliseMessage(conversation.lastMessage, conversation);
    for (const attribute of Object.keys(ATTRIBUTES)) (this as any)[attribute] = conversation.get(attribute);
    // The list doesn't show such a conversation, and any member of another one could say this of it.
    this.isSys &&= isWithService(this);
    // Its founder could say otherwise, and the user would believe that only one other person reads along.
    if (this.members.length > 2) this.isGroup = true;
  }
}
