import { ResponseErrorCode } from '../../../app/services/http/refusal';
import { PersonnelStatus } from '../../../app/services/personnel/PersonnelStatus';
import { conversations } from '../../messaging/conversations';
import { seedChats } from '../../messaging/seed';
import { functionsOf, postOf } from '../../school/functions';
import { organisationsOf } from '../../school/membership';
import { userIdOf } from '../../school/people';
import { handOverRights } from '../../school/personnel/departure';
import { moveWithin } from '../../school/personnel/memberships';
import { noticesOfApproval } from '../../workNotices/approvals';
import { calls } from '../calls';
import { contacts } from '../contacts';
import { openSchool } from '../openSchool';
import { workbench } from '../workbench';
import { personnel } from '.';

const endpoints = Object.assign({}, ...personnel, ...calls, ...contacts, ...workbench);
const [HEAD, LEAD, ADVISER, DESK, TEACHER] = [1, 3, 13, 15, 4];
const today = new Date().toISOString();

test('whoever leaves has handed over everything, is gone from the institution, and can come back with their file', () => {
  const { ask, world } = openSchool(endpoints);
  const count = () => ask(HEAD, 'GET api-hz/personnelAgency/count');
  const backlog = () => ask(HEAD, 'POST api-hz/personnelAgency/getList', { agencyType: PersonnelStatus.departure }).pageEntity.data;
  const itemOf = (place: number) => backlog().find(({ userId }: { userId: string }) => userId === userIdOf(place));
  const leave = (place: number) => ask(HEAD, 'POST api-hz/personnelAgency/confirmLeaving', { id: itemOf(place).id, date: today });
  const before = count();

  expect(() => leave(ADVISER)).toThrow('存在待处理事项');
  expect(ask(HEAD, 'GET api/personnel/leave/discover-family', { userId: userIdOf(ADVISER) })).toBe(true);
  expect(ask(HEAD, 'GET api-hz/call/getStaffStatus', { userId: userIdOf(DESK) })).toBe(false);

  seedChats(world);
  const isInStaffGroup = () =>
    [...conversations(world).of(userIdOf(DESK))].some(({ attributes }) => attributes.name === '塔弗罗教育全体员工');
  expect(isInStaffGroup()).toBe(true);
  leave(DESK);
  expect(isInStaffGroup()).toBe(false);
  expect(count()).toBe(before - 1);
  expect(organisationsOf(world.school, userIdOf(DESK))).toEqual([]);
  // What they have asked for stays, and still sends notices to the others.
  for (const approval of world.school.approvals) noticesOfApproval(world.school, { ...approval, startUserId: userIdOf(DESK) });
  const phone = world.school.people[DESK - 1].phone;
  expect(ask(HEAD, 'GET api/user/org/valid-phone', { phone })).toMatchObject({ employeeFile: { name: '胡雪', orgName: ['朝阳校区'] } });

  const invitation = { id: 'back', tenantId: 't1', orgId: 't1-o-2', depIds: [], titles: [], name: '胡雪', phone, inviter: userIdOf(HEAD) };
  world.school.candidates.push({ ...invitation, state: 'invited' });
  ask(DESK, 'POST api/contacts/invite', { id: 'back', isAgree: true });
  expect(isInStaffGroup()).toBe(true);
});

test('an administrator can leave once somebody else has their rights', () => {
  const { ask, world } = openSchool(endpoints);
  const admins = () => [LEAD, TEACHER].map((place) => ask(HEAD, 'GET api/personnel/leave/discover-admin', { userId: userIdOf(place) }));
  expect(admins()).toEqual([true, false]);
  handOverRights(world.school, 't1', userIdOf(LEAD), userIdOf(TEACHER));
  expect(admins()).toEqual([false, true]);
  expect(() => ask(TEACHER, 'GET api/user/tenant', { orgId: 't1-o-2', type: 'official' })).not.toThrow();
});

test('nobody leaves an approval behind that will reach them later', () => {
  const { ask, world } = openSchool(endpoints);
  const discover = () => ask(HEAD, 'GET api-hz/personnelAgency/discover-approve', { userId: userIdOf(DESK) });
  expect(discover()).toBe(false);
  const approval = world.school.approvals.find(({ status, tenantId }) => status === 'pending' && tenantId === 't1')!;
  const candidateList = [{ userId: userIdOf(DESK), userName: '胡雪', status: '' as const }];
  const task = { taskId: 'later', taskType: 'copy' as 'copy' | 'one', status: 'created' as const, approveOpinion: false, candidateList };
  approval.flowTaskList!.push(task);
  expect(discover()).toBe(false);
  task.taskType = 'one';
  expect(discover()).toBe(true);
});

