import { CloudDiskItemType, FileCategory, OpenType } from '../../services/cloud-disk/cloudDisk';
import { Icon, type IconName } from '../icons';

type Kind = [icon: IconName, openType: OpenType];

const SIZE = 22;

const OTHER: Kind = ['cloudDiskOther', OpenType.NotOpen];
const word: Kind = ['cloudDiskWord', OpenType.Office];
const slides: Kind = ['cloudDiskPPT', OpenType.Office];
const sheet: Kind = ['cloudDiskExcel', OpenType.Office];
const markdown: Kind = ['cloudDIskMD', OpenType.MD];

/** Only suffixes in small letters are known, which is how the platform writes them. */
const documents = new Map<string | undefined, Kind>([
  ['pdf', ['cloudDiskPdf', OpenType.PDF]],
  ['doc', word],
  ['docx', word],
  ['ppt', slides],
  ['pptx', slides],
  ['xls', sheet],
  ['xlsx', sheet],
  ['txt', ['cloudDiskTXT', OpenType.TXT]],
  ['md', markdown],
  ['markdown', markdown],
]);

interface TypedItem {
  type?: CloudDiskItemType;
  category?: string;
  suffix?: string;
}

function kindOf({ type, category, suffix }: TypedItem): Kind {
  if (type === CloudDiskItemType.folder) return ['cloudDiskFolder', OpenType.Folder];
  switch (category) {
    case FileCategory.document:
      return documents.get(suffix) ?? OTHER;
    case FileCategory.video:
      return ['cloudDiskVideo', OpenType.Video];
    case FileCategory.image:
      return ['cloudDiskImage', OpenType.Image];
    default:
      return OTHER;
  }
}

/** How an item of the cloud disk or of the teaching library looks in a list, and how it opens. */
export function getFileTypeInfo(item: TypedItem) {
  const [icon, openType] = kindOf(item);
  return { image: <Icon name={icon} size={SIZE} />, openType };
}
