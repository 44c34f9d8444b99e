import { computed } from 'mobx';
import { ChatSessionStore } from '../../stores/ChatSessionStore';
import { groupAction } from './groupAction';
import { membersByRole } from './members';
import { MemberSearchStore } from './MemberSearchStore';
import { openGroup } from './openGroup';

export class GroupMemberListStore extends MemberSearchStore {
  @computed get memberInfo() {
    return membersByRole(openGroup());
  }

  @computed get found() {
    return this.memberInfo.filter(({ showName }) => showName.includes(this.searchString));
  }

  refreshConversion = groupAction(ChatSessionStore.updateConversation);
}
