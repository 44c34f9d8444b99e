import { navigate } from '../../navigation/NavigationService';
import { type CloudDiskItem, type CloudDiskScreenType, OpenType, PreviewSourceType } from '../../services/cloud-disk/cloudDisk';
import { ModalAlert } from '../../ui/dialogs/ModalAlert';

interface PreviewedFile {
  item: CloudDiskItem;
  openType: OpenType;
  /** The list that it is opened from. */
  type: CloudDiskScreenType;
}

export function openFilePreview({ item, openType, type }: PreviewedFile) {
  if (openType === OpenType.NotOpen || !item.size) ModalAlert({ content: '此文件无法预览' });
  else navigate('CloudDiskPreviewScreen', { info: item, openType, type: PreviewSourceType.CLOUD_DISK, screenType: type });
}
