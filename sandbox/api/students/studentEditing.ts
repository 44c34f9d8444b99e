import type { StudentBasics } from '../../../app/services/students/MyStudentApi';
import type { OtherContact } from '../../../app/services/students/StudentRecord';
import { grades } from '../../school/grades';
import type { Student } from '../../school/students/students';
import { type Call, type Endpoints, Refused } from '../endpoint';
import { ownStudent, recordStudentChange } from './studentRights';

const fields = {
  name: '姓名',
  gender: '性别',
  grade: '年级',
  school: '学校',
  address: '家庭住址',
} satisfies Partial<Record<keyof Student, string>>;

type Basics = Pick<Student, keyof typeof fields>;

const shown = ({ gender, grade, ...texts }: Basics): Record<keyof Basics, string | undefined> => ({
  ...texts,
  gender: gender ? '男' : '女',
  grade: grades.find(({ id }) => id === grade)?.value,
});

function changesOf(before: Basics, after: Basics) {
  const [from, to] = [shown(before), shown(after)];
  const keys = (Object.keys(fields) as (keyof Basics)[]).filter((key) => from[key] !== to[key]);
  return {
    description: keys.map((key) => fields[key]).join('、'),
    values: keys.map((key) => ({ from: from[key] || undefined, to: to[key] || undefined })),
  };
}

const shownContact = ({ name, phone }: Omit<OtherContact, 'id'>) => `${name} ${phone}`;

function contactOf({ otherContacts }: Student, contactId: string) {
  const contact = otherContacts.find(({ id }) => id === contactId);
  if (!contact) throw new Refused('该联系人不存在或已被删除');
  return contact;
}

/** What can be changed of a student by the people who look after them. */
export const studentEditing: Endpoints = {
  /** The app leaves out empty fields, so a missing field becomes empty. */
  'PUT api/my/student'(call: Call<StudentBasics>) {
    const { id, name, gender, grade, school = '', address = '' } = call.body;
    const student = ownStudent(call, id);
    if (!grades.some((one) => one.id === grade)) throw new Refused('该年级不存在');
    const basics = { name, gender, grade, school, address };
    const changes = changesOf(student, basics);
    if (changes.values.length) recordStudentChange(call, id, '修改学员信息', changes);
    Object.assign(student, basics);
  },

  'POST api/my/student/contacts'(call: Call<Omit<OtherContact, 'id'> & { id: string }>) {
    const { id, name, phone } = call.body;
    const { otherContacts } = ownStudent(call, id);
    const added = call.world.school.studentChanges.length + 1;
    otherContacts.push({ id: `new-contact-${added}`, name, phone });
    recordStudentChange(call, id, '添加联系人', { description: shownContact({ name, phone }) });
  },

  'PUT api/my/student/contacts'(call: Call<Omit<OtherContact, 'id'> & { id: string; contactId: string }>) {
    const { id, name, phone, contactId } = call.body;
    const contact = contactOf(ownStudent(call, id), contactId);
    const values = [{ from: shownContact(contact), to: shownContact({ name, phone }) }];
    recordStudentChange(call, id, '修改联系人', { description: name, values });
    Object.assign(contact, { name, phone });
  },

  'DELETE api/my/student/contacts'(call: Call<unknown, { id: string; contactId: string }>) {
    const { id, contactId } = call.query;
    const student = ownStudent(call, id);
    const contact = contactOf(student, contactId);
    student.otherContacts = student.otherContacts.filter((one) => one !== contact);
    recordStudentChange(call, id, '删除联系人', { description: shownContact(contact) });
  },
};
