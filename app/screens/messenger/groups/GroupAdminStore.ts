import type { MemberInfo } from '../../../im/messages';
import type { ChatSessionStore } from '../../../stores/ChatSessionStore';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { fetchGroup } from './fetchGroup';
import { groupAction } from './groupAction';

export class GroupAdminStore {
  constructor(private readonly session: ChatSessionStore) {}

  onPressRm = (entry: MemberInfo) => ModalAlert({ title: `要移除群管理员${entry.name}?`, onPress: () => void this.confirmRemove(entry) });

  confirmRemove = groupAction(async ({ id }: MemberInfo) => {
    const group = await fetchGroup(this.session);
    await group.set(
      'managers',
      group.managers!.filter((manager) => manager !== id),
    );
    await fetchGroup(this.session);
  });
}
