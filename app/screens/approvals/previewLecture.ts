import type { LectureFile } from '../../forms/record/views/PreviewContext';
import { navigate } from '../../navigation/NavigationService';
import { ModalAlert } from '../../ui/ModalAlert';

const DOCUMENTS = ['pdf', 'doc', 'docx', 'ppt', 'pptx', 'xls', 'xlsx', 'txt', 'md', 'markdown'];
const LARGEST = 20 * 1024 ** 2;

enum Category {
  DOCUMENT = '1',
  VIDEO = '2',
  PICTURE = '3',
}

function canOpen({ category, suffix }: LectureFile) {
  if (category === Category.DOCUMENT) return DOCUMENTS.includes(String(suffix).toLowerCase());
  return category === Category.VIDEO || category === Category.PICTURE;
}

/** Opens a teaching-library file, or tells why that can't be. */
export function previewLecture(file: LectureFile) {
  const { name = '', category, size = 0, url } = file;
  const isSmall = size > 0 && size < LARGEST;
  if (!canOpen(file)) ModalAlert({ content: '此文件无法预览' });
  else if (category !== Category.VIDEO && !isSmall) ModalAlert({ content: '此文件大于 20M 无法预览' });
  else navigate('DocViewerScreen', { msg: { url: [url].flat()[0], fileName: name, size } });
}
