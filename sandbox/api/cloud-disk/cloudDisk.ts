import type { FileFilter, FolderFilter, FolderRecord, ItemPlace, Move, Share } from '../../../app/screens/cloud-disk/api';
import type { CloudDiskItem } from '../../../app/services/cloud-disk/cloudDisk';
import { storage } from '../../objectStorage';
import type { DiskEntry } from '../../school/cloud-disk';
import { receiversOf } from '../../school/cloud-disk/receivers';
import { organisationsOf } from '../../school/membership';
import { tellOfShare } from '../../workNotices/cloud-disk';
import { perWorld } from '../../world';
import { type Call, type Endpoints, pageOf, Refused } from '../endpoint';
import { mayRead } from '../tasks/files';
import {
  childrenOf,
  DAYS_IN_BIN,
  daysInBin,
  isOwn,
  isShared,
  maySee,
  ownEntries,
  ownFolder,
  ownTop,
  sharedChain,
  visibleEntry,
  withFolders,
} from './space';
import { SHARED_TOP, toItem } from './toItem';

type ListCall<Filter = FileFilter> = Call<unknown, Filter & { page?: string; size?: string }>;

const types: Record<string, string> = {
  txt: 'text/plain; charset=utf-8',
  md: 'text/markdown; charset=utf-8',
  pdf: 'application/pdf',
  jpg: 'image/jpeg',
  png: 'image/png',
  mp4: 'video/mp4',
};

/** The content of the disk's files lies in the object storage, which hands it out at a signed address. */
const withContents = perWorld((world) => {
  for (const { file } of world.school.cloudDisk.values())
    if (file)
      storage(world).files.set(file.key, {
        content: file.content,
        type: types[file.suffix] ?? 'application/octet-stream',
        isPrivate: true,
      });
  return world;
});

const entriesOf = ({ world }: Call) => [...withContents(world).school.cloudDisk.values()];

const matches =
  ({ name = '', category }: FileFilter) =>
  (entry: DiskEntry) =>
    entry.name.toLowerCase().includes(name.toLowerCase()) &&
    (category === undefined ||
      [category]
        .flat()
        .map(String)
        .includes(entry.file?.category ?? ''));

/** Folders first. */
const listed = (entries: DiskEntry[]) => [...entries.filter(({ file }) => !file), ...entries.filter(({ file }) => file)];

function pageOfItems(call: ListCall, entries: DiskEntry[], convert: (entry: DiskEntry) => CloudDiskItem = (entry) => toItem(call, entry)) {
  const { total, data } = pageOf(entries.filter(matches(call.query)), call.query);
  return { total, data: data.map(convert) };
}

const newestFirst = (entries: DiskEntry[], time: (entry: DiskEntry) => string) =>
  entries.sort((one, other) => time(other).localeCompare(time(one)));

function open({ user }: Call, entry: DiskEntry) {
  entry.openedBy.set(user.userId, new Date().toISOString());
}

function star(call: Call, items: { id: string }[], isAdded: boolean) {
  for (const { id } of items) {
    const { favouriteOf } = visibleEntry(call, id);
    if (isAdded) favouriteOf.add(call.user.userId);
    else favouriteOf.delete(call.user.userId);
  }
}

/** Deleting an entry ends its sharing, also after it is restored. */
function remove(call: Call, items: { id: string }[]) {
  const removedAt = new Date().toISOString();
  for (const removed of ownEntries(call, items)) {
    removed.removedAt = removedAt;
    for (const entry of entriesOf(call)) if (entry.share && withFolders(call, entry).includes(removed)) delete entry.share;
  }
}

/** Entries that were deleted by themselves stay in the bin when their former folder is deleted for good. */
function erase(call: Call, erased: DiskEntry) {
  const { school } = call.world;
  for (const entry of entriesOf(call).filter(({ parentId }) => parentId === erased.id)) {
    if (entry.removedAt) entry.parentId = withFolders(call, erased).at(-1)!.id;
    else erase(call, entry);
  }
  school.cloudDisk.delete(erased.id);
  if (erased.file) storage(call.world).files.delete(erased.file.key);
}

