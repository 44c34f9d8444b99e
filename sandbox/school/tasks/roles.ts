import type { School } from '..';
import { postOf } from '../functions';
import type { Organisation } from '../organisations';
import { userIdOf } from '../people';

/** What somebody is for the platform, beside or in place of their position, with a way to grow in it. */
export interface GrowthRole {
  id: string;
  name: string;
  level?: number;
}

/** By user id. */
const furtherRoles: Record<string, [name: string, level: number][]> = {
  [userIdOf(1)]: [
    ['培训讲师', 3],
    ['教研组长', 2],
  ],
};

const withoutRole = [userIdOf(24)];

/** Teachers and advisers rise with the years. */
export const levelOf = (title: string, userId: string) => (/老师|顾问/.test(title) ? 1 + (Number(userId.slice(1)) % 5) : undefined);

/** The same in all organisations of an institution. */
export const roleIdOf = (tenantId: string, name: string) => `${tenantId}-${name}`;

export function rolesOf(school: Pick<School, 'positions' | 'organisations'>, userId: string, org: Organisation): GrowthRole[] {
  if (withoutRole.includes(userId)) return [];
  const { titles } = postOf(school as School, userId, org);
  const own = titles.map((title) => ({ name: title, level: levelOf(title, userId) }));
  const further = titles.length && org.tenantId === 't1' ? (furtherRoles[userId] ?? []) : [];
  return [...own, ...further.map(([name, level]) => ({ name, level }))].map((role) => ({ id: roleIdOf(org.tenantId, role.name), ...role }));
}
