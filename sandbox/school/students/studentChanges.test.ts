/*
 * Checks on freshly created worlds that students' histories agree with the rest of the school's
 * data. One test reads each history through the API handler, the other compares changes,
 * signatures and cards directly.
 */
import type { OperationHistoryEntry } from '../../../app/services/students/OperationHistoryEntry';
import type { Call } from '../../api/endpoint';
import { studentHistory } from '../../api/students/studentHistory';
import { createWorld } from '../../world';

test('nothing has happened to a student before they came, and there are histories of every length', () => {
  const world = createWorld();
  const { students, scores, people } = world.school;
  const lengths = new Set<number>();
  for (const { id: studentId, orgId, createdAt, signedAt = '' } of students) {
    const call = { world, user: people[0], tenantId: 't1', orgId, body: { studentId } } as unknown as Call;
    const entries = studentHistory['POST api/my/student/history/list'](call) as OperationHistoryEntry[];
    // The handler has to list the newest entry first, hence the reversal. ISO strings of one
    // format sort as text in order of time.
    const times = [createdAt, ...entries.map((entry) => entry.createdAt).reverse(), new Date().toISOString()];
    expect(times).toEqual(times.toSorted());
    expect(scores.filter((score) => score.studentId === studentId && score.examDate < signedAt)).toEqual([]);
    // From 500 entries up a history counts as 500, so the longest needs no exact length.
    lengths.add(Math.min(entries.length, 500));
  }
  expect([...lengths]).toEqual(expect.arrayContaining([0, 1, 3, 4, 12, 500]));
});

test('whoever has signed has paid an order and got a card for it', () => {
  const { students, studentChanges, periodCards } = createWorld().school;
  const signed = students.filter(({ signedAt }) => signedAt).map(({ id }) => id);
  const whose = (rows: { studentId: string }[]) => [...new Set(rows.map(({ studentId }) => studentId))];
  expect(whose(studentChanges.filter(({ action }) => action === '新签'))).toEqual(signed);
  // This comes last because `sort` reorders `signed` in place, and the check above compares in
  // student order.
  expect(whose(periodCards).sort()).toEqual(signed.sort());
});
