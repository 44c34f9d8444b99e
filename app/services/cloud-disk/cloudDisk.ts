export enum CloudDiskItemType {
  folder = 1,
  file = 2,
}

/** The lists of the cloud disk. `Main` stands for the recent files and the search. */
export enum CloudDiskScreenType {
  MySpace = 1,
  Collection = 2,
  Trash = 3,
  Share = 4,
  Main = 5,
}

/** The space that an item belongs to, from the user's point of view. */
export enum CloudDiskSpaceType {
  MySpace = 1,
  Share = 2,
}

export enum OpenType {
  NotOpen = 0,
  Folder = 1,
  Office = 2,
  Image = 3,
  Video = 4,
  PDF = 5,
  TXT = 6,
  MD = 7,
}

/** Who opens a file in the preview. */
export enum PreviewSourceType {
  CLOUD_DISK = 0,
  LIBRARY = 1,
  MY_TASK = 2,
  MY_TASK_MULTI = 3,
}

export enum FileCategory {
  document = '1',
  video = '2',
  image = '3',
}

export enum FavouriteStatus {
  plain = '1',
  favourite = '3',
}

export interface FolderCrumb {
  id: string;
  name: string;
}

export const DEPARTMENT_RECEIVER = 2;

export interface ShareReceiver extends FolderCrumb {
  /** `DEPARTMENT_RECEIVER`; every other value is a person. */
  type: number;
}

/** A folder or file, as every list of the cloud disk and of the teaching library has it. */
export interface CloudDiskItem {
  id: string;
  name: string;
  type?: CloudDiskItemType;
  /** Without the dot. */
  suffix?: string;
  /** One of `FileCategory`, or something else. */
  category?: string;
  /** In bytes; folders have none. */
  size?: number;
  /** The file's address. It must be exchanged for a signed one before it is opened. */
  url?: string[];
  status?: FavouriteStatus;
  parentFolderId: string;
  rootId?: string;
  /** The path from the top of the space down to the item itself. */
  path?: FolderCrumb[];
  pathStr?: string;
  spaceType?: CloudDiskSpaceType;
  /** User id of the owner. */
  createdBy?: string;
  /** The owner's name. */
  owner?: string;
  lateOpen?: string;
  updatedAt?: string;
  shareTime?: string;
  /** Days until the recycle bin deletes it. */
  remain?: number;
  sharePeopleNames?: ShareReceiver[];
}
