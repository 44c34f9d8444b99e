import { openSchool } from '../openSchool';
import { studentEditing } from './studentEditing';

const [CONSULTANT, COLLEAGUE] = [11, 14];

const open = () => {
  const school = openSchool(studentEditing);
  const student = school.students.find(({ owner, otherContacts }) => owner === 'u0011' && otherContacts.length > 1)!;
  return { ...school, student };
};

test('only whoever looks after a student changes them, and the history keeps old and new value', () => {
  const { student, studentChanges, ask } = open();
  Object.assign(student, { name: '郭子涵', gender: 0, grade: 'grade3', school: '实验小学', address: '和平路1号' });
  const basics = { id: student.id, name: '郭子涵', gender: 0, grade: 'grade4', school: '实验小学' };
  const before = studentChanges.length;
  expect(() => ask(COLLEAGUE, 'PUT api/my/student', basics)).toThrow('只有学员的负责人');
  ask(CONSULTANT, 'PUT api/my/student', basics);
  expect(student).toMatchObject({ grade: 'grade4', address: '' });
  ask(CONSULTANT, 'PUT api/my/student', basics);
  expect(studentChanges.slice(before)).toMatchObject([
    { action: '修改学员信息', operator: 'u0011', values: [{ from: '三年级', to: '四年级' }, { from: '和平路1号' }] },
  ]);
});

test('a contact belongs to one student: another one changes and loses nothing', () => {
  const { students, student, ask } = open();
  const other = students.find((one) => one !== student && one.owner === 'u0011')!;
  const [first, second] = student.otherContacts;
  expect(() => ask(CONSULTANT, 'DELETE api/my/student/contacts', { id: other.id, contactId: first.id })).toThrow('该联系人不存在');
  ask(CONSULTANT, 'DELETE api/my/student/contacts', { id: student.id, contactId: first.id });
  ask(CONSULTANT, 'POST api/my/student/contacts', { id: student.id, name: '舅舅', phone: '13800138000' });
  expect(student.otherContacts).toContain(second);
  expect(student.otherContacts).not.toContain(first);
  expect(student.otherContacts.at(-1)).toMatchObject({ name: '舅舅', phone: '13800138000' });
});
