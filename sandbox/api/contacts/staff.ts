import { ContactSelectorOwnerType, PersonResourceType } from '../../../app/services/contacts/personKinds';
import type { ResourcePerson, StaffDetail, StaffGroup, StaffUser } from '../../../app/services/parents/InfoLibApi';
import { type Member, membersOf, withChildren } from '../../school/membership';
import { rootOf } from '../../school/organisations';
import { fileOf } from '../../school/personnel';
import { type Call, type Endpoints, pageOf, Refused } from '../endpoint';
import { familiesOf, visibleMembers } from '../visibility';

const toStaffUser = ({ person, name, positions }: Member): StaffUser => ({
  userId: person.userId,
  name,
  avatar: person.avatar,
  status: positions.some(({ onJob }) => onJob) ? 1 : 0,
});

const toStaffDetail = ({ world, tenantId }: Call, member: Member): StaffDetail => {
  const { phone, userId } = member.person;
  return { ...toStaffUser(member), phone, entryTime: fileOf(world.school, tenantId, userId).entryDate };
};

/** The departments that have staff of their own, in the order of the tree. */
function byDepartment({ world: { school } }: Call, members: Member[]): StaffGroup[] {
  return school.organisations.flatMap(({ id, name }) => {
    const users = members.filter(({ positions }) => positions.some(({ orgId }) => orgId === id)).map(toStaffUser);
    return users.length ? [{ id, dep: name, count: users.length, users }] : [];
  });
}

const wholeInstitution = ({ world: { school }, tenantId }: Call) => membersOf(school, tenantId, withChildren(school, rootOf(tenantId)));

const mayOwn: Record<ContactSelectorOwnerType, RegExp> = {
  [ContactSelectorOwnerType.Family]: /顾问|主管|校长|(?<!班)主任/,
  [ContactSelectorOwnerType.Student]: /老师|班主任|顾问|主管/,
};

/** The people of a kind, for the person fields of forms. */
function resources(call: Call<unknown, { type: PersonResourceType }>): ResourcePerson[] {
  const { type } = call.query;
  if (type === PersonResourceType.employee)
    return visibleMembers(call, call.tenantId).map(({ person, name }) => ({
      id: person.userId,
      name,
      avatar: person.avatar,
      phone: person.phone,
    }));
  const families = familiesOf(call);
  if (type !== PersonResourceType.student) return families.map(({ id, name, phone }) => ({ id, name, avatar: '', phone }));
  const phones = new Map(families.map(({ id, phone }) => [id, phone]));
  return call.world.school.students
    .filter(({ familyId }) => phones.has(familyId))
    .map(({ id, familyId, name, avatar }) => ({ id, name, avatar, phone: phones.get(familyId)! }));
}

export const staff: Endpoints = {
  'GET api/user/list': (call) => byDepartment(call, visibleMembers(call, call.tenantId, call.orgId)),

  'GET api/user/tenant/tree': (call) => byDepartment(call, wholeInstitution(call)),

  'GET api/transfer/org/repeat/with-phone'(call) {
    const members = visibleMembers(call, call.tenantId, call.orgId);
    const phones = new Map(members.map(({ person }) => [person.userId, person.phone]));
    return byDepartment(call, members).map(({ users }) => ({ users: users?.map((user) => ({ ...user, phone: phones.get(user.userId) })) }));
  },

  'GET api/user/list-owner/app'(call: Call<unknown, { target: ContactSelectorOwnerType }>) {
    const owners = visibleMembers(call, call.tenantId, call.orgId).filter(({ positions }) =>
      positions.some(({ title }) => mayOwn[call.query.target].test(title)),
    );
    return byDepartment(call, owners);
  },

  'GET api/user'(call: Call<unknown, { userId: string }>) {
    const member = wholeInstitution(call).find(({ person }) => person.userId === call.query.userId);
    if (!member) throw new Refused('该成员不在企业中');
    return toStaffDetail(call, member);
  },

  'GET api/resource': (call: Call<unknown, { type: PersonResourceType; name?: string; page: string; size: string }>) =>
    pageOf(
      resources(call).filter(({ name }) => name.includes(call.query.name ?? '')),
      call.query,
    ),
};
