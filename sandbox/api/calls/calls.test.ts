import { callSeat } from '../../callCentre';
import { createWorld } from '../../world';
import { openSchool } from '../openSchool';
import { contents } from './contents';
import { management } from './management';
import { records } from './records';

const [MANAGER, CONSULTANT, COLLEAGUE, FRONT_DESK] = [10, 11, 12, 14];

function open() {
  const school = openSchool({ ...contents, ...management, ...records });
  const family = school.families.find(({ owner, sharers }) => owner === 'u0011' && !sharers.length)!;
  const createdAt = new Date().toISOString();
  const call = { id: 'seat-1', userId: 'u0011', orgId: 't1-o-2', callType: 2 as const, phone: family.phone, createdAt, seconds: 45 };
  school.phoneCalls.push(call);
  return { ...school, family };
}

test('what the app tells of a ringing call belongs to the call that the centre keeps', () => {
  const { family, phoneCalls, ask } = open();
  const before = phoneCalls.length;
  const party = { cusData: 'seat-1', familyId: family.id };
  ask(CONSULTANT, 'POST api-hz/call/callRelate', party);
  ask(CONSULTANT, 'POST api/family/person/user-contact', { ...party, toPhone: family.phone });
  expect(phoneCalls).toHaveLength(before);
  expect(ask(CONSULTANT, 'GET api/family/person/call', { id: family.id }).data[0]).toMatchObject({
    callRecordId: 'seat-1',
    callLastsTime: 45,
  });
  expect(() => ask(COLLEAGUE, 'POST api-hz/call/callRelate', party)).toThrow('只能关联自己的通话');
});

test('whoever has no part in a call does not write down what was said, and one blank empties it', () => {
  const { phoneCalls, ask } = open();
  const write = (person: number, callContent: string) => ask(person, 'PUT api/family/person/user-contact', { id: 'seat-1', callContent });
  write(CONSULTANT, '周六来试听');
  expect(() => write(COLLEAGUE, '别人的话')).toThrow('没有权限');
  expect(phoneCalls.at(-1)!.content).toBe('周六来试听');
  write(CONSULTANT, ' ');
  expect(phoneCalls.at(-1)!.content).toBe('');
});

test('the call management finds calls by their length and by whoever spoke, for managers alone', () => {
  const { ask } = open();
  const find = (filter: object, person = MANAGER) =>
    ask(person, 'POST api/call/manager/list', { departmentIdList: [], page: 1, size: 10_000, ...filter }).data;
  const lengths = (filter: object) => find(filter).map(({ duration }: { duration: number }) => duration);
  expect(Math.max(...lengths({ lowTime: 0, highTime: 60 }))).toBeLessThanOrEqual(60);
  // An empty field gives 0, which limits nothing.
  expect(Math.max(...lengths({ lowTime: 600, highTime: 0 }))).toBeGreaterThan(600);
  expect(Math.min(...lengths({ lowTime: 600, highTime: 0 }))).toBeGreaterThanOrEqual(600);
  expect(new Set(find({ userId: 'u0012' }).map(({ userName }: { userName: string }) => userName))).toEqual(new Set(['孙浩']));
  expect(() => find({}, FRONT_DESK)).toThrow('没有权限');
});

test('a parent whom two campuses know is the one of the campus that they call', () => {
  const world = createWorld();
  const { families, phoneCalls } = world.school;
  const [here, there] = ['t1-o-2', 't1-o-3'].map((orgId) => families.find((family) => family.orgId === orgId)!);
  here.phone = there.phone = '13512345678';
  for (const { id, orgId } of [here, there]) {
    callSeat(world, { userId: 'u0011', orgId, socket: { emit: () => true } as never }, '13512345678');
    expect(phoneCalls.at(-1)).toMatchObject({ orgId, familyId: id });
  }
});
