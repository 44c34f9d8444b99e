import { action, observable } from 'mobx';
import { MsgType } from '../../../im/constants';
import type { Conversation } from '../../../im/Conversation';
import type { MessageRow } from '../../../im/store/rows';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { searchChat } from './searchChat';

const { IMAGE, VIDEO } = MsgType;

/** The pictures and videos of a conversation. */
export class SearchChatHistoryImgStore extends RecordStore<MessageRow[]> {
  /** The picture or video that is shown full screen. */
  @observable accessor preImage: string | undefined;
  @observable accessor preVideo: string | undefined;

  constructor(conversation: Conversation) {
    super('加载中', () => searchChat(conversation, { type: [IMAGE, VIDEO] }));
  }

  get messages() {
    return this.data;
  }

  initMsg = this.load;

  @action.bound onPress({ type, url }: MessageRow) {
    if (type === VIDEO) this.preVideo = url;
    else this.preImage = url;
  }

  @action.bound close() {
    this.preImage = undefined;
    this.preVideo = undefined;
  }
}
