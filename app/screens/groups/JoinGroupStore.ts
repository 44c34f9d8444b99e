import type { Conversation } from '@velku/im';
import { action, observable } from 'mobx';
import { ConversationUtils } from '../../im/ConversationUtils';
import type { ScreenProperties } from '../../navigation/BaseScreen';
import { navigate } from '../../navigation/NavigationService';
import { announce } from './announce';
import { groupAction } from './groupAction';

export interface JoinParams {
  conversationId: string;
}

export class JoinGroupStore {
  @observable.ref accessor conversation: Conversation | undefined;

  constructor(
    private conversationId: string,
    private navigation: ScreenProperties<JoinParams>['navigation'],
  ) {
    void this.initData();
  }

  initData = groupAction(async () => this.show(await ConversationUtils.getConversationById(this.conversationId)));

  joinGroup = groupAction(async () => {
    await this.initData();
    const group = this.conversation;
    if (!group || group.needVerify) return;
    const { userId: id, name, avatar } = userInfo!;
    await ConversationUtils.groupJoinMembers(group, { id, name, avatar });
    navigate('ChatHomeScreen');
    announce(group.id, `${name}加入了群聊`);
  });

  /** The group may ask its managers by now, whatever it did when its code was shown. */
  @action private show(group?: Conversation) {
    this.conversation = group;
    if (group?.needVerify) this.navigation.replace('QRCodeJoinVerifyONScreen', { conversationId: group.id });
  }
}
