import { emitAppEvent } from '../services/notices/appEvents';

/** Events between the messenger's screens. */
export enum ChatEvents {
  /** A conversation has changed, so the conversation list loads again. */
  chatHomeRefresh = 'chatHomeRefresh',
  /** The history of the open chat was deleted. */
  ClearHistoryMessage = 'ClearHistoryMessage',
}

declare module '../services/notices/appEvents' {
  interface AppEvents {
    [ChatEvents.chatHomeRefresh]: [];
    [ChatEvents.ClearHistoryMessage]: [conversationId: string];
  }
}

export const refreshChatHome = () => emitAppEvent(ChatEvents.chatHomeRefresh);
