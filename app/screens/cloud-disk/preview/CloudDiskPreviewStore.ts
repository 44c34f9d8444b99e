import { action, observable } from 'mobx';
import { deleteCopy } from '../../../native/fileCopy';
import {
  type CloudDiskItem,
  CloudDiskItemType,
  type CloudDiskScreenType,
  type FavouriteStatus,
  OpenType,
  PreviewSourceType,
} from '../../../services/cloud-disk/cloudDisk';
import { localCopy } from '../../../services/cloud-disk/fileCopies';
import { notice } from '../../../services/notices/notice';
import type { TaskFinishStatus } from '../../../services/tasks/GrowthTask';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { LazyRequest } from '../../../ui/loading/attempt';
import { CloudDiskApi } from '../api';
import { escapeOnce } from './addresses';

export interface PreviewParams {
  info: CloudDiskItem;
  openType: OpenType;
  type: PreviewSourceType;
  /** The list that a file of the cloud disk was opened from. */
  screenType?: CloudDiskScreenType;
  /** The event that a task's file belongs to. */
  taskId?: string;
  completeStatus?: TaskFinishStatus;
}

/** Files of these kinds are downloaded before they are shown. An iPhone's browser reads PDFs by itself. */
const isCopied = (openType: OpenType) => openType === OpenType.MD || (openType === OpenType.PDF && android);

export class CloudDiskPreviewStore {
  /** The address to show: that of the signed file or of its copy. It is empty until it is known, and if there is nothing to show. */
  @observable accessor url = '';
  @observable accessor downloadLoading = false;
  @observable accessor progress = 0;
  /** The file as it is now; the menu changes it. */
  @observable.ref accessor info: CloudDiskItem;
  private isLeft = false;

  constructor(readonly params: PreviewParams) {
    this.info = params.info;
  }

  @action.bound setStatus(status: FavouriteStatus) {
    this.info = { ...this.info, status };
  }

  @action private setInfo(info: CloudDiskItem) {
    this.info = info;
  }

  /** A file that was moved lies in another folder, which everything that is done with it next has to name. */
  refresh = async () => {
    const [info] = (await GrowthTaskApi.getCloudDiskFileById(this.info.id).catch(() => undefined)) ?? [];
    // Not every reply names the receivers of a share.
    if (info) this.setInfo({ ...this.info, ...info });
  };

  @action private setUrl(url: string) {
    this.url = url;
  }

  @action private changeDownloading(downloading: boolean) {
    this.downloadLoading = downloading;
  }

  @action.bound changeProgress(percent: number) {
    this.progress = Math.max(0, Math.floor(percent));
  }

  open = async () => {
    const { info, type, openType } = this.params;
    const { id, parentFolderId } = info;
    // The client tells the user of a failure. The file opens all the same.
    if (type === PreviewSourceType.CLOUD_DISK)
      CloudDiskApi.RelateOpen([{ id, parentFolderId, type: CloudDiskItemType.file }]).catch(() => {});
    let address = '';
    await LazyRequest(async () => {
      address = escapeOnce(await CloudDiskApi.GetPrivateFileUrl(info.url?.[0] ?? ''));
    }, '文件路径解析中...');
    if (address && isCopied(openType)) await this.downloadToLocal(address);
    else this.setUrl(address);
  };

  /** The download goes on when the screen is left, so that the copy is there the next time. */
  private async downloadToLocal(address: string) {
    this.changeDownloading(true);
    try {
      this.setUrl(await localCopy(address, this.copyName, this.changeProgress));
    } catch (error) {
      this.fail(String(error));
    }
    this.changeDownloading(false);
  }

  private get copyName() {
    const { id, suffix } = this.params.info;
    return `${id}.${suffix}`;
  }

  /** Networks that ask for a login answer with their own page. A copy that cannot be shown is deleted, to be downloaded again. */
  failToShow = (error: unknown) => {
    deleteCopy(this.copyName);
    this.fail(String(error));
  };

  /** The page offers to load it again. */
  fail = (description: string) => {
    console.log('[preview]', description);
    this.setUrl('');
    if (!this.isLeft) notice.fail(/timed|timeout/i.test(description) ? '获取文件超时,请返回重试或检查网络状态' : '出错了');
  };

  leave() {
    this.isLeft = true;
  }
}
