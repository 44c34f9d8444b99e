import type { Family } from '../../school/parents/families';
import { tellOfParents } from '../../workNotices/parents';
import type { Call } from '../endpoint';
import { nameOf } from '../names';
import { requireStaff } from '../visibility';

/** Enters into the library's log what somebody did with so many parents. */
export function recordChange(call: Pick<Call, 'world' | 'user' | 'tenantId' | 'orgId'>, action: string, count: number) {
  const { world, user, orgId } = call;
  world.school.familyChanges.unshift({ orgId, action, count, name: nameOf(call, user.userId), createdAt: new Date().toISOString() });
}

/** Makes `owner`, a user id, responsible for these parents, and sends them a work notice. */
export function giveFamilies(call: Call, families: Family[], owner: string, action: '分配' | '转让') {
  requireStaff(call, [owner]);
  for (const family of families) {
    family.sharers = family.sharers.filter((sharer) => sharer !== owner);
    Object.assign(family, { owner, allocationTime: new Date().toISOString() });
  }
  if (families.length) recordChange(call, action, families.length);
  tellOfParents(call.world, action, owner, nameOf(call, call.user.userId), families);
}
