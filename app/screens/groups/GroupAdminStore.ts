import type { MemberInfo } from '@velku/im';
import { ModalAlert } from '../../ui/ModalAlert';
import { groupAction } from './groupAction';
import { fetchGroup } from './openGroup';

export class GroupAdminStore {
  onPressRm = (entry: MemberInfo) => ModalAlert({ title: `要移除群管理员${entry.name}?`, onPress: () => void this.confirmRemove(entry) });

  confirmRemove = groupAction(async ({ id }: MemberInfo) => {
    const group = await fetchGroup();
    await group.set(
      'managers',
      group.managers!.filter((manager) => manager !== id),
    );
    await fetchGroup();
  });
}
