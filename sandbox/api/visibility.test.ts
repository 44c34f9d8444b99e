import { createWorld } from '../world';
import type { Call } from './endpoint';
import { familiesOf } from './visibility';

test('whoever is given a parent or a student of a campus that they do not work for finds them in their own', () => {
  const world = createWorld();
  const { families, students, people } = world.school;
  // She teaches at two institutions.
  const teacher = people[6];
  const seen = (tenantId: string, orgId: string) => familiesOf({ world, user: teacher, tenantId, orgId } as Call);
  const before = seen('t1', 't1-o-2').length;

  const elsewhere = students.filter(({ orgId }) => orgId === 't1-o-3');
  const [pupil, child] = [elsewhere[0], elsewhere.at(-1)!];
  pupil.owner = teacher.userId;
  const shared = families.find(({ id }) => id === child.familyId)!;
  shared.sharers = [teacher.userId];

  const now = seen('t1', 't1-o-2');
  expect(now).toHaveLength(before + 2);
  expect(now.map(({ id }) => id)).toEqual(expect.arrayContaining([pupil.familyId, shared.id]));
  expect(seen('t3', 't3-o')).toEqual([]);
});
