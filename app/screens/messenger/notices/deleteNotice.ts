import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { GroupNoticeApi } from '../GroupNoticeApi';

/** After a refusal `reload` shows what has become of it: another manager may have been quicker. */
export function askToDelete(id: string, onDeleted: () => void, reload: () => unknown) {
  ModalAlert({
    title: '是否确定删除此公告',
    // The HTTP client has told the user.
    onPress: () => void GroupNoticeApi.delNotice(id).then(onDeleted, reload),
  });
}
