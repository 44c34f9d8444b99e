import { action, computed, observable } from 'mobx';
import { isOwner } from '../../../im/groupRoles';
import type { MemberInfo } from '../../../im/messages';
import { presentMembers } from '../../../im/people';
import { screenInFront } from '../../../navigation/NavigationService';
import type { ChatSessionStore } from '../../../stores/ChatSessionStore';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { fetchGroup } from './fetchGroup';
import { groupAction } from './groupAction';
import { handOver } from './handOver';

export class GroupTransferStore {
  @observable accessor searchString = '';

  constructor(private readonly session: ChatSessionStore) {}

  @computed get found() {
    const group = this.session.conversation;
    return presentMembers(group).filter(({ id, name }) => !isOwner(group, id) && name.includes(this.searchString));
  }

  @action.bound onChange(text: string) {
    this.searchString = text;
  }

  @action.bound onCancel() {
    this.searchString = '';
  }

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
