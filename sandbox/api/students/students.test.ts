import { OUTGOING } from '../../school/calls/phoneCalls';
import { contents } from '../calls/contents';
import { openSchool } from '../openSchool';
import { students } from './students';

const [CONSULTANT, COLLEAGUE] = [11, 14];

test('only whoever looks after a student changes their tags, and the history names each of them', () => {
  const { students: all, studentChanges, ask } = openSchool(students);
  const student = all.find(({ owner }) => owner === 'u0011')!;
  Object.assign(student, { tags: ['2101'], remarkTags: ['周末上课'] });
  const put = (person: number, path: string, change: object) => ask(person, `PUT api/my/student/${path}`, { id: student.id, ...change });

  const tags = { del: [{ id: '2101' }, { id: '2102' }], add: [{ id: '2201', name: '外向' }] };
  expect(() => put(COLLEAGUE, 'signs', tags)).toThrow('只有学员的负责人');
  put(CONSULTANT, 'signs', tags);
  put(CONSULTANT, 'signs-remark', { add: ['喜欢下棋'], tags: ['周末上课', '喜欢下棋'] });
  expect([student.tags, student.remarkTags]).toEqual([['2201'], ['周末上课', '喜欢下棋']]);
  const told = studentChanges.filter(({ studentId }) => studentId === student.id).slice(-3);
  expect(told.map(({ action, description }) => [action, description])).toEqual([
    ['删除标签', '主动'],
    ['添加标签', '外向'],
    ['添加备注标签', '喜欢下棋'],
  ]);
});

test('who was called through the seat has been spoken with this week', () => {
  const { students: all, phoneCalls, maintenance, ask } = openSchool({ ...students, ...contents });
  const { id } = all.find(({ owner }) => owner === 'u0011')!;
  phoneCalls.length = maintenance.length = 0;
  const isContacts = () => ask(CONSULTANT, 'GET api/my/student/detail', { id }).isContacts;
  expect(isContacts()).toBe(false);
  const seatCall = {
    userId: 'u0011',
    orgId: 't1-o-2',
    callType: OUTGOING,
    phone: '13900139000',
    createdAt: new Date().toISOString(),
  } as const;
  phoneCalls.push({ ...seatCall, id: 'seat-call', seconds: 60 });
  ask(CONSULTANT, 'POST api/my/student/user-contact', { cusData: 'seat-call', studentId: id, toPhone: '13900139000' });
  expect(isContacts()).toBe(true);
});
