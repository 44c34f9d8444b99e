import type { ReactElement, ReactNode, Ref } from 'react';
import type { ChatBubble } from '../../../../stores/chatBubbles';
import type { PopItem } from '../../../../ui/views/PopView';

export interface PanelEntry {
  icon: ReactElement;
  title: string;
  onPress(): unknown;
}

export interface VoiceContent {
  uri: string;
  /** Whole seconds. */
  length: number;
}

/** What holding the talk button needs, in the order in which it is called. */
export interface VoiceRecording {
  audioPath: string;
  audioHasPermission: boolean;
  audioCurrentTime: number;
  /** Set when the button is pressed, and taken back when the recorder tells of its first sound. */
  audioHandle: boolean;
  setAudioHandle(waiting: boolean): void;
  checkPermission(): Promise<boolean>;
  requestAndroidPermission(): Promise<void>;
  audioOnProgress(): void;
  audioOnFinish(): void;
  audioInitPath(): Promise<void>;
  audioRecord(): Promise<void>;
  audioPauseRecord(): Promise<void>;
  audioResumeRecord(): Promise<void>;
  /** Resolves with what was recorded, if anything. */
  audioStopRecord(): Promise<VoiceContent | undefined>;
  /** How loud it is, from 0 to 8. */
  audioLevel: number;
}

export interface ChatViewProps extends VoiceRecording {
  ref?: Ref<ChatViewHandle>;
  /** Oldest first. A bubble that changes is a new object. */
  messageList: readonly ChatBubble[];
  chatType: 'friend' | 'group';
  showUserName: boolean;
  userProfile: { id: string; avatar?: string };
  /** The messages fill the screen, so that the list runs from its end. */
  inverted: boolean;
  /** Up to when the other side has read. */
  lastReadAt?: Date | null;
  /** Stands in the place of the input bar. */
  inputCover?: ReactNode;
  renderAvatar(message: ChatBubble): ReactNode;
  renderMessageTime(time: string): ReactNode;
  loadHistory(): Promise<unknown>;
  onEndReachedThreshold: number;
  /** Fails when the message was not taken; one that cannot be delivered stays in the list. */
  sendMessage(kind: string, content: unknown, inverted: boolean): Promise<unknown>;
  /** Sends a message again that could not be sent. */
  resendMessage(message: ChatBubble): unknown;
  onMessagePress(kind: string, id: string, payload: unknown, message: ChatBubble): unknown;
  pressAvatar(isOwn: boolean, senderId: string): unknown;
  setPopItems(kind: string, isOwn: boolean, text: string, message: ChatBubble): PopItem[];
  onInputAt(): unknown;
  /** What stands in the input at first. */
  draft: string;
  /** Hears of every change of it. */
  onDraft(text: string): void;
  changeHeaderLeft(): unknown;
  panelSource: PanelEntry[];
  androidHeaderHeight: number;
  voiceLoading: boolean;
  voicePlaying: boolean;
  leftMessageTextStyle: object;
  rightMessageTextStyle: object;
  rightMessageBackground: string;
  containerBackgroundColor: string;
  voiceRightLoadingColor: string;
  sendIcon: ReactElement;
  emojiIcon: ReactElement;
  plusIcon: ReactElement;
  voiceIcon: ReactElement;
  keyboardIcon: ReactElement;
}

export interface ChatViewHandle {
  /** Fails when the message was not taken. */
  _sendMessage(kind: string, content: unknown): Promise<unknown>;
  _closeMultipleSelect(): void;
  _onMention(name: string): void;
}
