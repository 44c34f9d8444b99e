import { messageField, messageType, TypedMessage } from 'leancloud-realtime/im';
import { MsgType } from './constants';
import type { MessageCategoryType, MessageWorkType, SyncMessageType } from './syncTypes';

export interface MemberInfo {
  id: string;
  name: string;
  avatar?: string;
}

export interface GroupVerifyFields {
  verification: string;
  groupConvId: string;
  userInfo: MemberInfo;
  /** 0 waiting, 1 agreed. */
  state: number;
}

export interface LaterRemindFields {
  laterType: SyncMessageType;
  conversationId: string;
  messageId: string;
  laterContent: string;
}

export interface WorkRemindFields {
  workType: MessageWorkType;
  isRead: boolean;
  isLaterDeal: boolean;
  isDelete: boolean;
  viewMessage: { title?: string; alert?: string[]; functionLogo?: string; functionName?: string };
  actionMessage: { functionId?: string; functionParam?: Record<string, any>; functionCategory?: MessageCategoryType };
}

/** Registers a message class. The SDK creates its messages without arguments and fills in the fields itself. */
function declareMessage(type: MsgType, fields: string[], message: typeof TypedMessage) {
  messageType(type)(message);
  messageField(fields)(message);
}

/** A request to join a group. */
export class GroupVerifyMessage extends TypedMessage {
  constructor(verification?: string, groupConvId?: string, userInfo?: MemberInfo, state?: number) {
    super(undefined);
    Object.assign(this, { verification, groupConvId, userInfo, state });
  }
}
declareMessage(MsgType.GROUP_VERIFY, ['verification', 'groupConvId', 'userInfo', 'state'], GroupVerifyMessage);

/** A group notice as it appears in the chat. */
export class NotificationMessage extends TypedMessage {
  constructor(text?: string, isActive = true, tavroId?: string) {
    super(undefined);
    Object.assign(this, { text, isActive, tavroId });
  }
}
declareMessage(MsgType.NOTIFICATION, ['text', 'isActive', 'tavroId'], NotificationMessage);

/** Synchronises the devices of one user. Chats never show it. */
export class LaterRemindMessage extends TypedMessage {
  constructor(laterType?: SyncMessageType, conversationId = '', messageId = '', laterContent = '') {
    super(undefined);
    Object.assign(this, { laterType, conversationId, messageId, laterContent });
  }
}
declareMessage(MsgType.LATER_REMIND, ['laterType', 'conversationId', 'messageId', 'laterContent'], LaterRemindMessage);

/** A work notice of an organisation. */
export class WorkRemindMessage extends TypedMessage {
  constructor(
    workType?: MessageWorkType,
    isRead?: boolean,
    isLaterDeal?: boolean,
    isDelete?: boolean,
    viewMessage?: WorkRemindFields['viewMessage'],
    actionMessage?: WorkRemindFields['actionMessage'],
  ) {
    super(undefined);
    Object.assign(this, { workType, isRead, isLaterDeal, isDelete, viewMessage, actionMessage });
  }
}
declareMessage(MsgType.WORK_REMIND, ['workType', 'isRead', 'isLaterDeal', 'isDelete', 'viewMessage', 'actionMessage'], WorkRemindMessage);
