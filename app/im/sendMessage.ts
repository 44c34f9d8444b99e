import { type Conversation, TextMessage, type TypedMessage } from 'leancloud-realtime/im';
import { File } from 'leancloud-storage/core';
import { MsgType, PATIENCE } from './constants';
import { deliver, type Span } from './deliver';
import IMConnectionMonitor, { linkSettled } from './IMConnectionMonitor';
import { inTurn } from './inTurn';
import { LaterRemindMessage, NotificationMessage } from './messages';
import { AudioMessage, FileMessage, ImageMessage, VideoMessage } from './sdk';
import type { SyncMessageType } from './syncTypes';

export interface SendOptions {
  type: MsgType;
  content?: any;
  mentionList?: string[];
  mentionAll?: boolean;
  receipt?: boolean;
  laterType?: SyncMessageType;
  tavroId?: string;
  /** The bubble's id. It is sent along, so that the service's copy can be matched with the bubble. */
  localId?: string;
  /** When the message may have arrived before, without confirmation. */
  tried?: Span;
}

type Send = SendOptions & { conversation: Conversation };

const FILE_TYPE = '即时通讯';

const mediaName = (path: string) => `${Date.now()}${/\.([^./]+)$/.exec(path)?.[1] ?? ''}`;

async function store(name: string, uri: string, metadata: object = {}) {
  const file = new File(name, { blob: { uri } });
  for (const [key, value] of Object.entries(metadata)) file.metaData(key, value);
  await file.save();
  return file;
}

const fileMessages = {
  [MsgType.IMAGE]: ImageMessage,
  [MsgType.AUDIO]: AudioMessage,
  [MsgType.VIDEO]: VideoMessage,
  [MsgType.FILE]: FileMessage,
};

type FileType = keyof typeof fileMessages;

const isFileType = (type: MsgType): type is FileType => type in fileMessages;

/** Uploads the files of a message; a video also has a poster picture. */
async function upload(type: FileType, { uri, name, size, width, height, length, poster }: any) {
  // Without a link the storage side doesn't know the user.
  await linkSettled(PATIENCE);
  if (IMConnectionMonitor.checkConnection()) throw new Error('Connection lost');
  const metadata = { fileType: FILE_TYPE, size };
  switch (type) {
    case MsgType.IMAGE:
      return store(mediaName(uri), uri, { ...metadata, height, width });
    case MsgType.AUDIO:
      return store(mediaName(uri), uri.startsWith('/') ? `file://${uri}` : uri, { ...metadata, length });
    case MsgType.VIDEO: {
      const [posterName, videoName] = [mediaName(poster), mediaName(uri)];
      const storedPoster = await store(posterName, poster);
      return store(videoName, uri, { ...metadata, width, height, poster: storedPoster.url() });
    }
    case MsgType.FILE:
      return store(name, uri, metadata);
  }
}

/** Read receipts exist only in chats of two. */
const waysOf = ({ conversation, receipt, localId, tried }: Send) => ({
  receipt: receipt && conversation.members.length <= 2,
  localId,
  tried,
});

function sendFile(options: Send, type: FileType, file: File) {
  return deliver(options.conversation, () => new fileMessages[type](file as any), waysOf(options));
}

function sendText(options: Send) {
  const { conversation, content, mentionList, mentionAll } = options;
  const create = () => {
    const message = new TextMessage(content);
    if (mentionList?.length) message.setMentionList(mentionList);
    return mentionAll ? message.mentionAll() : message;
  };
  return deliver(conversation, create, waysOf(options));
}

function sendNotice({ conversation, mentionAll, localId }: Send, text: string, tavroId?: string) {
  const create = () => {
    const message = new NotificationMessage(text, true, tavroId);
    return mentionAll ? message.mentionAll() : message;
  };
  return deliver(conversation, create, { localId });
}

/** Sends a message whose files are already uploaded. */
export async function sendTypedMessage(options: Send): Promise<TypedMessage | undefined> {
  const { conversation, type, content, laterType, tavroId, localId } = options;
  if (isFileType(type)) return sendFile(options, type, content);
  if (type === MsgType.TEXT) return sendText(options);
  if (type === MsgType.NOTIFICATION) return sendNotice(options, content, tavroId);
  if (type === MsgType.LATER_REMIND) return deliver(conversation, () => new LaterRemindMessage(laterType), { localId });
}

const filesInTurn = inTurn();

/** Files are uploaded side by side, but sent in the order in which the user chose them. */
function uploadAndSendFile(options: Send, type: FileType) {
  const uploaded = upload(type, options.content);
  // A failure is reported when it is the file's turn.
  uploaded.catch(() => {});
  return filesInTurn(options.conversation, async () => sendFile(options, type, await uploaded));
}

/** Uploads the files of a message, then sends it. */
export async function uploadAndSendMessage(options: Send): Promise<TypedMessage | undefined> {
  const { type, content } = options;
  if (isFileType(type)) return uploadAndSendFile(options, type);
  if (type === MsgType.TEXT) return sendText(options);
  if (type === MsgType.NOTIFICATION) return sendNotice(options, content.text, content.tavroId);
}
