import { emitAppEvent } from '../services/appEvents';

/** What the screens of the messenger tell each other, on the app-wide event bus. */
export enum ChatEvents {
  /** A conversation changed: the list of them loads again. */
  chatHomeRefresh = 'chatHomeRefresh',
  /** The history of the open chat was deleted. */
  ClearHistoryMessage = 'ClearHistoryMessage',
}

declare module '../services/appEvents' {
  interface AppEvents {
    [ChatEvents.chatHomeRefresh]: [];
    [ChatEvents.ClearHistoryMessage]: [conversationId: string];
  }
}

export const refreshChatHome = () => emitAppEvent(ChatEvents.chatHomeRefresh);
