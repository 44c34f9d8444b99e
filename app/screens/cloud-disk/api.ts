import type { CloudDiskItem, CloudDiskItemType, FolderCrumb } from '../../services/cloud-disk/cloudDisk';
import { AddressBookApi } from '../../services/contacts/AddressBookApi';
import { apiHzClient } from '../../services/http/HttpClient';
import { pagedGet, pagedPost } from '../../services/http/pagedCalls';
import type { Page } from '../../ui/paging';

export interface TypeFilter {
  /** The recent files are filtered by one type at most. */
  category?: number | number[];
}

export interface FileFilter extends TypeFilter {
  name?: string;
}

export interface FolderFilter extends FileFilter {
  /** A folder, or "root" for the top of the shared space. */
  id?: string;
}

/** A folder of the user's own space, as the tree of all its folders has it. */
export interface FolderRecord extends FolderCrumb {
  /** "0" for the top folder. */
  parentFolderId: string;
  path?: FolderCrumb[];
  lateOpen?: string;
}

type Fields<Key extends keyof CloudDiskItem> = Pick<CloudDiskItem, Key>;

export type ItemPlace = Fields<'id' | 'parentFolderId' | 'type'>;

export interface Move {
  /** The folder that the items go into. */
  folderId: string;
  moveInfos: (ItemPlace & Fields<'spaceType' | 'pathStr'>)[];
  rootId: string;
}

export interface Share extends ItemPlace {
  deptGroup: string[];
  userGroup: string[];
}

const listOf = <Filter extends object>(path: string) => pagedGet<CloudDiskItem, Filter>(path, apiHzClient);

export const CloudDiskApi = {
  RecentFile: listOf<FileFilter>('/clouddisk/file/lateList'),

  SearchFile: pagedPost<CloudDiskItem, FileFilter>('/clouddisk/file/search', apiHzClient),

  /** The top folder of the user's own space in the current organisation. */
  GetRootInfo: () => apiHzClient.getRecord<{ id: string }>('/clouddisk/file/getRootInfo'),

  GetFiles: listOf<FolderFilter>('/clouddisk/folder/list'),

  CollectionList: listOf<FileFilter>('/clouddisk/favorite/list'),

  TrashList: listOf<FileFilter>('/clouddisk/recyclebin/list'),

  ShareList: listOf<FolderFilter>('/clouddisk/share/list'),

  /** Finds one shared item. The row is null when the item is no longer shared. */
  async ShareListSearch(filter: FolderFilter): Promise<Page<CloudDiskItem | null>> {
    const item = await apiHzClient.get<CloudDiskItem>('/clouddisk/share/search', { params: filter });
    return { data: [item], total: 1 };
  },

  FilesTreeList: (rootId: string) => apiHzClient.getList<FolderRecord>('/clouddisk/folder/folderTree', { params: { rootId } }),

  Starred: (items: (ItemPlace & Fields<'spaceType'>)[]) => apiHzClient.post('/clouddisk/favorite/move', items),

  UnStarred: (items: (ItemPlace & Fields<'spaceType'>)[]) => apiHzClient.post('/clouddisk/favorite/cancel', items),

  ShareStarred: (item: Fields<'id' | 'type'>) => apiHzClient.post('/clouddisk/share/move-favorite', item),

  /** The new name is part of the address, so every special sign in it is escaped. */
  Rename: ({ id, name, type }: { id: string; name: string; type: CloudDiskItemType }) =>
    apiHzClient.post(`/clouddisk/file/updateName?id=${encodeURIComponent(id)}&name=${encodeURIComponent(name)}&type=${type}`),

  Move: (move: Move) => apiHzClient.post('/clouddisk/file/move', move),

  Remove: (items: ItemPlace[]) => apiHzClient.post('/clouddisk/file/remove', items),

  ShareRemove: (item: ItemPlace & Fields<'pathStr' | 'rootId' | 'spaceType'>) => apiHzClient.post('/clouddisk/share/remove', item),

  Restore: (items: (ItemPlace & Fields<'rootId' | 'pathStr' | 'spaceType'>)[]) => apiHzClient.post('/clouddisk/recyclebin/recovery', items),

  DeleteCompletely: (items: (ItemPlace & Fields<'spaceType' | 'rootId'>)[]) => apiHzClient.post('/clouddisk/recyclebin/del', items),

  SharedToOther: (share: Share) => apiHzClient.post('/clouddisk/file/shared-file', share),

  /** Replaces the receivers of a share. */
  SharedUpdate: (share: Share) => apiHzClient.post('/clouddisk/share/update-shared-file', share),

  /** Puts a file among the recent ones. */
  RelateOpen: (files: ItemPlace[]) => apiHzClient.post('/clouddisk/file/lateOpen', files),

  /** An address that opens a private file for a while. */
  GetPrivateFileUrl: AddressBookApi.getPrivateImage,
};
