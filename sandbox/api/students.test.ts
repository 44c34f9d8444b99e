import type { StudentRecord } from '../../app/services/crm/StudentRecord';
import { createWorld } from '../world';
import type { Call } from './endpoint';
import { students } from './students';

const [CONSULTANT, COLLEAGUE] = [11, 14];

test('only whoever looks after a student changes their tags, and the history names each of them', () => {
  const world = createWorld();
  const { studentChanges } = world.school;
  const student = world.school.students.find(({ owner }) => owner === 'u0011')!;
  Object.assign(student, { tags: ['st1-1'], remarkTags: ['周末上课'] });
  const put = (person: number, path: string, change: object) =>
    students[`PUT api/my/student/${path}`]({
      world,
      user: world.school.people[person - 1],
      tenantId: 't1',
      orgId: 't1-o-2',
      body: { id: student.id, ...change },
    } as Call);

  const tags = { del: [{ id: 'st1-1' }, { id: 'st1-2' }], add: [{ id: 'st2-1', name: '外向' }] };
  expect(() => put(COLLEAGUE, 'signs', tags)).toThrow('只有学员的负责人');
  put(CONSULTANT, 'signs', tags);
  put(CONSULTANT, 'signs-remark', { add: ['喜欢下棋'], tags: ['周末上课', '喜欢下棋'] });
  expect([student.tags, student.remarkTags]).toEqual([['st2-1'], ['周末上课', '喜欢下棋']]);
  const told = studentChanges.filter(({ studentId }) => studentId === student.id).slice(-3);
  expect(told.map(({ action, description }) => [action, description])).toEqual([
    ['删除标签', '主动'],
    ['添加标签', '外向'],
    ['添加备注标签', '喜欢下棋'],
  ]);
});

test('who was called through the seat has been spoken with this week', () => {
  const world = createWorld();
  const { students: all, phoneCalls, maintenance, people } = world.school;
  const { id } = all.find(({ owner }) => owner === 'u0011')!;
  phoneCalls.length = maintenance.length = 0;
  const base = { world, user: people[CONSULTANT - 1], tenantId: 't1', orgId: 't1-o-2' };
  const isContacts = () =>
    (students['GET api/my/student/detail']({ ...base, query: { id } } as unknown as Call) as StudentRecord).isContacts;
  expect(isContacts()).toBe(false);
  students['POST api/my/student/user-contact']({ ...base, body: { studentId: id, toPhone: '13900139000' } } as Call);
  expect(isContacts()).toBe(true);
});