/** The caller's own removed entries, without those whose time is over. */
function binOf(call: Call) {
  const removed = entriesOf(call).filter((entry) => entry.removedAt && isOwn(call, entry));
  for (const entry of removed) if (daysInBin(entry) >= DAYS_IN_BIN) erase(call, entry);
  return newestFirst(
    removed.filter(({ id }) => call.world.school.cloudDisk.has(id)),
    ({ removedAt }) => removedAt!,
  );
}

const union = (one: string[], other: string[]) => [...new Set([...one, ...other])];

/** Sharing a file once more adds receivers; changing a share replaces all of them. */
const shareWith = (isChange: boolean) => (call: Call<Share>) => {
  const { body, world, tenantId } = call;
  const { school } = world;
  const [entry] = ownEntries(call, [body]);
  const { people: earlierPeople = [], departments: earlierDepartments = [] } = entry.share ?? {};
  const { userGroup = [], deptGroup = [] } = body;
  // People who have left may stay among the receivers. They can't open anything any more.
  const areColleagues =
    userGroup.every((id) => earlierPeople.includes(id) || organisationsOf(school, id).some((org) => org.tenantId === tenantId)) &&
    deptGroup.every((id) => school.organisations.some((org) => org.id === id && org.tenantId === tenantId));
  if (!areColleagues) throw new Refused('只能共享给本企业的成员和部门');
  const earlier = entry.share ? receiversOf(school, entry, entry.share) : [];
  const people = isChange ? userGroup : union(earlierPeople, userGroup);
  const departments = isChange ? deptGroup : union(earlierDepartments, deptGroup);
  if (!people.length && !departments.length) return void delete entry.share;
  entry.share = { at: new Date().toISOString(), people, departments };
  tellOfShare(world, entry, earlier);
};

const toFolderRecord = (call: Call, entry: DiskEntry): FolderRecord => {
  const { id, name, parentFolderId, path = [], lateOpen } = toItem(call, entry);
  return { id, name, parentFolderId, path, lateOpen };
};

