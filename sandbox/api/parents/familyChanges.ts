import type { Family } from '../../school/parents/families';
import { tellOfParents } from '../../workNotices/parents';
import type { Call } from '../endpoint';
import { requireStaff } from '../visibility';

/** Enters into the library's log what somebody did with so many parents. */
export function recordChange({ world, user, orgId }: Pick<Call, 'world' | 'user' | 'orgId'>, action: string, count: number) {
  world.school.familyChanges.unshift({ orgId, action, count, name: user.name, createdAt: new Date().toISOString() });
}

/** Makes `owner`, a user id, responsible for these parents, and sends them a work notice. */
export function giveFamilies(call: Call, families: Family[], owner: string, action: '分配' | '转让') {
  requireStaff(call, [owner]);
  for (const family of families) {
    family.sharers = family.sharers.filter((sharer) => sharer !== owner);
    Object.assign(family, { owner, allocationTime: new Date().toISOString() });
  }
  if (families.length) recordChange(call, action, families.length);
  tellOfParents(call.world, action, owner, call.user.name, families);
}
