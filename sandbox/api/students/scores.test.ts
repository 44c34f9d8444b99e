import { openSchool } from '../openSchool';
import { scores } from './scores';

const [HEAD, CLASS_TEACHER, COLLEAGUE] = [1, 6, 14];

const open = () => openSchool(scores);

test('teachers add scores of their own students only, and change none of their colleagues', () => {
  const { scores: all, ask } = open();
  const [student] = ask(CLASS_TEACHER, 'GET api/teacher/group/students');
  const entry = { studentId: student.id, examName: '测验', subject: '数学', totalScore: 1000, score: 0, scoreFrom: 0 };
  expect(ask(COLLEAGUE, 'GET api/teacher/group/students')).toEqual([]);
  expect(() => ask(COLLEAGUE, 'POST api/score', entry)).toThrow('自己班组');
  ask(CLASS_TEACHER, 'POST api/score', entry);
  const { id } = all.at(-1)!;
  expect(ask(HEAD, 'GET api/score', { id })).toMatchObject({ score: 0, canOperation: false });
  expect(() => ask(HEAD, 'PUT api/score', { ...entry, id })).toThrow('添加人员');
  expect(() => ask(HEAD, 'DELETE api/score', { id })).toThrow('添加人员');
});

test('scores are found between two moments, not on the days around them', () => {
  const { scores: all, ask } = open();
  const at = new Date(all[0].examDate).getTime();
  const after = (minutes: number) => new Date(at + minutes * 60_000).toISOString();
  const found = (startDate: string, endDate: string) =>
    ask(HEAD, 'POST api/score/list', { startDate, endDate, page: 1, size: 100 }).data.some(
      (score: { id: string }) => score.id === all[0].id,
    );
  expect([found(after(-1), after(1)), found(after(1), after(2))]).toEqual([true, false]);
});

test('a score is the same in both books, and a student gets scores from those who look after them', () => {
  const { students, scores: all, ask } = open();
  const { id: studentId, owner } = students.find(({ teachers }) => teachers.length)!;
  const entry = {
    studentId,
    examName: '测验',
    subject: '历史',
    totalScore: 1000,
    score: -1,
    scoreFrom: 1,
    examDate: new Date().toISOString(),
  };
  expect(() => ask(COLLEAGUE, 'POST api/my/student/score', entry)).toThrow('负责人');
  ask(Number(owner!.slice(1)), 'POST api/my/student/score', entry);
  const { id } = all.at(-1)!;
  expect(ask(COLLEAGUE, 'POST api/my/student/score/list', { studentId, examName: '测验', operator: '测验' }).data[0].id).toBe(id);
  expect(ask(COLLEAGUE, 'POST api/score/list', { subjects: ['历史'] }).data[0].id).toBe(id);
  const charted = ask(COLLEAGUE, 'POST api/my/student/score/chart', { studentId, subject: '数学' });
  expect(charted.map(({ score }: { score: number }) => score)).toEqual([620, -1, 955, 0, 955]);
});
