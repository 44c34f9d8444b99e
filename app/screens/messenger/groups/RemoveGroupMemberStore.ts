import { action, computed, observable } from 'mobx';
import type { Conversation } from '../../../im/Conversation';
import { isOwner, mayManageGroup } from '../../../im/groupRoles';
import { screenInFront } from '../../../navigation/NavigationService';
import { handBack } from '../../../navigation/sendAndClose';
import { type GroupMember, MemberIdentify, membersByRole } from './members';
import { MemberSearchStore } from './MemberSearchStore';

export interface RemoveMemberParams {
  conversation: Conversation;
  /** Asks for confirmation and removes the members. */
  selectedPersonCb: (members: GroupMember[]) => void;
}

/** The owner can remove everybody else, managers only ordinary members. */
function removable(group: Conversation) {
  if (!mayManageGroup(group)) return [];
  return membersByRole(group).filter(({ identify }) => !identify || (identify === MemberIdentify.MANAGER && isOwner(group)));
}

export class RemoveGroupMemberStore extends MemberSearchStore {
  /** In the order in which they were chosen. */
  @observable.ref accessor delIds: string[] = [];
  readonly memberInfo: GroupMember[];
  private readonly screen = screenInFront();

  constructor(private params: RemoveMemberParams) {
    super();
    this.memberInfo = removable(params.conversation);
  }

  @computed get found() {
    return this.memberInfo.filter(({ showName }) => showName.includes(this.searchString));
  }

  @action.bound onPressItem(id: string) {
    this.delIds = this.delIds.includes(id) ? this.delIds.filter((picked) => picked !== id) : [...this.delIds, id];
  }

  confirm = () => handBack(this.screen, () => this.params.selectedPersonCb(this.memberInfo.filter(({ id }) => this.delIds.includes(id))));
}
