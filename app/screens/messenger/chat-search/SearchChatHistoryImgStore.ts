import { action, observable } from 'mobx';
import { MsgType } from '../../../im/constants';
import type { Conversation } from '../../../im/Conversation';
import type { MessageRow } from '../../../im/store/rows';
import { searchChat } from './searchChat';

const { IMAGE, VIDEO } = MsgType;

/** The pictures and videos of a conversation. */
export class SearchChatHistoryImgStore {
  @observable.ref accessor messages: MessageRow[] = [];
  /** The picture or video that is shown full screen. */
  @observable accessor preImage: string | undefined;
  @observable accessor preVideo: string | undefined;

  constructor(private readonly conversation: Conversation) {}

  initMsg = async () => this.show(await searchChat(this.conversation, { type: [IMAGE, VIDEO] }));

  @action.bound onPress({ type, url }: MessageRow) {
    if (type === VIDEO) this.preVideo = url;
    else this.preImage = url;
  }

  @action.bound close() {
    this.preImage = undefined;
    this.preVideo = undefined;
  }

  @action private show(messages: MessageRow[]) {
    this.messages = messages;
  }
}
