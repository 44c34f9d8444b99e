/** Wire types of messages. */
export enum MsgType {
  TEXT = -1,
  IMAGE = -2,
  AUDIO = -3,
  VIDEO = -4,
  LOCATION = -5,
  FILE = -6,
  RECALL = -127,
  SYSTEM = 1,
  GROUP_VERIFY = 2,
  NOTIFICATION = 3,
  LATER_REMIND = 5,
  WORK_REMIND = 6,
}

export const EventType = {
  DISCONNECT: 'disconnect',
  RECONNECT: 'reconnect',
  RETRY: 'retry',
  SCHEDULE: 'schedule',
  OFFLINE: 'offline',
  ONLINE: 'online',
  RECONNECT_ERROR: 'reconnecterror',
  UNREAD_MESSAGES_COUNT_UPDATE: 'unreadmessagescountupdate',
  CLOSE: 'close',
  CONFLICT: 'conflict',
  CONVERSATION_INFO_UPDATED: 'conversationinfoupdated',
  UNHANDLED_MESSAGE: 'unhandledmessage',
  INVITED: 'invited',
  KICKED: 'kicked',
  MEMBERS_JOINED: 'membersjoined',
  MEMBERS_LEFT: 'membersleft',
  MEMBER_INFO_UPDATED: 'memberinfoupdated',
  BLOCKED: 'blocked',
  UNBLOCKED: 'unblocked',
  MEMBERS_BLOCKED: 'membersblocked',
  MEMBERS_UNBLOCKED: 'membersunblocked',
  MUTED: 'muted',
  UNMUTED: 'unmuted',
  MEMBERS_MUTED: 'membersmuted',
  MEMBERS_UNMUTED: 'membersunmuted',
  MESSAGE: 'message',
  LAST_DELIVERED_AT_UPDATE: 'lastdeliveredatupdate',
  LAST_READ_AT_UPDATE: 'lastreadatupdate',
  MESSAGE_RECALL: 'messagerecall',
  MESSAGE_UPDATE: 'messageupdate',
  INFO_UPDATED: 'infoupdated',
} as const;

export type EventName = (typeof EventType)[keyof typeof EventType];

/** The service's names for the states of a message. */
export const SendStatus = {
  sending: 'sending',
  sendSuccess: 'sent',
  delivered: 'delivered',
  deletedOrBlacklist: 'blacklist',
  sendFail: 'failed',
} as const;

/** How long a message waits for a lost link to return, in milliseconds. */
export const PATIENCE = 60_000;

/** The sender of system messages, and the second member of everybody's friend-request conversation. */
export const SYSTEM_MEMBER = 'VELKU_CONVERSATION_SYS';
