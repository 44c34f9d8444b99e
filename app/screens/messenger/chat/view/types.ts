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

/** What the talk button uses, in the order of the calls. */
export interface VoiceRecording {
  audioPath: string;
  audioHasPermission: boolean;
  audioCurrentTime: number;
  /** True from the press on the button until the recorder reports its first sound. */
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
  /** Returns the recording, if there is any. */
  audioStopRecord(): Promise<VoiceContent | undefined>;
  /** The volume, from 0 to 8. */
  audioLevel: number;
}

export interface ChatViewProps extends VoiceRecording {
  ref?: Ref<ChatViewHandle>;
  /** The oldest first. Changed bubbles are new objects. */
  messageList: readonly ChatBubble[];
  chatType: 'friend' | 'group';
  showUserName: boolean;
  userProfile: { id: string; avatar?: string };
  /** True if the messages fill the screen. The list then starts at its end. */
  inverted: boolean;
  /** The time up to which the other person has read. */
  lastReadAt?: Date | null;
  /** Shown in place of the input bar. */
  inputCover?: ReactNode;
  renderAvatar(message: ChatBubble): ReactNode;
  renderMessageTime(time: string): ReactNode;
  loadHistory(): Promise<unknown>;
  onEndReachedThreshold: number;
  /** Rejects if the message was refused at once. One that can't be delivered stays in the list. */
  sendMessage(kind: string, content: unknown, inverted: boolean): Promise<unknown>;
  /** Sends a message again that could not be sent. */
  resendMessage(message: ChatBubble): unknown;
  onMessagePress(kind: string, id: string, payload: unknown, message: ChatBubble): unknown;
  pressAvatar(isOwn: boolean, senderId: string): unknown;
  setPopItems(kind: string, isOwn: boolean, text: string, message: ChatBubble): PopItem[];
  onInputAt(): unknown;
  /** What stands in the input at first. */
  draft: string;
  /** Called with every change of the text. */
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
  /** Rejects if the message was refused at once. */
  _sendMessage(kind: string, content: unknown): Promise<unknown>;
  _closeMultipleSelect(): void;
  _onMention(name: string): void;
}
