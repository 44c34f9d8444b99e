import { computed } from 'mobx';
import type { ChatSessionStore } from '../../../stores/ChatSessionStore';
import { refreshGroup } from './fetchGroup';
import { membersByRole } from './members';
import { MemberSearchStore } from './MemberSearchStore';

export class GroupMemberListStore extends MemberSearchStore {
  constructor(private readonly session: ChatSessionStore) {
    super();
  }

  @computed get memberInfo() {
    return membersByRole(this.session.conversation);
  }

  @computed get found() {
    return this.memberInfo.filter(({ showName }) => showName.includes(this.searchString));
  }

  refreshConversion = () => refreshGroup(this.session);
}
