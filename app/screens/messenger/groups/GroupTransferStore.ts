import { computed } from 'mobx';
import { isOwner } from '../../../im/groupRoles';
import type { MemberInfo } from '../../../im/messages';
import { screenInFront } from '../../../navigation/NavigationService';
import type { ChatSessionStore } from '../../../stores/ChatSessionStore';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { fetchGroup } from './fetchGroup';
import { groupAction } from './groupAction';
import { handOver } from './handOver';
import { othersCalled } from './members';
import { MemberSearchStore } from './MemberSearchStore';

export class GroupTransferStore extends MemberSearchStore {
  constructor(private readonly session: ChatSessionStore) {
    super();
  }

  @computed get found() {
    return othersCalled(this.searchString, this.session.conversation);
  }

  onChange = this.onSubmit;

  onPress = (entry: MemberInfo) =>
    ModalAlert({ title: `确定将群主转让给：${entry.name}?`, onPress: () => void this.confirmTransfer(entry) });

  confirmTransfer = groupAction(async ({ id }: MemberInfo) => {
    const screen = screenInFront();
    const group = await fetchGroup(this.session);
    // If the owner left a group without a new owner, nobody could manage it.
    if (!isOwner(group) || !group.members.includes(id)) return;
    await handOver(group, id);
    screen.goBack();
    await fetchGroup(this.session);
  });
}
