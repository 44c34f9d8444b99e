import { randomUUID } from 'node:crypto';
import type {
  FoundStaff,
  PhoneCheckResult,
  StaffChange,
  StaffDetail,
  StaffMember,
  StaffSaveBody,
} from '../../../app/screens/personnel/api';
import { PhoneStatus, StaffMemberStatus } from '../../../app/screens/personnel/staffKinds';
import { RoleKind, TenantUserType } from '../../../app/services/contacts/tenantUser';
import { PersonnelStatus } from '../../../app/services/personnel/PersonnelStatus';
import { RegExp } from '../../../app/services/utils/RegExp';
import type { Candidate } from '../../school';
import { type Member, membersOf, titlesOf, withChildren } from '../../school/membership';
import { rootOf } from '../../school/organisations';
import { callIn, fileOf } from '../../school/personnel';
import { backlogOf } from '../../school/personnel/backlog';
import { membershipsOf, moveWithin } from '../../school/personnel/memberships';
import { adminRole, mainAdminRole, titlesFrom } from '../../school/personnel/roles';
import { roleIdOf } from '../../school/tasks/roles';
import { toTemporary } from '../contacts/tenants';
import { type Call, type Endpoints, Refused } from '../endpoint';
import { visibleMembers } from '../visibility';
import { checkDepartments, managedCampus, managedOrganisation } from './access';

const rolesFrom = (tenantId: string, titles: string[]) =>
  titles.map((name) => ({ id: roleIdOf(tenantId, name), name, type: RoleKind.custom }));

/** Those who could still join, also when they have said no. */
const waiting = ({ world, tenantId }: Call) =>
  world.school.candidates.filter((one) => one.tenantId === tenantId && one.state !== 'agreed' && !one.withdrawn);

function candidateOf(call: Call, id?: string) {
  const candidate = waiting(call).find((one) => one.id === id);
  if (!candidate) throw new Refused('该成员已不在待激活成员中');
  managedOrganisation(call, candidate.orgId);
  return candidate;
}

/** The record that an institution keeps of a colleague has an id of its own. */
const RECORD = 'record-';

/** Somebody on the staff of the institution. */
function colleagueOf({ world: { school }, tenantId }: Call, id: string) {
  const member = membersOf(school, tenantId, withChildren(school, rootOf(tenantId))).find(({ person }) => person.userId === id);
  if (!member) throw new Refused('该成员已离开企业');
  return member;
}

function toOfficial({ world: { school }, tenantId }: Call, leaving: Set<string>, { person, name, positions }: Member): StaffMember {
  const { mainAdmin } = school.institutions.find(({ id }) => id === tenantId)!;
  const isAtWork = positions.some(({ onJob }) => onJob);
  const rights = positions.some(({ isAdmin }) => isAdmin) ? [adminRole(tenantId)] : [];
  return {
    id: person.userId,
    name,
    uri: person.avatar,
    status: leaving.has(person.userId) ? StaffMemberStatus.dimission : isAtWork ? StaffMemberStatus.onJob : StaffMemberStatus.member,
    roles: [...(person.userId === mainAdmin ? [mainAdminRole(tenantId)] : rights), ...rolesFrom(tenantId, titlesOf(positions))],
  };
}

const detailOfCandidate = (call: Call, candidate: Candidate): StaffDetail => {
  const { id, tenantId, orgId, depIds, titles, name, phone, sn, email, fileId } = candidate;
  const { organisations } = call.world.school;
  const named = (ids: string[]) => organisations.filter((org) => ids.includes(org.id)).map((org) => ({ id: org.id, name: org.name }));
  const roles = rolesFrom(tenantId, titles).map((role) => ({ id: role.id, name: role.name }));
  return {
    id,
    employeeFileId: fileId,
    baseInfo: { name, phone, sn, email, orgs: [{ org: named([orgId])[0], deps: named(depIds), roles, orders: 0 }] },
  };
};

/** Whether a number can be added to the staff, and whose it was in earlier years. */
function checkPhone(call: Call, phone: string, inviteId?: string): PhoneCheckResult {
  const { world, tenantId } = call;
  const { school } = world;
  const refuse = (msg: string) => ({ status: PhoneStatus.refused, msg });
  if (!RegExp.mobilePhone.test(phone)) return refuse('请输入正确的手机号');
  const staff = membersOf(school, tenantId, withChildren(school, rootOf(tenantId)));
  if (staff.some(({ person }) => person.phone === phone)) return refuse('该手机号已是企业成员');
  if (waiting(call).some((one) => one.phone === phone && one.id !== inviteId)) return refuse('该手机号已在待激活成员中');
  const file = school.personnel.former.find((one) => one.tenantId === tenantId && one.phone === phone && !one.isBack);
  if (!file) return { status: PhoneStatus.free };
  return { status: PhoneStatus.former, employeeFile: { id: file.id, name: file.name, phone, orgName: file.orgNames } };
}

