import type { Conversation } from '../../../../im/Conversation';
import type { Friend } from '../../../../im/FriendApi';
import { screenInFront } from '../../../../navigation/NavigationService';
import type { ScreenProps } from '../../../../navigation/routeTypes';
import { notice } from '../../../../services/notices/notice';
import { RecordStore } from '../../../../ui/loading/RecordStore';
import { addMembers, askManagers, openNewChat } from './bringTogether';
import { SelectContactStore } from './SelectContactStore';

export class MyGroupCreatGroupStore extends RecordStore<Friend[]> {
  constructor(
    private readonly conversation: Conversation | undefined,
    private readonly navigation: ScreenProps['navigation'],
    readonly selection = new SelectContactStore(conversation),
  ) {
    super('加载中', () => selection.getFriendList());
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
