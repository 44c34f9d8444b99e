import type { Named, OrgMembership, StaffDetail } from '../api';

/** What somebody is in one organisation, as the fields show it. */
export interface ShownMembership {
  org: Named;
  depIds: string[];
  depNames: string;
  roleIds: string[];
  roleNames: string;
  orders: number;
}

const idsOf = (entries: Named[] = []) => entries.map(({ id }) => id);
export const namesOf = (entries: Named[] = []) => entries.map(({ name }) => name).join(',');

export const formatOrg = ({ org, deps, roles, orders = 0 }: OrgMembership): ShownMembership => ({
  org,
  depIds: idsOf(deps),
  depNames: namesOf(deps),
  roleIds: idsOf(roles),
  roleNames: namesOf(roles),
  orders,
});

export const membershipOf = ({ baseInfo }: StaffDetail, orgId: string) => baseInfo.orgs?.map(formatOrg).find(({ org }) => org.id === orgId);

/** A colleague may have changed the list since it was shown: what they have added stays, and what they have taken out stays out. */
const merge = (shown: string[], chosen: string[], current: string[]) => [
  ...current.filter((id) => chosen.includes(id) || !shown.includes(id)),
  ...chosen.filter((id) => !shown.includes(id) && !current.includes(id)),
];

type Lists = Pick<ShownMembership, 'depIds' | 'roleIds'>;

/** The departments and roles to be saved: those of now, with what was changed in the form. */
export const withChoice = (shown: Partial<Lists> = {}, chosen: Partial<Lists>, current?: Lists): Lists => ({
  depIds: merge(shown.depIds ?? [], chosen.depIds ?? [], current?.depIds ?? []),
  roleIds: merge(shown.roleIds ?? [], chosen.roleIds ?? [], current?.roleIds ?? []),
});
