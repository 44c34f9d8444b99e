import { action, observable } from 'mobx';
import type { Conversation } from '../../../../im/Conversation';
import type { Friend } from '../../../../im/FriendApi';
import { screenInFront } from '../../../../navigation/NavigationService';
import type { ScreenProps } from '../../../../navigation/routeTypes';
import { notice } from '../../../../services/notices/notice';
import { LazyRequest } from '../../../../ui/loading/attempt';
import { addMembers, askManagers, openNewChat } from './bringTogether';
import { SelectContactStore } from './SelectContactStore';

export class MyGroupCreatGroupStore {
  /** Missing until it is loaded. */
  @observable.ref accessor friendList: Friend[] | undefined;
  readonly selection: SelectContactStore;

  constructor(
    private readonly conversation: Conversation | undefined,
    private readonly navigation: ScreenProps['navigation'],
  ) {
    this.selection = new SelectContactStore(conversation);
  }

  initData = () => LazyRequest(async () => this.show(await this.selection.getFriendList()), '加载中');

  @action private show(friends: Friend[]) {
    this.friendList = friends;
  }

  onConfirm = () =>
    this.selection.confirm(async () => {
      const { conversation, selection } = this;
      const group = conversation?.isGroup ? conversation : undefined;
      const people = group ? selection.newPeople : selection.otherPeople;
      if (!people.length) return notice.text('请选择群成员');
      if (!group) return openNewChat(people, this.navigation);
      const screen = screenInFront();
      await (group.needVerify ? askManagers(group, selection) : addMembers(group, people));
      screen.goBack();
    });
}
