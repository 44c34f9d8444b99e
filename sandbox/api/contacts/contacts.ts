import type { Invitation } from '../../../app/screens/contacts/api';
import { CompanyInviteStatus } from '../../../app/screens/contacts/organisations/CompanyInviteStatus';
import type { AddressBookTenant, OrgEntry, OrgMember } from '../../../app/services/contacts/AddressBookApi';
import { ResponseErrorCode } from '../../../app/services/http/refusal';
import { bringIntoStaffGroup } from '../../messaging/staffGroup';
import type { Organisation, School } from '../../school';
import { type Member, membersOf, organisationsOf, titlesOf, withChildren } from '../../school/membership';
import { join } from '../../school/personnel/joining';
import { tellOfAnswer } from '../../workNotices/personnel';
import { type Call, type Endpoints, Refused } from '../endpoint';
import { ownOrganisations, visibleMembers, visibleOrganisation } from '../visibility';

type Place = Call<unknown, { tenantId: string; orgId?: string; name?: string }>;

function toEntry(school: School, { id, name }: Organisation): OrgEntry {
  const ids = withChildren(school, id);
  const people = new Set(school.positions.filter(({ orgId }) => ids.has(orgId)).map(({ userId }) => userId));
  return { id, name, count: people.size };
}

function toMember(mainAdmin: string, { person, name, positions }: Member): OrgMember {
  const adminRole = person.userId === mainAdmin ? '主管理员' : '子管理员';
  return {
    id: person.userId,
    name,
    avatar: person.avatar,
    phone: person.phone,
    defaultRoles: positions.some(({ isAdmin }) => isAdmin) ? [adminRole] : [],
    definitionRoles: titlesOf(positions),
    platformName: person.name,
  };
}

function answerWith({ world, query: { tenantId } }: Place, members: Member[]) {
  const { mainAdmin } = world.school.institutions.find(({ id }) => id === tenantId)!;
  return members.map((member) => toMember(mainAdmin, member));
}

const invitationsOf = ({ world, user }: Call) =>
  world.school.candidates.filter(({ phone, state }) => phone === user.phone && state !== 'listed');

const inviteStatus = {
  listed: undefined,
  invited: CompanyInviteStatus.waitHandle,
  agreed: CompanyInviteStatus.agree,
  refused: CompanyInviteStatus.refuse,
};

export const contacts: Endpoints = {
  'GET api/address-book/tenants'({ world: { school }, user }): AddressBookTenant[] {
    const own = organisationsOf(school, user.userId);
    return school.institutions.flatMap(({ id, name, img }) => {
      const first = own.find(({ tenantId }) => tenantId === id);
      return first ? [{ id, name, img, orgId: first.id }] : [];
    });
  },

  'GET api/address-book/my-orgs': (call: Place) =>
    ownOrganisations(call, call.query.tenantId).map((org) => toEntry(call.world.school, org)),

  'GET api/address-book/org/children'(call: Place) {
    const { tenantId, orgId } = call.query;
    const parent = visibleOrganisation(call, tenantId, orgId);
    return call.world.school.organisations.filter(({ parentId }) => parentId === parent.id).map((org) => toEntry(call.world.school, org));
  },

  'GET api/address-book/org/user'(call: Place) {
    const { tenantId, orgId } = call.query;
    return answerWith(call, membersOf(call.world.school, tenantId, new Set([visibleOrganisation(call, tenantId, orgId).id])));
  },

  'GET api/address-book/org/sub-user': (call: Place) => answerWith(call, visibleMembers(call, call.query.tenantId, call.query.orgId)),

  'GET api/address-book/user-search'(call: Place) {
    const { tenantId, orgId, name = '' } = call.query;
    return answerWith(
      call,
      visibleMembers(call, tenantId, orgId).filter((member) => member.name.includes(name)),
    );
  },

  'GET api/contacts/count': (call) => ({ count: invitationsOf(call).filter(({ state }) => state === 'invited').length }),

  'GET api/contacts/invite/list'(call): Invitation[] {
    const { people, institutions, organisations } = call.world.school;
    return invitationsOf(call).map((candidate) => {
      const inviter = people.find(({ userId }) => userId === candidate.inviter)!;
      return {
        id: candidate.id,
        avatar: inviter.avatar,
        inviter: inviter.name,
        tenant: institutions.find(({ id }) => id === candidate.tenantId)!.name,
        org: organisations.find(({ id }) => id === (candidate.depIds[0] ?? candidate.orgId))!.name,
        status: inviteStatus[candidate.state]!,
      };
    });
  },

  'POST api/contacts/invite'(call: Call<{ id: string; isAgree: boolean }>) {
    const { candidates } = call.world.school;
    const candidate = invitationsOf(call).find(({ id, state }) => id === call.body.id && state === 'invited');
    if (!candidate || candidate.withdrawn) {
      if (candidate) candidates.splice(candidates.indexOf(candidate), 1);
      throw new Refused('该邀请已被撤回', ResponseErrorCode.PAGE_HANDLE);
    }
    candidate.state = call.body.isAgree ? 'agreed' : 'refused';
    if (call.body.isAgree) {
      join(call.world.school, candidate, call.user.userId);
      bringIntoStaffGroup(call.world, candidate.tenantId, call.user.userId);
    }
    tellOfAnswer(call.world, candidate);
  },
};
