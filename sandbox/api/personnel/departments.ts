import type { DepartmentNode, SubDepartment } from '../../../app/screens/personnel/api';
import { withChildren } from '../../school/membership';
import { roleGroupsOf } from '../../school/personnel/roles';
import type { Call, Endpoints } from '../endpoint';
import { managedOrganisation } from './access';

type Place = Call<unknown, { orgId: string }>;

const DEPARTMENT = 2;

/** The departments of an organisation. Its campuses have staff of their own, and are managed by themselves. */
export const departments: Endpoints = {
  'GET api/role/all': (call) => roleGroupsOf(call.world.school, call.tenantId),

  'GET api/org/current/tree'(call: Place): DepartmentNode {
    const { organisations } = call.world.school;
    const nodeOf = ({ id, name }: { id: string; name: string }): DepartmentNode => ({
      id,
      name,
      children: organisations.filter((org) => org.parentId === id && !org.isCampus).map(nodeOf),
    });
    return nodeOf(managedOrganisation(call, call.query.orgId).org);
  },

  'GET api/org/subdep'(call: Place): SubDepartment[] {
    const { school } = call.world;
    const { org } = managedOrganisation(call, call.query.orgId);
    return school.organisations
      .filter(({ parentId, isCampus }) => parentId === org.id && !isCampus)
      .map(({ id, name }) => {
        const ids = withChildren(school, id);
        const staff = new Set(school.positions.filter(({ orgId }) => ids.has(orgId)).map(({ userId }) => userId));
        return { id, name, count: staff.size, type: DEPARTMENT };
      });
  },
};