test('an edit leaves the rights of an administrator where they were', () => {
  const { school } = openSchool(endpoints).world;
  const [userId, title] = [userIdOf(TEACHER), '数学老师'];
  const post = { userId, title, onJob: true };
  const elsewhere = school.positions.filter((position) => position.userId !== userId);
  school.positions = [...elsewhere, { ...post, orgId: 't1-o-2-1', isAdmin: false }, { ...post, orgId: 't1-o-2-2', isAdmin: true }];
  const move = (...depIds: string[]) => {
    const campus = school.organisations.find(({ id }) => id === 't1-o-2')!;
    moveWithin(school, campus, userId, { depIds, titles: [title], keepsRights: true, orders: 0 });
    return school.positions.filter((one) => one.userId === userId && one.isAdmin).map(({ orgId }) => orgId);
  };
  expect(move('t1-o-2-1', 't1-o-2-2')).toEqual(['t1-o-2-2']);
  expect(move('t1-o-2-1')).toEqual(['t1-o-2-1']);
});

test('whoever has no role punches in like everybody else, and an administrator keeps the staff', () => {
  const { school } = openSchool(endpoints).world;
  const campus = school.organisations.find(({ id }) => id === 't1-o-2')!;
  const held = (place: number) => {
    const wish = { depIds: [], titles: [], keepsRights: true, orders: 0 };
    moveWithin(school, campus, userIdOf(place), wish);
    return functionsOf(postOf(school, userIdOf(place), campus)).flatMap(({ functions }) => functions.map(({ id }) => id));
  };
  expect(held(TEACHER)).toContain('AttendanceClock');
  expect(held(TEACHER)).not.toContain('StaffManage');
  expect(held(LEAD)).toContain('StaffManage');
});

test('a first day that was confirmed opens the workbench', () => {
  const { ask, world } = openSchool(endpoints);
  const { school } = world;
  const STARTING = 24;
  school.approvals.find(({ templateId, status }) => templateId === 'form-entry' && status === 'pending')!.status = 'approved';
  const askRoot = (endpoint: string, sent: object = {}): any =>
    endpoints[endpoint]({ world, user: school.people[0], tenantId: 't1', orgId: 't1-o', body: sent, query: sent });
  const [item] = askRoot('POST api-hz/personnelAgency/getList', { agencyType: 1 }).pageEntity.data.filter(
    ({ userId }: { userId: string }) => userId === userIdOf(STARTING),
  );
  askRoot('POST api-hz/personnelAgency/confirmEntry', { id: item.id, date: today });
  expect(school.positions.find(({ userId }) => userId === userIdOf(STARTING))!.onJob).toBe(true);
  expect(askRoot('GET api/user', { userId: userIdOf(STARTING) }).entryTime).toBe(today);
  expect(() => askRoot('POST api-hz/personnelAgency/confirmEntry', { id: item.id, date: today })).toThrow('已处理');
  expect(() => ask(TEACHER, 'GET api-hz/personnelAgency/getDetails', { id: item.id })).toThrow('没有权限');
});

test.each([
  ['GET api/user/tenant', { orgId: 't1-o-2', type: 'official' }],
  ['GET api/user/tenant/userinfo', { id: userIdOf(5), type: 'official' }],
  [
    'PUT api/user/org',
    { id: `record-${userIdOf(5)}`, type: 'official', name: '陈思雨', org: { orgId: 't1-o-2', depIds: [], roleIds: [], orders: 0 } },
  ],
  ['DELETE api/user/org', { ids: 'c6' }],
  ['GET api-hz/personnelAgency/discover-approve', { userId: userIdOf(5) }],
])('%s is for administrators', (endpoint, sent) => {
  const { ask } = openSchool(endpoints);
  expect(() => ask(TEACHER, endpoint, sent)).toThrow(expect.objectContaining({ code: ResponseErrorCode.SUB_ADMIN_AUTH }));
  expect(() => ask(HEAD, endpoint, sent)).not.toThrow();
});
