import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { GroupNoticeApi } from '../GroupNoticeApi';

export function askToDelete(id: string, onDeleted: () => void) {
  ModalAlert({
    title: '是否确定删除此公告',
    // The HTTP client has told the user.
    onPress: () => void GroupNoticeApi.delNotice(id).then(onDeleted, () => {}),
  });
}
