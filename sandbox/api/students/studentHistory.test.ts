import { openSchool } from '../openSchool';
import { studentHistory } from './studentHistory';
import { recordStudentChange } from './studentRights';

test('what was just done to a student comes first, with old and new values, and is found by who did it and what it was', () => {
  const { world, students, people, ask: askAs } = openSchool(studentHistory);
  const user = people[10];
  const { id: studentId } = students.find(({ orgId }) => orgId === 't1-o-2')!;
  const ask = (filter: object = {}) => askAs(11, 'POST api/my/student/history/list', { studentId, actions: [], ...filter });
  const before = ask().length;
  recordStudentChange({ world, user }, studentId, '删除标签');
  recordStudentChange({ world, user }, studentId, '修改学员信息', { description: '地址', values: [{ from: '和平路1号', to: '' }] });
  expect(ask()).toHaveLength(before + 2);
  expect(ask()[0]).toMatchObject({ title: '修改学员信息', content: '["和平路1号&update;null"]', createdBy: user.name });
  expect(ask({ actions: ['删除标签'], operator: user.name[0], startDate: new Date(Date.now() - 60_000).toISOString() })).toHaveLength(1);
  expect(ask({ operator: '没有' })).toEqual([]);
});