/** What an entry says of a person to be activated. Whatever it does not name is empty afterwards. */
function toCandidate(call: Call<StaffSaveBody>, inviteId?: string) {
  const { name, phone, sn, email, org, employeeFileId } = call.body;
  const { campus } = managedOrganisation(call, org.orgId);
  checkDepartments(call, campus.id, org.depIds);
  if (!RegExp.username.test(name)) throw new Refused('请输入正确的姓名');
  const { status, msg, employeeFile } = checkPhone(call, phone, inviteId);
  if (status === PhoneStatus.refused) throw new Refused(msg!);
  if (employeeFileId && employeeFileId !== employeeFile?.id) throw new Refused('人事档案与手机号不符');
  const titles = titlesFrom(call.world.school, call.tenantId, org.roleIds);
  return { name, phone, sn, email, orgId: campus.id, depIds: org.depIds, titles, fileId: employeeFileId };
}

function changeColleague(call: Call<StaffChange>) {
  const { world, tenantId, body } = call;
  const { school } = world;
  const { person, name } = colleagueOf(call, body.id.split(RECORD)[1]);
  const { userId } = person;
  const { campus } = managedOrganisation(call, body.org.orgId);
  checkDepartments(call, campus.id, body.org.depIds);
  if (body.name !== name && !RegExp.username.test(body.name)) throw new Refused('请输入正确的姓名');
  const { mainAdmin } = school.institutions.find(({ id }) => id === tenantId)!;
  if (!membershipsOf(school, tenantId, userId).some(({ org }) => org.id === campus.id)) throw new Refused('该成员不属于当前机构');
  const { depIds, roleIds, orders } = body.org;
  const keepsRights = userId === mainAdmin || roleIds.includes(adminRole(tenantId).id);
  moveWithin(school, campus, userId, { depIds, titles: titlesFrom(school, tenantId, roleIds), keepsRights, orders });
  callIn(school, tenantId, userId, body.name);
  const file = fileOf(school, tenantId, userId);
  Object.assign(file, { email: body.email ?? '', sn: file.sn || body.sn || '' });
}

export const staff: Endpoints = {
  'GET api/user/tenant'(call: Call<unknown, { type: TenantUserType; orgId: string }>): StaffMember[] {
    const { org, campus } = managedOrganisation(call, call.query.orgId);
    if (call.query.type === TenantUserType.temp)
      return waiting(call)
        .filter(({ orgId, depIds }) => (depIds.length ? depIds.includes(org.id) : orgId === org.id))
        .map((one) => ({ ...toTemporary(call, one), uri: toTemporary(call, one).avatar, roles: rolesFrom(call.tenantId, one.titles) }));
    const { school } = call.world;
    const leaving = backlogOf(school, campus.tenantId).filter(({ type }) => type === PersonnelStatus.departure);
    const ids = new Set(leaving.map(({ userId }) => userId));
    return membersOf(school, call.tenantId, new Set([org.id])).map((member) => toOfficial(call, ids, member));
  },

  'GET api/user/tenant/search-name'(call: Call<unknown, { name?: string }>): FoundStaff[] {
    managedCampus(call);
    return visibleMembers(call, call.tenantId, call.orgId)
      .filter(({ name }) => name.includes(call.query.name ?? ''))
      .map(({ person, name }) => ({ id: person.userId, name, uri: person.avatar, phone: person.phone }));
  },

  'GET api/user/tenant/userinfo'(call: Call<unknown, { type: TenantUserType; id: string }>): StaffDetail {
    if (call.query.type === TenantUserType.temp) return detailOfCandidate(call, candidateOf(call, call.query.id));
    managedCampus(call);
    const { person, name } = colleagueOf(call, call.query.id);
    const { sn, email, entryDate } = fileOf(call.world.school, call.tenantId, person.userId);
    const orgs = membershipsOf(call.world.school, call.tenantId, person.userId);
    return {
      id: RECORD + person.userId,
      userId: person.userId,
      baseInfo: { name, phone: person.phone, sn, email, entryTime: entryDate, orgs },
    };
  },

  'GET api/user/org/valid-phone'(call: Call<unknown, { phone: string; inviteId?: string }>) {
    managedCampus(call);
    return checkPhone(call, call.query.phone, call.query.inviteId);
  },

  'POST api/user/org'(call: Call<StaffSaveBody>) {
    const { candidates } = call.world.school;
    const entry = toCandidate(call);
    candidates.push({ id: randomUUID(), tenantId: call.tenantId, ...entry, inviter: call.user.userId, state: 'listed' });
  },

  'PUT api/user/org'(call: Call<StaffChange>) {
    if (call.body.type === TenantUserType.official) return changeColleague(call);
    const candidate = candidateOf(call, call.body.id);
    if (candidate.state === 'invited') throw new Refused('该成员正在邀请中，不能修改');
    Object.assign(candidate, toCandidate(call, candidate.id));
  },

  /** The person invited learns that the invitation was taken back when they answer it. */
  'DELETE api/user/org'(call: Call<unknown, { ids: string }>) {
    const { school } = call.world;
    const candidate = candidateOf(call, call.query.ids);
    if (candidate.state === 'invited') candidate.withdrawn = true;
    else school.candidates = school.candidates.filter((one) => one !== candidate);
  },
};
