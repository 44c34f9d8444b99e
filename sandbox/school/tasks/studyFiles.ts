import { addEntry, type CloudDisk, createFile, type DiskEntry, topFolder } from '../cloud-disk';
import type { ContentName } from '../cloud-disk/contents';
import { userIdOf } from '../people';

const [ORG, KEEPER] = ['t1-o-3', userIdOf(16)];
const FOLDER = 'study';

/** What is learnt in tasks: a file, or a folder with several or none. */
const material: Record<string, [name: string, content: ContentName | Record<string, ContentName>]> = {
  handbook: ['教师手册.pdf', 'handbook.pdf'],
  guide: ['云盘使用说明.md', 'guide.md'],
  film: ['示范课录像.mp4', 'lesson.mp4'],
  archive: ['历年题库.zip', 'material.zip'],
  course: [
    '公开课资料',
    { '公开课讲义.pdf': 'handout.pdf', '公开课录像.mp4': 'lesson.mp4', '评分表.xlsx': 'scores.xlsx', '课件素材.zip': 'material.zip' },
  ],
  later: ['待上传的资料', {}],
};

export const studyFile = (name: keyof typeof material) => `${FOLDER}-${name}`;

/** They lie in the space of one colleague, who shares them with nobody: a task opens them. */
export function addStudyFiles(disk: CloudDisk) {
  const place = { orgId: ORG, owner: KEEPER, updatedAt: new Date(Date.now() - 30 * 24 * 60 * 60 * 1000).toISOString() };
  const add = (id: string, parentId: string, name: string, content?: ContentName) =>
    addEntry(disk, { ...place, id, parentId, name, ...(content && { file: createFile(id, name, content) }) });

  add(FOLDER, topFolder(disk, ORG, KEEPER).id, '培训资料');
  for (const [key, [name, content]] of Object.entries(material)) {
    const id = studyFile(key);
    add(id, FOLDER, name, typeof content === 'string' ? content : undefined);
    if (typeof content !== 'string') Object.entries(content).forEach(([inner, file], index) => add(`${id}-${index}`, id, inner, file));
  }
}

/** The files behind an event. What was removed since is missing. */
export function filesOf(disk: CloudDisk, id?: string): DiskEntry[] {
  const entry = id ? disk.get(id) : undefined;
  if (!entry || entry.removedAt) return [];
  return entry.file ? [entry] : [...disk.values()].filter(({ parentId, file, removedAt }) => parentId === id && file && !removedAt);
}
