/* What the package offers under its name. The app's own files import each other directly. */
import * as chatModel from './chatModel';
import { EventType, MsgType, SendStatus, SYSTEM_MEMBER } from './constants';

export const app = chatModel;
export const leancloud = { MsgType, EventType, SendStatus, SYSTEM_MEMBER };
export { NotificationMessage } from './messages';
export { VelKuIM } from './VelKuIM';
export type { ChatInfo, ChatMessage } from './chatModel';
export type { Conversation } from './Conversation';
export type { MemberInfo } from './messages';
export type { NormalisedMessage } from './normaliseMessage';
