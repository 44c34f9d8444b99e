import { navigate } from '../../navigation/NavigationService';
import { type CloudDiskItem, CloudDiskItemType, OpenType, PreviewSourceType } from '../../services/cloud-disk/cloudDisk';
import { ModalAlert } from '../../ui/dialogs/ModalAlert';
import { getFileTypeInfo } from '../../ui/files/getFileTypeInfo';

const LIMIT = 20 * 1024 ** 2;

/** Opens a file of the teaching library, or tells why that can't be. */
export function LibraryFilePreviewHandle(file: CloudDiskItem) {
  const { openType } = getFileTypeInfo({ ...file, type: CloudDiskItemType.file });
  const isSmall = !!file.size && file.size < LIMIT;
  if (openType === OpenType.NotOpen) ModalAlert({ content: '此文件无法预览' });
  else if (openType !== OpenType.Video && !isSmall) ModalAlert({ content: '此文件大于 20M 无法预览' });
  else navigate('CloudDiskPreviewScreen', { info: file, type: PreviewSourceType.LIBRARY, openType });
}
