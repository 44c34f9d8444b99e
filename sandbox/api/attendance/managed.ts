import { ResponseErrorCode } from '../../../app/services/http/refusal';
import type { Day } from '../../school/attendance/days';
import { leadsStaff } from '../../school/attendance/functions';
import { shiftOf } from '../../school/attendance/shifts';
import { staffSince } from '../../school/attendance/staff';
import { campusOf, type Member, membersOf, withChildren, withParents } from '../../school/membership';
import { rootOf } from '../../school/organisations';
import { type Call, Refused } from '../endpoint';

const refuse = () => new Refused('没有权限', ResponseErrorCode.SUB_ADMIN_AUTH);

/** Ids of all that somebody manages in an institution. A leader who belongs to no campus leads the whole institution. */
function managedBy({ world: { school }, user, tenantId }: Call) {
  const own = school.positions.filter(
    ({ userId, onJob, orgId, ...post }) =>
      userId === user.userId && onJob && leadsStaff(post) && withParents(school, orgId)[0].tenantId === tenantId,
  );
  const tops = own.map(({ orgId }) => (campusOf(school, orgId).parentId ? orgId : rootOf(tenantId)));
  return new Set(tops.flatMap((top) => [...withChildren(school, top)]));
}

/** What the caller manages in the current organisation, which is one of the campuses or the institution. */
export function managedOrganisations(call: Call) {
  const [managed, current] = [managedBy(call), withChildren(call.world.school, call.orgId)];
  return call.world.school.organisations.filter(({ id }) => managed.has(id) && current.has(id));
}

const atWork = (members: Member[]) => members.filter(({ positions }) => positions.some(({ onJob }) => onJob));

/** Those who have worked since a day in a department, or in all that the caller manages in the current organisation. */
export function managedMembers(call: Call, orgId: string | undefined, since: Day) {
  const managed = new Set(managedOrganisations(call).map(({ id }) => id));
  if (!managed.size || (orgId && !managed.has(orgId))) throw refuse();
  const { school } = call.world;
  return atWork(staffSince(school, call.tenantId, orgId ? withChildren(school, orgId) : managed, since));
}

/** The caller, or somebody whom they manage or have managed. */
export function memberOf(call: Call, userId = call.user.userId) {
  const { school } = call.world;
  const isOwn = userId === call.user.userId;
  const members = isOwn
    ? membersOf(school, call.tenantId, withChildren(school, rootOf(call.tenantId)))
    : staffSince(school, call.tenantId, managedBy(call), { start: 0 });
  const member = members.find(({ person }) => person.userId === userId);
  if (!member) throw refuse();
  return member;
}

/** The caller's own shifts. */
export function shiftsOf(call: Call) {
  const { person, positions } = memberOf(call);
  return (weekday: number) => shiftOf(call.tenantId, person.userId, positions[0].title, weekday);
}
