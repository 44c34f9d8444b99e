import type { Conversation } from '../../../im/Conversation';
import IMConnectionMonitor, { linkSettled } from '../../../im/IMConnectionMonitor';
import { ToldAlready } from '../../../services/http/refusal';
import { notice } from '../../../services/notices/notice';
import { openConversation } from '../../../stores/openChat';
import { RecordStore } from '../../../ui/loading/RecordStore';

async function findGroups(keyword = '') {
  await linkSettled();
  if (IMConnectionMonitor.checkConnection()) {
    notice.fail('连接中断');
    throw new ToldAlready();
  }
  const conversations = await velkuIM.IMClient!.getConversationList([], keyword);
  return conversations.filter(({ isGroup }) => isGroup);
}

export class MyGroupsStore extends RecordStore<Conversation[], [keyword?: string]> {
  constructor() {
    super('加载中', findGroups);
  }

  get groupList() {
    return this.data;
  }

  getGroupList = this.load;

  onPressConversation = (conversation: Conversation) => {
    conversation.read().catch(() => {});
    openConversation(conversation);
  };
}
