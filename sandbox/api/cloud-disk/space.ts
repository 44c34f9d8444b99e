import { type DiskEntry, topFolder } from '../../school/cloud-disk';
import { placesOf, receiversOf } from '../../school/cloud-disk/receivers';
import { type Call, Refused } from '../endpoint';

export const DAYS_IN_BIN = 30;
const DAY = 24 * 60 * 60 * 1000;

export const daysInBin = ({ removedAt }: DiskEntry) => Math.floor((Date.now() - Date.parse(removedAt!)) / DAY);

export const ownTop = ({ world, orgId, user }: Call) => topFolder(world.school.cloudDisk, orgId, user.userId);

export const childrenOf = ({ world }: Call, { id }: DiskEntry) =>
  [...world.school.cloudDisk.values()].filter(({ parentId, removedAt }) => parentId === id && !removedAt);

/** From an entry up to the top folder of its space. */
export function withFolders({ world }: Call, entry: DiskEntry) {
  const chain = [entry];
  for (let { parentId } = entry; parentId; parentId = chain.at(-1)!.parentId) chain.push(world.school.cloudDisk.get(parentId)!);
  return chain;
}

const isRemoved = (chain: DiskEntry[]) => chain.some(({ removedAt }) => removedAt);

export const isOwn = ({ user, orgId }: Call, entry: DiskEntry) => entry.owner === user.userId && entry.orgId === orgId;

/** Whether an entry is listed at the top of the caller's shared space: they have shared it, or somebody has shared it with them. */
export function isShared({ world: { school }, user: { userId }, orgId }: Call, entry: DiskEntry) {
  if (!entry.share) return false;
  if (entry.owner === userId) return entry.orgId === orgId;
  return placesOf(school, entry, userId).includes(orgId) && receiversOf(school, entry, entry.share).includes(userId);
}

/** An entry and the folders above it, as far as the shared space shows them to the caller; nothing when it doesn't. */
export function sharedChain(call: Call, entry: DiskEntry) {
  const chain = withFolders(call, entry);
  if (isRemoved(chain)) return [];
  if (isShared(call, entry)) return [entry];
  return chain.slice(0, chain.findLastIndex((folder) => isShared(call, folder)) + 1);
}

/** Everything that somebody may open: their own, and what is shared with them. */
export const maySee = (call: Call, entry: DiskEntry) =>
  isOwn(call, entry) ? !isRemoved(withFolders(call, entry)) : sharedChain(call, entry).length > 0;

const entryOf = ({ world }: Call, id: string) => world.school.cloudDisk.get(id);

export function visibleEntry(call: Call, id: string) {
  const entry = entryOf(call, id);
  if (!entry || !maySee(call, entry)) throw new Refused('文件不存在或已取消共享');
  return entry;
}

/** Only its owner changes a folder or file, and nobody changes the top folder of a space. */
export function ownEntries(call: Call, items: { id: string }[], fromBin = false) {
  const entries = items.map(({ id }) => entryOf(call, id));
  return entries.map((entry) => {
    if (!entry || !isOwn(call, entry)) throw new Refused('只能操作自己的文件');
    if (!entry.parentId || (fromBin ? !entry.removedAt : isRemoved(withFolders(call, entry)))) throw new Refused('文件不存在');
    return entry;
  });
}

/** A folder of the caller's own space. */
export function ownFolder(call: Call, id: string) {
  const folder = entryOf(call, id);
  if (!folder || folder.file || !isOwn(call, folder) || isRemoved(withFolders(call, folder))) throw new Refused('文件夹不存在');
  return folder;
}
