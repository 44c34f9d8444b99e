import { openSchool } from '../openSchool';
import { studentLibrary } from './studentLibrary';

const [HEAD, TEACHER, COLLEAGUE] = [3, 8, 7];

const open = () => {
  const { ask, ...school } = openSchool(studentLibrary);
  return { ...school, ask: (person: number, path: string, body: object) => ask(person, `POST api/student/${path}`, body) };
};

test('a student who got an owner meanwhile is refused by name, with all who were chosen beside them', () => {
  const { students, studentChanges, ask } = open();
  const [first, second] = students;
  ask(HEAD, 'allocater', { students: [first.id], owner: 'u0008' });
  expect(() => ask(HEAD, 'allocater', { students: [second.id, first.id], owner: 'u0007' })).toThrow(first.name);
  expect([first.owner, second.owner]).toEqual(['u0008', undefined]);

  // Somebody who did not see the reply tries again.
  const before = studentChanges.length;
  ask(HEAD, 'allocater', { students: [second.id, first.id], owner: 'u0008' });
  expect(studentChanges.slice(before).map(({ studentId }) => studentId)).toEqual([second.id]);
});

test('only whoever allocates students changes their owner, and the history tells who it was', () => {
  const { students, people, studentChanges, ask } = open();
  const [{ id }] = students;
  for (const [path, body] of [
    ['allocater', { owner: 'u0008' }],
    ['change-owner', { owner: 'u0007' }],
    ['cancel-owner', {}],
  ] as const) {
    expect(() => ask(TEACHER, path, { students: [id], ...body })).toThrow('权限');
    ask(HEAD, path, { students: [id], ...body });
  }
  const [teacher, colleague] = [TEACHER, COLLEAGUE].map((place) => people[place - 1].name);
  expect(studentChanges.slice(-3).map(({ action, values }) => [action, values])).toEqual([
    ['绑定负责人', [{ to: teacher }]],
    ['更改负责人', [{ from: teacher, to: colleague }]],
    ['取消负责人', [{ from: colleague }]],
  ]);
});

test('a search finds students by their name, and by that of their owner', () => {
  const { students, people, ask } = open();
  const { name, owner } = students.find((student) => student.owner)!;
  const total = (isAllocated: boolean, text: string) => ask(HEAD, 'page/offset', { isAllocated, name: text, size: 50 }).total;
  const ownerName = people.find(({ userId }) => userId === owner)!.name;
  expect(total(true, name)).toBeGreaterThan(0);
  expect(total(true, ownerName)).toBe(students.filter((student) => student.owner === owner).length);
  expect(total(false, ownerName)).toBe(0);
});
