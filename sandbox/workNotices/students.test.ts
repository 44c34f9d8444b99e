import { connectSandbox } from '../inProcess';
import { messenger } from '../messaging/messenger';
import { userIdOf } from '../school/people';
import { tellOfStudents } from './students';

const { world } = connectSandbox();

test('a teacher hears of students of another campus in their own; what opens one student is told of each', () => {
  const TEACHER = userIdOf(7);
  const said = jest.spyOn(messenger(world), 'say');
  const students = world.school.students.filter(({ orgId }) => orgId === 't1-o-3').slice(0, 2);
  tellOfStudents(world, '分配', TEACHER, '王静', students);
  tellOfStudents(world, '签约', TEACHER, '王静', students);
  const opened = said.mock.calls.map(([, , content]) => (content as any).actionMessage.functionParam);
  expect(opened).toEqual([{}, ...students.map(({ id }) => ({ stuId: id }))]);
  expect(new Set(said.mock.calls.map(([{ id }]) => id))).toEqual(new Set([`t1-o-2-${TEACHER}`]));
});
