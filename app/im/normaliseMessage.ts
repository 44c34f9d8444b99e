import type { Message } from 'leancloud-realtime/im';
import { MsgType, SYSTEM_MEMBER } from './constants';
import type { GroupVerifyFields, LaterRemindFields, WorkRemindFields } from './messages';

/** A message as the app works with it; which of the optional fields it has follows from its type. */
export interface NormalisedMessage extends Partial<GroupVerifyFields & LaterRemindFields & WorkRemindFields> {
  cid: string;
  id: string;
  type: MsgType;
  /** A user id, or the system member. */
  from: string;
  status: string;
  timestamp: Date;
  mentioned: boolean;
  mentionList: string[];
  mentionedAll: boolean;
  updatedAt: Date;
  /** The sender's own id of this message: it stays the same when the sender never heard that it arrived. */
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

/** Message classes add their own fields; the service's lines have a content alone. */
type AnyMessage = Message & Record<string, any>;

const pick =
  (...fields: string[]) =>
  (message: AnyMessage) =>
    Object.fromEntries(fields.map((field) => [field, message[field]]));

/** A file that cannot be read must not take the other messages with it. */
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

/** Many programs write messages. What is no text or no list, where one is expected, would take a whole screen down. */
function mendShapes(message: NormalisedMessage) {
  const { text, viewMessage } = message;
  if (text && typeof text !== 'string') message.text = JSON.stringify(text);
  if (viewMessage) message.viewMessage = { ...viewMessage, alert: [viewMessage.alert ?? []].flat().map(String) };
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
    ...(attributes?.localId && { localId: attributes.localId }),
    ...(from === SYSTEM_MEMBER && typeof content === 'object' && content),
  } as NormalisedMessage);
}