export const cloudDisk: Endpoints = {
  'GET api-hz/clouddisk/file/lateList'(call: ListCall) {
    const timeOf = (entry: DiskEntry) => entry.openedBy.get(call.user.userId) ?? '';
    const opened = entriesOf(call).filter((entry) => entry.file && timeOf(entry) && maySee(call, entry));
    return pageOfItems(call, newestFirst(opened, timeOf));
  },

  'POST api-hz/clouddisk/file/search'(call: Call<FileFilter & { page: number; size: number }>) {
    const { body } = call;
    const found = entriesOf(call).filter((entry) => entry.parentId && isOwn(call, entry) && maySee(call, entry) && matches(body)(entry));
    const { total, data } = pageOf(listed(found), body);
    return { total, data: data.map((entry) => toItem(call, entry)) };
  },

  'GET api-hz/clouddisk/file/getRootInfo': (call) => toItem(call, ownTop(call)),

  'GET api-hz/clouddisk/folder/list'(call: ListCall<FolderFilter>) {
    const folder = ownFolder(call, call.query.id ?? ownTop(call).id);
    open(call, folder);
    return pageOfItems(call, listed(childrenOf(call, folder)));
  },

  'GET api-hz/clouddisk/favorite/list': (call: ListCall) =>
    pageOfItems(call, listed(entriesOf(call).filter((entry) => entry.favouriteOf.has(call.user.userId) && maySee(call, entry)))),

  'GET api-hz/clouddisk/recyclebin/list': (call: ListCall) => pageOfItems(call, binOf(call)),

  'GET api-hz/clouddisk/share/list'(call: ListCall<FolderFilter>) {
    const { id = SHARED_TOP.id } = call.query;
    const asShared = (entry: DiskEntry) => toItem(call, entry, true);
    if (id !== SHARED_TOP.id) {
      const folder = visibleEntry(call, id);
      if (!sharedChain(call, folder).length) throw new Refused('文件夹已取消共享');
      return pageOfItems(call, listed(childrenOf(call, folder)), asShared);
    }
    const tops = entriesOf(call).filter((entry) => isShared(call, entry) && maySee(call, entry));
    return pageOfItems(
      call,
      newestFirst(tops, (entry) => entry.share!.at),
      asShared,
    );
  },

  /** Empty when it is not shared with the caller any more. */
  'GET api-hz/clouddisk/share/search'(call: ListCall<FolderFilter>) {
    const entry = call.world.school.cloudDisk.get(call.query.id ?? '');
    return entry && sharedChain(call, entry).length && matches(call.query)(entry) ? toItem(call, entry, true) : undefined;
  },

  'GET api-hz/clouddisk/folder/folderTree'(call: Call<unknown, { rootId: string }>) {
    ownFolder(call, call.query.rootId);
    const folders = entriesOf(call).filter((entry) => !entry.file && isOwn(call, entry) && maySee(call, entry));
    return folders.map((entry) => toFolderRecord(call, entry));
  },

  'POST api-hz/clouddisk/favorite/move': (call: Call<ItemPlace[]>) => star(call, call.body, true),
  'POST api-hz/clouddisk/favorite/cancel': (call: Call<ItemPlace[]>) => star(call, call.body, false),
  'POST api-hz/clouddisk/share/move-favorite': (call: Call<ItemPlace>) => star(call, [call.body], true),

  'POST api-hz/clouddisk/file/updateName'(call: Call<unknown, { id: string; name?: string }>) {
    const [entry] = ownEntries(call, [call.query]);
    if (!call.query.name) throw new Refused('文件名称不能为空');
    Object.assign(entry, { name: call.query.name, updatedAt: new Date().toISOString() });
  },

  'POST api-hz/clouddisk/file/move'(call: Call<Move>) {
    const target = ownFolder(call, call.body.folderId);
    const moved = ownEntries(call, call.body.moveInfos);
    const above = withFolders(call, target);
    if (moved.some((entry) => above.includes(entry))) throw new Refused('不能移动到自己的子文件夹');
    for (const entry of moved) entry.parentId = target.id;
  },

  'POST api-hz/clouddisk/file/remove': (call: Call<ItemPlace[]>) => remove(call, call.body),
  'POST api-hz/clouddisk/share/remove': (call: Call<ItemPlace>) => remove(call, [call.body]),

  /** Back to the folder that it came from, or to the top when that is gone. */
  'POST api-hz/clouddisk/recyclebin/recovery'(call: Call<ItemPlace[]>) {
    const restored = ownEntries(call, call.body, true);
    for (const entry of restored) delete entry.removedAt;
    for (const entry of restored) if (!maySee(call, entry)) entry.parentId = ownTop(call).id;
  },

  'POST api-hz/clouddisk/recyclebin/del'(call: Call<ItemPlace[]>) {
    for (const entry of ownEntries(call, call.body, true)) erase(call, entry);
  },

  'POST api-hz/clouddisk/file/shared-file': shareWith(false),
  'POST api-hz/clouddisk/share/update-shared-file': shareWith(true),

  'POST api-hz/clouddisk/file/lateOpen'(call: Call<ItemPlace[]>) {
    for (const { id } of call.body) open(call, visibleEntry(call, id));
  },
};

/**
 * Refuses a signed address to somebody who may neither see the file nor learn from it. Keys that belong to no file of the disk are left to
 * others.
 */
export function checkReader(call: Call, key: string) {
  const entry = entriesOf(call).find(({ file }) => file?.key === key);
  if (entry && !mayRead(call, entry)) throw new Refused('文件不存在或已取消共享');
}
