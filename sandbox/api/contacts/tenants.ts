import type { TenantSetting, TenantUser } from '../../../app/services/contacts/AddressBookApi';
import { RoleKind, TenantInviteState, TenantUserType } from '../../../app/services/contacts/tenantUser';
import type { Candidate, Organisation } from '../../school';
import { type Member, organisationsOf, titlesOf } from '../../school/membership';
import { rootOf } from '../../school/organisations';
import { smsCodes } from '../../smsCodes';
import { type Call, type Endpoints, Refused } from '../endpoint';
import { ownOrganisations, requireAdmin, visibleMembers, visibleOrganisation } from '../visibility';

const institutionOf = ({ world, tenantId }: Call) => world.school.institutions.find(({ id }) => id === tenantId)!;

const toOfficial = ({ person, name, positions }: Member): TenantUser => ({
  id: person.userId,
  name,
  avatar: person.avatar,
  type: TenantUserType.official,
  status: TenantInviteState.invite,
  roles: [
    ...(positions.some(({ isAdmin }) => isAdmin) ? [{ type: RoleKind.default, name: '子管理员' }] : []),
    ...titlesOf(positions).map((title) => ({ type: RoleKind.custom, name: title })),
  ],
});

const candidateStatus: Partial<Record<Candidate['state'], TenantInviteState>> = {
  listed: TenantInviteState.invite,
  invited: TenantInviteState.inviting,
  refused: TenantInviteState.waitInvite,
};

/** Somebody may be on the list who has not registered yet. */
export const toTemporary = ({ world }: Call, { id, name, phone, state }: Candidate): TenantUser => ({
  id,
  name,
  avatar: world.school.people.find((person) => person.phone === phone)?.avatar ?? '',
  type: TenantUserType.temp,
  status: candidateStatus[state]!,
  roles: [],
});

/** Staff of the institution whom the caller may see, followed by those who could still join. */
function tenantUsers(call: Call) {
  const official = visibleMembers(call, call.tenantId).map(toOfficial);
  const waiting = call.world.school.candidates.filter(
    ({ tenantId, state, withdrawn }) => tenantId === call.tenantId && state !== 'agreed' && !withdrawn,
  );
  return [...official, ...waiting.map((candidate) => toTemporary(call, candidate))];
}

function checkPassword({ user }: Call, code: string) {
  if (user.password !== code) throw new Refused('密码错误');
}

export const tenants: Endpoints = {
  'GET api/user/tenant/byname-list': (call: Call<unknown, { name?: string }>) =>
    tenantUsers(call).filter(({ name }) => name.includes(call.query.name ?? '')),

  'POST api/user/tenant/invite'(call: Call<{ id: string }>) {
    requireAdmin(call, call.tenantId);
    const candidate = call.world.school.candidates.find(({ id, tenantId }) => id === call.body.id && tenantId === call.tenantId);
    if (!candidate || candidate.state === 'agreed') throw new Refused('该用户无法邀请');
    Object.assign(candidate, { state: 'invited', inviter: call.user.userId, withdrawn: false });
  },

  'GET api/user/tenant/all-type'({ world: { school }, user }) {
    const own = new Set(organisationsOf(school, user.userId).map(({ tenantId }) => tenantId));
    return school.institutions.filter(({ id }) => own.has(id)).map(({ id, name, img }) => ({ id, name, img }));
  },

  'GET api/user/tenant/search-list': ({ world, query }: Call<unknown, { name?: string }>) =>
    world.school.institutions.filter(({ name }) => name.includes(query.name ?? '')).map(({ id, name, img }) => ({ id, name, img })),

  'GET api/org/children'(call: Call<unknown, { orgId?: string }>) {
    const { tenantId, query, world } = call;
    const parents = query.orgId ? [visibleOrganisation(call, tenantId, query.orgId)] : ownOrganisations(call, tenantId);
    return world.school.organisations.filter((org) => parents.some(({ id }) => org.parentId === id)).map(({ id, name }) => ({ id, name }));
  },

  'POST api/tenant'({ world: { school }, user, body }: Call<Partial<TenantSetting>>) {
    const name = body.name?.trim();
    if (!name) throw new Refused('请填写企业名称');
    if (school.institutions.some((institution) => institution.name === name)) throw new Refused('该企业名称已存在');
    const id = `t${school.institutions.length + 10}`;
    const root: Organisation = { id: rootOf(id), tenantId: id, name, isCampus: true };
    const office: Organisation = { id: `${root.id}-1`, tenantId: id, parentId: root.id, name: '管理部', isCampus: false };
    const { size = '', province = '', city = '', prefecture = '' } = body;
    school.institutions.push({ id, name, img: '', size, province, city, prefecture, mainAdmin: user.userId, names: {} });
    school.organisations.push(root, office);
    school.positions.push({ userId: user.userId, orgId: office.id, title: '负责人', isAdmin: true, onJob: true });
  },

  'GET api/tenant/setting'(call): TenantSetting {
    requireAdmin(call, call.tenantId);
    const { name, img, province, city, prefecture, size } = institutionOf(call);
    return { name, img, province, city, prefecture, size };
  },

  'PUT api/tenant/setting'(call: Call<Partial<TenantSetting>>) {
    requireAdmin(call, call.tenantId);
    const { name, img, province, city, prefecture, size } = call.body;
    const changes = Object.entries({ name, img, province, city, prefecture, size }).filter(([, value]) => value !== undefined);
    Object.assign(institutionOf(call), Object.fromEntries(changes));
  },

  'POST api/tenant/setting/admin'(call: Call<{ userId: string; validCode: string; code: string }>) {
    const institution = institutionOf(call);
    if (institution.mainAdmin !== call.user.userId) throw new Refused('只有主管理员可以操作');
    checkPassword(call, call.body.code);
    const successor = visibleMembers(call, call.tenantId).find(({ person }) => person.userId === call.body.userId);
    if (!successor) throw new Refused('该成员不在企业中');
    smsCodes(call.world).use(call.user.phone, 'resetAdmin', call.body.validCode);
    institution.mainAdmin = successor.person.userId;
    successor.positions[0].isAdmin = true;
  },

  'POST api/tenant/setting/logout'(call: Call<{ reason: string; remark: string; code: string }>) {
    const { school } = call.world;
    const institution = institutionOf(call);
    if (institution.mainAdmin !== call.user.userId) throw new Refused('只有主管理员可以操作');
    checkPassword(call, call.body.code);
    const gone = new Set(school.organisations.filter(({ tenantId }) => tenantId === call.tenantId).map(({ id }) => id));
    school.institutions = school.institutions.filter((other) => other !== institution);
    school.organisations = school.organisations.filter(({ id }) => !gone.has(id));
    school.positions = school.positions.filter(({ orgId }) => !gone.has(orgId));
    school.candidates = school.candidates.filter(({ tenantId }) => tenantId !== call.tenantId);
  },
};
