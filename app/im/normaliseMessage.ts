import type { Message } from 'leancloud-realtime/im';
import { MsgType, SYSTEM_MEMBER } from './constants';
import type { GroupVerifyFields, LaterRemindFields, WorkRemindFields } from './messages';
import * as shape from './shapes';

/** A message in the form that the app uses. Its type decides which of the optional fields are set. */
export interface NormalisedMessage extends Partial<GroupVerifyFields & LaterRemindFields & WorkRemindFields> {
  cid: string;
  id: string;
  type: MsgType;
  /** A user id or `SYSTEM_MEMBER`. */
  from: string;
  status: string;
  timestamp: Date;
  mentioned: boolean;
  mentionList: string[];
  mentionedAll: boolean;
  updatedAt: Date;
  /** The id that this user's phone gave the message. With it the phone recognises its own message after a lost confirmation. */
  localId?: string;
  text?: string;
  isActive?: boolean;
  tavroId?: string;
  url?: string;
  size?: number;
  width?: number;
  height?: number;
  length?: number;
  poster?: string;
  fileName?: string;
}

/** Each message class adds fields of its own. System lines have only a content. */
type AnyMessage = Message & Record<string, any>;

const pick =
  (...fields: string[]) =>
  (message: AnyMessage) =>
    Object.fromEntries(fields.map((field) => [field, message[field]]));

/** A broken file must not stop the other messages from loading. */
const fileOf = (message: AnyMessage) => message.getFile?.() ?? { name: () => '', url: () => '', metaData: () => ({ size: 0, length: 0 }) };

const file =
  (...metadata: string[]) =>
  (message: AnyMessage) => {
    const stored = fileOf(message);
    return { ...Object.fromEntries(metadata.map((key) => [key, stored.metaData()[key]])), url: stored.url() };
  };

const text = pick('text', 'isActive', 'tavroId');

const fieldsOf: Partial<Record<MsgType, (message: AnyMessage) => object>> = {
  [MsgType.TEXT]: text,
  [MsgType.NOTIFICATION]: text,
  [MsgType.IMAGE]: file('size', 'width', 'height'),
  [MsgType.AUDIO]: file('size', 'length'),
  [MsgType.VIDEO]: file('size', 'width', 'height', 'poster'),
  [MsgType.FILE]: (message) => ({ ...file('size')(message), fileName: fileOf(message).name() }),
  [MsgType.SYSTEM]: ({ content }) => ({ text: typeof content === 'object' ? content?.text : String(content) }),
  [MsgType.GROUP_VERIFY]: pick('verification', 'groupConvId', 'userInfo', 'state'),
  [MsgType.LATER_REMIND]: pick('laterType', 'conversationId', 'messageId', 'laterContent'),
  [MsgType.WORK_REMIND]: pick('workType', 'isRead', 'isLaterDeal', 'isDelete', 'viewMessage', 'actionMessage'),
};

const shapes: Partial<Record<keyof NormalisedMessage, (value: any) => unknown>> = {
  text: shape.text,
  url: shape.text,
  poster: shape.text,
  fileName: shape.text,
  size: shape.number,
  width: shape.number,
  height: shape.number,
  length: shape.number,
  verification: shape.text,
  groupConvId: shape.text,
  userInfo: shape.member,
  conversationId: shape.text,
  messageId: shape.text,
  laterContent: shape.text,
  viewMessage: (view) => ({ ...shape.record(view), title: shape.text(view?.title), alert: [view?.alert ?? []].flat().map(shape.text) }),
  actionMessage: shape.record,
};

function mendShapes(message: NormalisedMessage) {
  for (const [field, mend] of Object.entries(shapes)) if (field in message) (message as any)[field] = mend((message as any)[field]);
  return message;
}

export function normaliseMessage(message: Message): NormalisedMessage;
export function normaliseMessage(message?: Message | null): NormalisedMessage | undefined;
export function normaliseMessage(message?: Message | null) {
  if (!message) return undefined;
  const typed = message as AnyMessage;
  const { cid, id, from, status, timestamp, mentioned, mentionList, mentionedAll, updatedAt, attributes, content } = typed;
  const type: MsgType = typed.type ?? content?._lctype ?? MsgType.SYSTEM;
  return mendShapes({
    ...fieldsOf[type]?.(typed),
    cid,
    id,
    type,
    from,
    status: (status as unknown as symbol | undefined)?.description ?? '',
    timestamp,
    mentioned,
    mentionList,
    mentionedAll,
    updatedAt,
    ...(from === SYSTEM_MEMBER && typeof content === 'object' && content),
    // With somebody else's id a message would take the place of theirs.
    localId: from === userInfo?.userId ? attributes?.localId : undefined,
  } as NormalisedMessage);
}
