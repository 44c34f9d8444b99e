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

/** Each message class adds fields of its own. Other messages have only a content. */
type AnyMessage = Message & Record<string, any>;

type Shapes = Record<string, (value: any) => unknown>;

const TEXT = { text: shape.text, isActive: shape.flag, tavroId: shape.textIfAny };
const FILE = { size: shape.number, url: shape.address };
const PICTURE = { ...FILE, width: shape.number, height: shape.number };

const WORK_REMIND = {
  workType: shape.text,
  isRead: shape.flag,
  isLaterDeal: shape.flag,
  isDelete: shape.flag,
  viewMessage: (view: any) => ({
    title: shape.text(view?.title),
    alert: [view?.alert ?? []].flat().map(shape.text),
    functionLogo: shape.textIfAny(view?.functionLogo),
    functionName: shape.textIfAny(view?.functionName),
  }),
  actionMessage: (action: any) => ({
    functionId: shape.textIfAny(action?.functionId),
    functionParam: shape.record(action?.functionParam),
    functionCategory: shape.textIfAny(action?.functionCategory),
  }),
};

/** The fields of each type. Other people's programs can send more, and in any form. */
const FIELDS = new Map<MsgType, Shapes>([
  [MsgType.TEXT, TEXT],
  [MsgType.NOTIFICATION, TEXT],
  [MsgType.SYSTEM, { text: shape.text }],
  [MsgType.IMAGE, PICTURE],
  [MsgType.AUDIO, { ...FILE, length: shape.number }],
  [MsgType.VIDEO, { ...PICTURE, poster: shape.address }],
  [MsgType.FILE, { ...FILE, fileName: shape.text }],
  [MsgType.GROUP_VERIFY, { verification: shape.text, groupConvId: shape.text, userInfo: shape.member, state: shape.number }],
  [MsgType.LATER_REMIND, { laterType: shape.number, conversationId: shape.text, messageId: shape.text, laterContent: shape.text }],
  [MsgType.WORK_REMIND, WORK_REMIND],
]);

/** The conversation that a message was said in. System conversations list no members. */
interface Place {
  system: boolean;
  members: string[];
}

/** Somebody's own conversation with the service's member, in which they get friend requests. */
export const isWithService = ({ members }: Place) => members.length === 2 && members.includes(SYSTEM_MEMBER);

/** In system conversations, which only the service writes, these stand for those of the message. */
const OF_THE_SERVICE = { cid: shape.text, id: shape.text, from: shape.text, mentionList: shape.ids, mentionedAll: shape.flag };

/** Only the service sends lines without a type. Anybody else has said them as a text. */
function typeOf({ type, content, from }: AnyMessage, place: Place): MsgType {
  // Anybody can make the service's own member speak, so among people it only says lines.
  if (from === SYSTEM_MEMBER && !place.system && !isWithService(place)) return MsgType.SYSTEM;
  const declared = type ?? content?._lctype;
  if (typeof declared === 'number' && declared !== MsgType.SYSTEM) return declared;
  return from === SYSTEM_MEMBER ? MsgType.SYSTEM : MsgType.TEXT;
}

function contentOf(message: AnyMessage): Record<string, unknown> {
  const { content, type } = message;
  const file = message.getFile?.();
  if (file) return { ...file.metaData(), url: file.url(), fileName: file.name() };
  if (type !== undefined) return message;
  return content !== null && typeof content === 'object' ? content : { text: String(content) };
}

export function normaliseMessage(message: Message, place: Place): NormalisedMessage;
export function normaliseMessage(message: Message | null | undefined, place: Place): NormalisedMessage | undefined;
export function normaliseMessage(message: Message | null | undefined, place: Place) {
  if (!message) return undefined;
  const { cid, id, from, status, timestamp, mentioned, mentionList, mentionedAll, updatedAt, attributes, content } = message as AnyMessage;
  const type = typeOf(message, place);
  const shapes = FIELDS.get(type) ?? {};
  const said = contentOf(message);
  return {
    ...Object.fromEntries(Object.entries(shapes).map(([field, mend]) => [field, mend(said[field])])),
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
    ...(from === SYSTEM_MEMBER && place.system && shape.shaped(content, { ...OF_THE_SERVICE, ...shapes })),
    // With somebody else's id a message would take the place of theirs.
    localId: from === userInfo?.userId ? attributes?.localId : undefined,
  } as NormalisedMessage;
}
