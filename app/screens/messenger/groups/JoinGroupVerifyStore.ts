import { action, observable } from 'mobx';
import { ConversationUtils } from '../../../im/ConversationUtils';
import { FriendApi } from '../../../im/FriendApi';
import { screenInFront } from '../../../navigation/NavigationService';
import { showSuccess } from '../../../ui/loading/loading';
import { groupAction } from './groupAction';

export class JoinGroupVerifyStore {
  @observable accessor inputValue = `我是${userInfo!.name}`;

  constructor(private conversationId: string) {}

  @action.bound onChange(text: string) {
    this.inputValue = text;
  }

  joinGroup = groupAction(async () => {
    const screen = screenInFront();
    const group = await ConversationUtils.getScannedGroup(this.conversationId);
    if (!group) return;
    const { userId: id, name, avatar } = userInfo!;
    await FriendApi.askToJoin(group, { name, id, avatar }, this.inputValue);
    await showSuccess('发送成功', 3);
    screen.endAt('ChatHomeScreen');
  });
}
