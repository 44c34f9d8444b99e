import { Toast } from '@ant-design/react-native';
import { action, observable } from 'mobx';
import type { Conversation } from '../../../im/Conversation';
import IMConnectionMonitor, { linkSettled } from '../../../im/IMConnectionMonitor';
import { newestOnly } from '../../../services/newestOnly';
import { openConversation } from '../../../stores/openChat';
import { LazyRequest } from '../../../ui/attempt';

export class MyGroupsStore {
  private begin = newestOnly();

  @observable.ref accessor groupList: Conversation[] | undefined;

  getGroupList = (keyword = '') => {
    const isNewest = this.begin();
    return LazyRequest(async () => {
      await linkSettled();
      if (IMConnectionMonitor.checkConnection()) return void Toast.fail('连接中断', undefined, undefined, false);
      const conversations = await velkuIM.IMClient!.getConversationList([], keyword);
      if (isNewest()) this.show(conversations.filter(({ isGroup }) => isGroup));
    }, '加载中');
  };

  onPressConversation = (conversation: Conversation) => {
    conversation.read().catch(() => {});
    openConversation(conversation);
  };

  @action private show(groups: Conversation[]) {
    this.groupList = groups;
  }
}
