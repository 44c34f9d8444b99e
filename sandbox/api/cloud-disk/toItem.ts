import {
  type CloudDiskItem,
  CloudDiskItemType,
  CloudDiskSpaceType,
  DEPARTMENT_RECEIVER,
  FavouriteStatus,
  type ShareReceiver,
} from '../../../app/services/cloud-disk/cloudDisk';
import type { DiskEntry } from '../../school/cloud-disk';
import type { Call } from '../endpoint';
import { DAYS_IN_BIN, daysInBin, isOwn, sharedChain, withFolders } from './space';

export const SHARED_TOP = { id: 'root', name: '共享空间' };

const toCrumb = ({ id, name }: DiskEntry) => ({ id, name });

const addressOf = ({ origin }: Call, key: string) => `${origin}/files/${key.split('/').map(encodeURIComponent).join('/')}`;

/** The name under which the institution knows somebody. */
function nameOf({ world: { school } }: Call, userId: string, orgId: string) {
  const { tenantId } = school.organisations.find(({ id }) => id === orgId)!;
  const { names } = school.institutions.find(({ id }) => id === tenantId)!;
  return names[userId] ?? school.people.find((person) => person.userId === userId)!.name;
}

function receiversOf(call: Call, { share, orgId }: DiskEntry): ShareReceiver[] {
  const { organisations } = call.world.school;
  const people = share?.people.map((id) => ({ id, name: nameOf(call, id, orgId), type: 1 })) ?? [];
  const departments = organisations.filter(({ id }) => share?.departments.includes(id));
  return [...people, ...departments.map(({ id, name }) => ({ id, name, type: DEPARTMENT_RECEIVER }))];
}

/** An entry as the caller's own space shows it, or the shared space. */
export function toItem(call: Call, entry: DiskEntry, inShared = !isOwn(call, entry)): CloudDiskItem {
  const { id, name, file, parentId = '0', owner, orgId, updatedAt, removedAt, share } = entry;
  const { userId } = call.user;
  const chain = inShared ? sharedChain(call, entry) : withFolders(call, entry);
  const path = [...(inShared ? [SHARED_TOP] : []), ...chain.map(toCrumb).reverse()];
  return {
    id,
    name,
    type: file ? CloudDiskItemType.file : CloudDiskItemType.folder,
    ...(file && { suffix: file.suffix, category: file.category, size: file.content.length, url: [addressOf(call, file.key)] }),
    status: entry.favouriteOf.has(userId) ? FavouriteStatus.favourite : FavouriteStatus.plain,
    parentFolderId: parentId,
    rootId: withFolders(call, entry).at(-1)!.id,
    path,
    pathStr: path.map((crumb) => crumb.name).join('/'),
    spaceType: inShared ? CloudDiskSpaceType.Share : CloudDiskSpaceType.MySpace,
    createdBy: owner,
    owner: nameOf(call, owner, orgId),
    lateOpen: entry.openedBy.get(userId) ?? updatedAt,
    updatedAt,
    shareTime: inShared ? chain.at(-1)?.share?.at : share?.at,
    ...(removedAt && { remain: DAYS_IN_BIN - daysInBin(entry) }),
    ...(owner === userId && { sharePeopleNames: receiversOf(call, entry) }),
  };
}
