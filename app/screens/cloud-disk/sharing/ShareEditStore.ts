import type { Department } from '../../../forms/controls/VkDepartment';
import type { FormObject } from '../../../forms/FormObject';
import { screenInFront } from '../../../navigation/NavigationService';
import { type CloudDiskItem, CloudDiskItemType, DEPARTMENT_RECEIVER } from '../../../services/cloud-disk/cloudDisk';
import { oneAtATime } from '../../../services/oneAtATime';
import { LazyRequest } from '../../../ui/attempt';
import { CloudDiskApi } from '../api';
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

/** Who receives a folder or file. */
export class ShareEditStore {
  readonly filterParams: Receivers;
  form: FormObject | null = null;

  constructor(private readonly params: ShareParams) {
    const receivers = (params.editShared && params.item.sharePeopleNames) || [];
    this.filterParams = {
      userId: receivers.filter(({ type }) => type !== DEPARTMENT_RECEIVER).map(({ id, name }) => ({ userId: id, name })),
      departmentIdList: receivers.filter(({ type }) => type === DEPARTMENT_RECEIVER),
    };
  }

  get userName() {
    return this.filterParams.userId!.map(({ name }) => name).join(',');
  }

  setForm = (form: FormObject | null) => {
    this.form = form;
  };

  /** One at a time, because a second tap would notify the receivers again. */
  submit = oneAtATime(async () => {
    const values: Receivers | undefined = await this.form!.validateFields();
    if (!values) return;
    const { item, editShared } = this.params;
    const { id, parentFolderId, type = CloudDiskItemType.file } = item;
    const share = {
      id,
      parentFolderId,
      type,
      deptGroup: (values.departmentIdList || []).map((department) => department.id),
      userGroup: (values.userId || []).map(({ userId }) => userId),
    };
    const front = screenInFront();
    await LazyRequest(async () => {
      await (editShared ? CloudDiskApi.SharedUpdate(share) : CloudDiskApi.SharedToOther(share));
      succeed(editShared ? '修改共享成功' : '共享成功');
      const stays = front.isInFront();
      // Closes the editor first, so that going back from the shared space leads to the screen before the editor.
      front.goBack();
      if (stays) showSharedSpace();
    }, '共享中...');
  });
}
