import * as wire from './constants';
import type { NormalisedMessage } from './normaliseMessage';

/** Other programs can send files without a name. */
export const UNNAMED_FILE = '未命名文件';

/** Kinds of chat bubbles. */
export enum MsgType {
  TEXT = 'text',
  IMAGE = 'image',
  VOICE = 'voice',
  VIDEO = 'video',
  LOCATION = 'location',
  FILE = 'file',
  SYSTEM = 'system',
  RECALL = 'RECALL',
  SHARE = 'share',
  VIDEOCALL = 'videoCall',
  VOICECALL = 'voiceCall',
  REDENVELOPE = 'redEnvelope',
  NOTIFICATION = 'notification',
}

export enum SendStatus {
  sending = 0,
  sendSuccess = 1,
  deletedOrBlacklist = -1,
  sendFail = -2,
}

export enum ChatType {
  friend = 'friend',
  group = 'group',
}

export interface ChatInfo {
  id: string;
  avatar?: string;
  nickName?: string;
}

interface ChatContents {
  [MsgType.TEXT]: string;
  [MsgType.SYSTEM]: string;
  [MsgType.NOTIFICATION]: string;
  [MsgType.IMAGE]: { uri: string; width: number; height: number };
  [MsgType.VIDEO]: { uri: string; width: number; height: number; poster: string };
  [MsgType.VOICE]: { uri: string; length: number };
  [MsgType.FILE]: { uri: string; size: number; fileName: string };
}

/** One bubble of a chat. */
export type ChatMessage = {
  [Kind in keyof ChatContents]: {
    type: Kind;
    content: ChatContents[Kind];
    renderTime: boolean;
    /** Milliseconds, as decimal text. */
    time: string;
    targetId: string;
    id: string;
    sendStatus: SendStatus;
    chatInfo: ChatInfo;
    tavroId?: string;
  };
}[keyof ChatContents];

const wireTypes: Partial<Record<MsgType, wire.MsgType>> = {
  [MsgType.TEXT]: wire.MsgType.TEXT,
  [MsgType.IMAGE]: wire.MsgType.IMAGE,
  [MsgType.VOICE]: wire.MsgType.AUDIO,
  [MsgType.VIDEO]: wire.MsgType.VIDEO,
  [MsgType.LOCATION]: wire.MsgType.LOCATION,
  [MsgType.FILE]: wire.MsgType.FILE,
  [MsgType.SYSTEM]: wire.MsgType.SYSTEM,
  [MsgType.RECALL]: wire.MsgType.RECALL,
  [MsgType.NOTIFICATION]: wire.MsgType.NOTIFICATION,
};

export const getType = (kind: `${MsgType}`) => wireTypes[kind as MsgType];

export function getStatus(status: string) {
  switch (status) {
    case wire.SendStatus.sending:
      return SendStatus.sending;
    case wire.SendStatus.deletedOrBlacklist:
      return SendStatus.deletedOrBlacklist;
    case wire.SendStatus.sendFail:
      return SendStatus.sendFail;
    default:
      return SendStatus.sendSuccess;
  }
}

export type WithSender = Omit<NormalisedMessage, 'timestamp'> & { timestamp: Date | number; chatInfo: ChatInfo };

const recalled = ({ id, nickName = '' }: ChatInfo) => `${id === userInfo?.userId ? '你' : nickName}撤回了一条消息`;

function bubbleOf({ type, text, url: uri, width, height, poster, length, size, fileName, tavroId, chatInfo }: WithSender) {
  switch (type) {
    case wire.MsgType.RECALL:
      return { type: MsgType.SYSTEM, content: recalled(chatInfo) };
    case wire.MsgType.TEXT:
      return { type: MsgType.TEXT, content: text };
    case wire.MsgType.SYSTEM:
      return { type: MsgType.SYSTEM, content: text };
    case wire.MsgType.NOTIFICATION:
      return { type: MsgType.NOTIFICATION, content: text, tavroId };
    case wire.MsgType.IMAGE:
      return { type: MsgType.IMAGE, content: { uri, width, height } };
    case wire.MsgType.VIDEO:
      return { type: MsgType.VIDEO, content: { uri, width, height, poster } };
    case wire.MsgType.AUDIO:
      return { type: MsgType.VOICE, content: { uri, length } };
    case wire.MsgType.FILE:
      return { type: MsgType.FILE, content: { fileName: fileName || UNNAMED_FILE, size, uri } };
    default:
      return undefined;
  }
}

/** Turns a message or its stored row into a bubble. Undefined for messages that chats don't show. */
export function constructMessage(message: WithSender): ChatMessage | undefined {
  const bubble = bubbleOf(message);
  if (!bubble) return undefined;
  const { timestamp, from, id, status, chatInfo } = message;
  return {
    ...bubble,
    renderTime: true,
    time: String(Number(timestamp)),
    targetId: from,
    id,
    sendStatus: getStatus(status),
    chatInfo,
  } as ChatMessage;
}
