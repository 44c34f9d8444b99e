import { action, observable } from 'mobx';
import type { Conversation } from '../../../im/Conversation';
import { ConversationUtils } from '../../../im/ConversationUtils';
import type { ScreenProperties } from '../../../navigation/BaseScreen';
import { screenInFront } from '../../../navigation/NavigationService';
import { LazyRequest } from '../../../ui/loading/attempt';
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
  ) {}

  initData = () => LazyRequest(() => this.load());

  joinGroup = groupAction(async () => {
    const screen = screenInFront();
    const group = await this.load();
    if (!group || group.needVerify) return;
    const { userId: id, name, avatar } = userInfo!;
    const added = await ConversationUtils.groupJoinMembers(group, { id, name, avatar });
    if (added.length) announce(group.id, `${name}加入了群聊`);
    screen.endAt('ChatHomeScreen');
  });

  /** Fetches the group again: since the scan it may have turned on approval by its managers. */
  private async load() {
    const group = await ConversationUtils.getScannedGroup(this.conversationId);
    this.show(group);
    if (group?.needVerify) this.navigation.replace('QRCodeJoinVerifyONScreen', { conversationId: group.id });
    return group;
  }

  @action private show(group?: Conversation) {
    this.conversation = group;
  }
}
