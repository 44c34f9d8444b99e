import { ResponseErrorCode } from '../../app/services/http/refusal';
import { postOf } from '../school/functions';
import { type Member, membersOf, organisationsOf, withChildren, withParents } from '../school/membership';
import { rootOf } from '../school/organisations';
import type { Family } from '../school/parents/families';
import { type Call, Refused } from './endpoint';

const refuse = () => new Refused('没有权限', ResponseErrorCode.SUB_ADMIN_AUTH);

/** The organisations of an institution that the caller works for. Everything below them is the caller's to see. */
export function ownOrganisations({ world, user }: Call, tenantId: string) {
  const own = organisationsOf(world.school, user.userId).filter((org) => org.tenantId === tenantId);
  if (!own.length) throw refuse();
  return own;
}

/** An organisation of the institution, the root where none is named; refused unless the caller may see it. */
export function visibleOrganisation(call: Call, tenantId: string, orgId = rootOf(tenantId)) {
  const own = ownOrganisations(call, tenantId);
  const chain = call.world.school.organisations.some(({ id }) => id === orgId) ? withParents(call.world.school, orgId) : [];
  if (!chain.some((org) => own.includes(org))) throw refuse();
  return chain[0];
}

/** Ids of an organisation and everything below it; without one, of all that the caller may see in the institution. */
function visibleIds(call: Call, tenantId: string, orgId?: string) {
  const tops = orgId ? [visibleOrganisation(call, tenantId, orgId)] : ownOrganisations(call, tenantId);
  return new Set(tops.flatMap(({ id }) => [...withChildren(call.world.school, id)]));
}

/** What the caller is in the current organisation. */
export function ownPost({ world: { school }, user, orgId }: Call) {
  const org = organisationsOf(school, user.userId).find(({ id }) => id === orgId);
  if (!org) throw new Refused('没有权限');
  return postOf(school, user.userId, org);
}

export const visibleMembers = (call: Call, tenantId: string, orgId?: string): Member[] =>
  membersOf(call.world.school, tenantId, visibleIds(call, tenantId, orgId));

/** Refuses people who do not work in the current organisation: they cannot look after its parents or students. */
export function requireStaff(call: Call, userIds: string[]) {
  const staff = new Set(visibleMembers(call, call.tenantId, call.orgId).map(({ person }) => person.userId));
  if (!userIds.every((userId) => staff.has(userId))) throw new Refused('该成员不在当前机构');
}

/** Refuses callers who do not manage the institution's people and settings. */
export function requireAdmin({ world: { school }, user }: Call, tenantId: string) {
  const manages = school.positions.some(
    ({ userId, isAdmin, orgId }) => userId === user.userId && isAdmin && withParents(school, orgId)[0].tenantId === tenantId,
  );
  if (!manages) throw refuse();
}

/**
 * The parents of the current organisation and of the campuses below it. Somebody can look after a parent or a student of a campus that they
 * don't work for: then they find them in each of their own campuses.
 */
export function familiesOf(call: Call) {
  const { world, user, tenantId, orgId } = call;
  const { families, students } = world.school;
  const current = visibleIds(call, tenantId, orgId);
  const own = visibleIds(call, tenantId);
  const institution = withChildren(world.school, rootOf(tenantId));
  const withOwnStudent = new Set(students.filter(({ owner }) => owner === user.userId).map(({ familyId }) => familyId));
  const isGiven = (family: Family) =>
    institution.has(family.orgId) && !own.has(family.orgId) && (looksAfter(family, user.userId) || withOwnStudent.has(family.id));
  return families.filter((family) => current.has(family.orgId) || isGiven(family));
}

/** One of these parents, no matter who looks after them. */
export function familyOf(call: Call, id: string) {
  const family = familiesOf(call).find((one) => one.id === id);
  if (!family) throw new Refused('该家长不在当前机构');
  return family;
}

export const looksAfter = ({ owner, sharers }: Family, userId: string) => owner === userId || sharers.includes(userId);
