import type { IconName } from '../icons';

const extensions: Partial<Record<IconName, string[]>> = {
  cloudDiskWord: ['doc', 'docx'],
  cloudDiskExcel: ['xls', 'xlsx', 'csv'],
  cloudDiskPPT: ['ppt', 'pptx'],
  cloudDiskPdf: ['pdf'],
  cloudDiskTXT: ['txt'],
  cloudDIskMD: ['md'],
  cloudDiskImage: ['png', 'jpg', 'jpeg', 'gif', 'webp', 'bmp', 'heic'],
  cloudDiskVideo: ['mp4', 'mov', 'm4v', 'avi', 'mkv', 'webm'],
};

const icons = new Map(Object.entries(extensions).flatMap(([icon, list]) => list.map((extension) => [extension, icon as IconName])));

/** The icon of a file's kind, known by its name. */
export const fileIcon = (name: string) => icons.get(name.split('.').pop()!.toLowerCase()) ?? 'cloudDiskOther';
