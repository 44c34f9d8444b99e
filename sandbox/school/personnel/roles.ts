import type { RoleGroup } from '../../../app/screens/personnel/api';
import { RoleKind } from '../../../app/services/contacts/tenantUser';
import type { School } from '..';
import { roleIdOf } from '../tasks/roles';

const [MAIN_ADMIN, ADMIN] = ['主管理员', '子管理员'];

const groups: Record<string, string[]> = {
  教学: ['教学主管', '班主任', '语文老师', '数学老师', '英语老师', '物理老师', '化学老师', '日语老师', '教务'],
  艺术: ['钢琴老师', '声乐老师', '美术老师'],
  市场: ['咨询主管', '课程顾问'],
  行政: ['校长', '总经理', '主任', '行政主管', '秘书', '前台', '财务', '后勤'],
};

const known = new Set(Object.values(groups).flat());

export const mainAdminRole = (tenantId: string) => ({
  id: roleIdOf(tenantId, MAIN_ADMIN),
  name: MAIN_ADMIN,
  type: RoleKind.default,
  orders: 5,
});
export const adminRole = (tenantId: string) => ({ id: roleIdOf(tenantId, ADMIN), name: ADMIN, type: RoleKind.default, orders: 1 });

/** All roles of an institution: what its staff work as, and the rights of its administrators. */
export function roleGroupsOf({ positions, organisations, candidates }: School, tenantId: string): RoleGroup[] {
  const own = new Set(organisations.filter((org) => org.tenantId === tenantId).map(({ id }) => id));
  const held = [
    ...positions.filter(({ orgId }) => own.has(orgId)).map(({ title }) => title),
    ...candidates.filter((candidate) => candidate.tenantId === tenantId).flatMap(({ titles }) => titles),
  ];
  const others = held.filter((title) => title && !known.has(title));
  const named = Object.entries({ ...groups, 其他: [...new Set(others)] }).filter(([, titles]) => titles.length);
  const toRole = (name: string) => ({ id: roleIdOf(tenantId, name), name });
  return [
    {
      name: '默认角色',
      type: RoleKind.default,
      roles: [mainAdminRole(tenantId), adminRole(tenantId)].map(({ id, name }) => ({ id, name })),
    },
    ...named.map(([name, titles]) => ({ name, type: RoleKind.custom, roles: titles.map(toRole) })),
  ];
}

/** The titles that ids of roles stand for; what gives an administrator's rights is no title. */
export function titlesFrom(school: School, tenantId: string, roleIds: string[]) {
  const roles = roleGroupsOf(school, tenantId).flatMap(({ type, roles: own = [] }) => (type === RoleKind.default ? [] : own));
  return roles.filter(({ id }) => roleIds.includes(id)).map(({ name }) => name);
}
