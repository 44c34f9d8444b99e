import { CloudDiskItemType, OpenType } from '../../services/cloud-disk/cloudDisk';
import { getFileTypeInfo } from './getFileTypeInfo';

test.each([
  [{ type: CloudDiskItemType.folder, category: '1', suffix: 'pdf' }, 'cloudDiskFolder', OpenType.Folder],
  [{ category: '1', suffix: 'pdf' }, 'cloudDiskPdf', OpenType.PDF],
  [{ category: '1', suffix: 'markdown' }, 'cloudDIskMD', OpenType.MD],
  [{ category: '1', suffix: 'PDF' }, 'cloudDiskOther', OpenType.NotOpen],
  [{ category: '1', suffix: 'jpeg' }, 'cloudDiskOther', OpenType.NotOpen],
  [{ category: '2', suffix: 'pdf' }, 'cloudDiskVideo', OpenType.Video],
  [{ category: '3', suffix: '' }, 'cloudDiskImage', OpenType.Image],
  [{ category: 1 as any, suffix: 'pdf' }, 'cloudDiskOther', OpenType.NotOpen],
  [{}, 'cloudDiskOther', OpenType.NotOpen],
])('%o is a %s', (item, icon, openType) => {
  const info = getFileTypeInfo(item);
  expect([info.image.props.name, info.openType]).toEqual([icon, openType]);
});
