import type { OrgMembership } from '../../../app/screens/personnel/api';
import type { Organisation, Position, School } from '..';
import { campusOf, titlesOf } from '../membership';
import { roleIdOf } from '../tasks/roles';
import { adminRole, mainAdminRole } from './roles';

/** An organisation and its departments; the campuses below it have staff of their own. */
export function departmentsOf({ organisations }: School, org: Organisation) {
  const departments = [org];
  // Organisations stand after their parents.
  for (const one of organisations) if (!one.isCampus && departments.some(({ id }) => id === one.parentId)) departments.push(one);
  return departments;
}

/** What a member of the staff is in each campus that they work for. */
export function membershipsOf(school: School, tenantId: string, userId: string): OrgMembership[] {
  const { mainAdmin } = school.institutions.find(({ id }) => id === tenantId)!;
  const byCampus = new Map<Organisation, Position[]>();
  for (const position of school.positions) {
    if (position.userId !== userId) continue;
    const campus = campusOf(school, position.orgId);
    if (campus.tenantId === tenantId) byCampus.set(campus, [...(byCampus.get(campus) ?? []), position]);
  }
  return [...byCampus].map(([{ id, name }, positions]) => {
    const places = new Set(positions.map(({ orgId }) => orgId));
    const isAdmin = positions.some((position) => position.isAdmin);
    const rights = [...(userId === mainAdmin ? [mainAdminRole(tenantId)] : []), ...(isAdmin ? [adminRole(tenantId)] : [])];
    return {
      org: { id, name },
      deps: school.organisations.filter((org) => places.has(org.id)).map((org) => ({ id: org.id, name: org.name })),
      roles: [
        ...rights.map((role) => ({ id: role.id, name: role.name })),
        ...titlesOf(positions).map((title) => ({ id: roleIdOf(tenantId, title), name: title })),
      ],
      orders: positions[0].orders ?? 0,
    };
  });
}

interface Wish {
  depIds: string[];
  titles: string[];
  /** Only what somebody has can be kept: nobody becomes an administrator here. */
  keepsRights: boolean;
  orders: number;
}

/** Moves somebody within a campus. The positions that they keep stay as they were. */
export function moveWithin(school: School, campus: Organisation, userId: string, { depIds, titles, keepsRights, orders }: Wish) {
  const isOwn = (position: Position) => position.userId === userId && campusOf(school, position.orgId) === campus;
  const before = school.positions.filter(isOwn);
  const places = depIds.length ? depIds : [campus.id];
  const works = titles.length ? titles : [''];
  const after = before.filter(({ orgId, title }) => places.includes(orgId) && works.includes(title));
  const [first] = before;
  const add = (orgId: string, title: string) => after.push({ userId, orgId, title, isAdmin: false, onJob: first.onJob });
  const free = () => places.find((orgId) => !after.some((position) => position.orgId === orgId));
  for (const title of works) if (!after.some((position) => position.title === title)) add(free() ?? places[0], title);
  for (let orgId = free(); orgId; orgId = free()) add(orgId, works[0]);
  // Somebody who leaves the place that they administer takes these rights to another one. Nobody gets more rights here.
  const administered = new Set(before.filter(({ isAdmin }) => isAdmin).map(({ orgId }) => orgId));
  const staysThere = after.some(({ orgId }) => administered.has(orgId));
  after.forEach((position, index) => {
    const isAdmin = keepsRights && (staysThere ? administered.has(position.orgId) : administered.size > 0 && !index);
    Object.assign(position, { orders, isAdmin });
  });
  school.positions = school.positions.flatMap((position) => (position === first ? after : isOwn(position) ? [] : position));
}
