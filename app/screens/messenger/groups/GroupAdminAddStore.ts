import { action, computed, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import type { ChatSessionStore } from '../../../stores/ChatSessionStore';
import { fetchGroup } from './fetchGroup';
import { groupAction } from './groupAction';
import { managersBesideOwner, MOST_MANAGERS } from './managers';
import { othersCalled } from './members';
import { MemberSearchStore } from './MemberSearchStore';

export class GroupAdminAddStore extends MemberSearchStore {
  /** In the order in which they were chosen. */
  @observable.ref accessor selectedId: string[] = [];

  private isSaved = false;
  private readonly managers: string[];

  constructor(private readonly session: ChatSessionStore) {
    super();
    this.managers = managersBesideOwner(session.conversation);
  }

  @computed get found() {
    return othersCalled(this.searchString, this.session.conversation);
  }

  @computed get total() {
    return this.selectedId.length + this.managers.length;
  }

  isManager = (id: string) => this.managers.includes(id);

  @action.bound onPressItem(id: string) {
    if (this.selectedId.includes(id)) this.selectedId = this.selectedId.filter((picked) => picked !== id);
    else if (this.total < MOST_MANAGERS) this.selectedId = [...this.selectedId, id];
  }

  confirm = groupAction(async () => {
    if (this.isSaved) return;
    const screen = screenInFront();
    const group = await fetchGroup(this.session);
    const chosen = this.selectedId.filter((id) => group.members.includes(id));
    await group.set('managers', [...new Set([...chosen, ...(group.managers ?? [])])]);
    this.isSaved = true;
    screen.goBack();
  });
}
