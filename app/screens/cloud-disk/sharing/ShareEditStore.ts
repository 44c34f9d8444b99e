import type { Department } from '../../../forms/controls/VkDepartment';
import { FormObject } from '../../../forms/FormObject';
import type { FormPageStore } from '../../../forms/FormPage';
import { sendAndClose } from '../../../navigation/sendAndClose';
import { type CloudDiskItem, CloudDiskItemType, DEPARTMENT_RECEIVER, type ShareReceiver } from '../../../services/cloud-disk/cloudDisk';
import { repeatChanges } from '../../../services/utils/repeatChanges';
import { CloudDiskApi, type Share } from '../api';
import { showSharedSpace } from '../openSpace';
import { succeed } from '../operations/CloudDiskFileActions';

export interface ShareParams {
  item: CloudDiskItem;
  /** The item is shared already: its receivers are replaced. */
  editShared?: boolean;
}

interface Receivers {
  userId?: { userId: string; name: string }[];
  departmentIdList?: Department[];
}

const receiversOf = (people: ShareReceiver[] = []) => ({
  userId: people.filter(({ type }) => type !== DEPARTMENT_RECEIVER).map(({ id, name }) => ({ userId: id, name })),
  departmentIdList: people.filter(({ type }) => type === DEPARTMENT_RECEIVER),
});

const idsOf = ({ userId, departmentIdList }: Receivers) => ({
  userGroup: (userId || []).map((member) => member.userId),
  deptGroup: (departmentIdList || []).map(({ id }) => id),
});

/** Who receives a folder or file. */
export class ShareEditStore implements FormPageStore {
  readonly filterParams: ReturnType<typeof receiversOf>;
  readonly form = new FormObject();

  constructor(private readonly params: ShareParams) {
    this.filterParams = receiversOf(params.editShared ? params.item.sharePeopleNames : []);
  }

  get userName() {
    return this.filterParams.userId.map(({ name }) => name).join(',');
  }

  /** The list of receivers is replaced as a whole, so it is read again first: what somebody has changed in it on another phone stays. */
  private async update(share: Share) {
    const [now] = (await CloudDiskApi.ShareListSearch({ id: share.id })).data;
    const isUnknown = !this.params.item.sharePeopleNames && !now?.sharePeopleNames;
    // What is shared has receivers, also when no reply names them: an untouched form must not take it from them.
    if (isUnknown && !share.userGroup.length && !share.deptGroup.length) return;
    const [before, current] = [
      idsOf(this.filterParams),
      idsOf(now?.sharePeopleNames ? receiversOf(now.sharePeopleNames) : this.filterParams),
    ];
    await CloudDiskApi.SharedUpdate({
      ...share,
      deptGroup: repeatChanges(before.deptGroup, share.deptGroup, current.deptGroup),
      userGroup: repeatChanges(before.userGroup, share.userGroup, current.userGroup),
    });
  }

  submit = async () => {
    const values: Receivers | undefined = await this.form.validateFields();
    if (!values) return;
    const { item, editShared } = this.params;
    const { id, parentFolderId, type = CloudDiskItemType.file } = item;
    const share = { id, parentFolderId, type, ...idsOf(values) };
    await sendAndClose({
      working: '共享中...',
      send: () => (editShared ? this.update(share) : CloudDiskApi.SharedToOther(share)),
      close(editor) {
        succeed(editShared ? '修改共享成功' : '共享成功');
        const stays = editor.isInFront();
        // Closes the editor first, so that going back from the shared space leads to the screen before the editor.
        editor.goBack();
        if (stays) showSharedSpace();
      },
    });
  };
}
