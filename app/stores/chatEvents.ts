import { DeviceEventEmitter } from 'react-native';

/** What the screens of the messenger tell each other, on the app-wide event bus. */
export enum ChatEvents {
  /** A conversation changed: the list of them loads again. */
  chatHomeRefresh = 'chatHomeRefresh',
  /** The history of the open chat was deleted. */
  ClearHistoryMessage = 'ClearHistoryMessage',
}

export const refreshChatHome = () => DeviceEventEmitter.emit(ChatEvents.chatHomeRefresh);
