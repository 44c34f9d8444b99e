import type { FolderRecord } from '../api';

export interface Folder extends FolderRecord {
  /** Missing where there are none. */
  children?: Folder[];
}

const TOP = '0';

/** The top folders, with everything below them. A folder whose parent is unknown does not appear. */
export function buildFolderTree(records: FolderRecord[]) {
  const folders = new Map(records.map((record): [string, Folder] => [record.id, { ...record }]));
  const tops: Folder[] = [];
  for (const folder of folders.values()) {
    if (folder.parentFolderId === TOP) tops.push(folder);
    else {
      const parent = folders.get(folder.parentFolderId);
      if (parent) (parent.children ??= []).push(folder);
    }
  }
  return tops;
}
