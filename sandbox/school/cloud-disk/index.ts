import { FileCategory } from '../../../app/services/cloud-disk/cloudDisk';
import { userIdOf } from '../people';
import { type ContentName, contentOf } from './contents';
import { type SpacePlan, spacePlans, type Tree } from './plans';

export interface DiskShare {
  at: string;
  people: string[];
  /** Ids of organisations. */
  departments: string[];
}

export interface DiskFile {
  suffix: string;
  category: string;
  /** Under which the object storage keeps it. */
  key: string;
  content: Buffer;
}

/** A folder, or a file with its content. */
export interface DiskEntry {
  id: string;
  orgId: string;
  owner: string;
  /** Missing for the top folder of a space. */
  parentId?: string;
  name: string;
  file?: DiskFile;
  updatedAt: string;
  /** Missing unless it lies in the recycle bin itself. */
  removedAt?: string;
  share?: DiskShare;
  /** What the receivers were last told about this share. It is kept when the share ends. */
  announced?: DiskShare;
  favouriteOf: Set<string>;
  /** When each person last opened it. */
  openedBy: Map<string, string>;
}

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;
const before = (time: number) => new Date(Date.now() - time).toISOString();

const categories: Record<string, FileCategory> = {
  ...Object.fromEntries(
    ['pdf', 'doc', 'docx', 'ppt', 'pptx', 'xls', 'xlsx', 'txt', 'md', 'markdown'].map((suffix) => [suffix, FileCategory.document]),
  ),
  mp4: FileCategory.video,
  jpg: FileCategory.image,
  png: FileCategory.image,
};
const OTHER = '4';

/** Every folder and file by its id, those in the recycle bin too. */
export type CloudDisk = Map<string, DiskEntry>;

/** Everybody has a space of their own in each organisation; its top folder is there from the start. */
export function topFolder(disk: CloudDisk, orgId: string, owner: string) {
  const id = `${orgId}-${owner}`;
  return disk.get(id) ?? addEntry(disk, { id, orgId, owner, name: '我的空间', updatedAt: before(DAY) });
}

export function addEntry(disk: CloudDisk, entry: Omit<DiskEntry, 'favouriteOf' | 'openedBy'>) {
  const added: DiskEntry = { ...entry, favouriteOf: new Set(), openedBy: new Map() };
  disk.set(entry.id, added);
  return added;
}

export function createFile(id: string, name: string, content: ContentName): DiskFile {
  const suffix = name.split('.').pop()!;
  return { suffix, category: categories[suffix] ?? OTHER, key: `clouddisk/${id}/${name}`, content: contentOf(content) };
}

function fill(disk: CloudDisk, { orgId, owner, files, shares = [], favourites = [], opened = [], removed = {} }: SpacePlan) {
  const userId = userIdOf(owner);
  const top = topFolder(disk, orgId, userId);
  const byPath = new Map<string, DiskEntry>();

  function plant(parentId: string, tree: Tree, path: string) {
    for (const [name, content] of Object.entries(tree)) {
      const id = `${top.id}-${byPath.size + 1}`;
      const file = typeof content === 'string' ? createFile(id, name, content) : undefined;
      const updatedAt = before(DAY + byPath.size * HOUR);
      byPath.set(path + name, addEntry(disk, { id, orgId, owner: userId, parentId, name, file, updatedAt }));
      if (typeof content !== 'string') plant(id, content, `${path}${name}/`);
    }
  }
  plant(top.id, files, '');

  for (const { path, people = [], departments = [], withdrawn } of shares) {
    const share = { at: before(5 * HOUR), people: people.map(userIdOf), departments };
    Object.assign(byPath.get(path)!, { announced: share, ...(!withdrawn && { share }) });
  }
  for (const path of favourites) byPath.get(path)!.favouriteOf.add(userId);
  opened.forEach((path, index) => byPath.get(path)!.openedBy.set(userId, before((index + 1) * HOUR)));
  for (const [path, days] of Object.entries(removed)) byPath.get(path)!.removedAt = before(days * DAY);
}

export function createCloudDisk(): CloudDisk {
  const disk: CloudDisk = new Map();
  for (const plan of spacePlans) fill(disk, plan);
  return disk;
}
