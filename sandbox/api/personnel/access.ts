import { ResponseErrorCode } from '../../../app/services/http/refusal';
import { postOf } from '../../school/functions';
import { campusOf } from '../../school/membership';
import { managesStaff } from '../../school/personnel/functions';
import { departmentsOf } from '../../school/personnel/memberships';
import { type Call, Refused } from '../endpoint';
import { visibleOrganisation } from '../visibility';

const refuse = () => new Refused('没有权限', ResponseErrorCode.SUB_ADMIN_AUTH);

/** A campus or one of its departments. Refused unless the caller manages its staff. */
export function managedOrganisation(call: Call, orgId: string) {
  const { school } = call.world;
  const org = visibleOrganisation(call, call.tenantId, orgId);
  const campus = campusOf(school, org.id);
  if (!managesStaff(postOf(school, call.user.userId, campus))) throw refuse();
  return { org, campus };
}

/** The current organisation, where the caller manages the staff. */
export const managedCampus = (call: Call) => managedOrganisation(call, call.orgId).campus;

/** Departments that somebody is put into belong to the campus itself. */
export function checkDepartments({ world: { school } }: Call, orgId: string, depIds: string[]) {
  const campus = school.organisations.find(({ id }) => id === orgId)!;
  const own = new Set(departmentsOf(school, campus).map(({ id }) => id));
  if (!depIds.every((id) => own.has(id))) throw new Refused('所选部门不属于当前机构');
}
