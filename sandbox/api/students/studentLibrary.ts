import type { StudentLibraryQuery } from '../../../app/services/students/StudentLibraryApi';
import type { StudentRecord } from '../../../app/services/students/StudentRecord';
import { allocatesStudents } from '../../school/students/functions';
import type { Student } from '../../school/students/students';
import { tellOfStudents } from '../../workNotices/students';
import { type Call, type Endpoints, pageOf, Refused } from '../endpoint';
import { nameOf, namesOf, peopleOf } from '../names';
import { ownPost, requireStaff } from '../visibility';
import { isAmong, recordStudentChange, studentsOf, toStudentRecord } from './studentRights';

type ListCall = Call<StudentLibraryQuery & { page?: number; offset?: number; size: number }>;
type Gift = Call<{ students: string[]; owner?: string }>;

/** The time since which the student has had this owner, or no owner. */
const since = ({ ownerSince, createdAt }: Student) => ownerSince ?? createdAt;

function toRecord(call: Call, student: Student): StudentRecord {
  const record = toStudentRecord(call, student);
  return { ...record, createdAt: since(student), studentOwner: record.owner ? { name: record.owner } : undefined };
}

function list(call: ListCall) {
  const { isAllocated, name = '', signedStatus, ...filter } = call.body;
  const owners = new Set(
    peopleOf(call)
      .filter((person) => person.name.includes(name))
      .map(({ userId }) => userId),
  );
  const rows = [...studentsOf(call).values()].filter(
    (student) =>
      !!student.owner === isAllocated &&
      (!signedStatus || student.signedStatus === signedStatus) &&
      (student.name.includes(name) || owners.has(student.owner!)) &&
      isAmong(student, filter),
  );
  rows.sort((one, other) => Date.parse(since(other)) - Date.parse(since(one)));
  const { total, data } = pageOf(rows, call.body);
  return { total, data: data.map((student) => toRecord(call, student)) };
}

/** Skips those who have this owner already: the app may repeat a request whose reply was lost. */
function chosenStudents(call: Gift) {
  if (!allocatesStudents(ownPost(call))) throw new Refused('您没有分配学员的权限');
  const { students: ids, owner } = call.body;
  const students = studentsOf(call);
  return ids.flatMap((id) => students.get(id) ?? []).filter((student) => student.owner !== owner);
}

function setOwner(call: Gift, students: Student[], action: '绑定负责人' | '更改负责人' | '取消负责人', owner?: string) {
  const to = nameOf(call, owner);
  const ownerSince = owner && new Date().toISOString();
  for (const student of students) {
    recordStudentChange(call, student.id, action, { description: '学员负责人', values: [{ from: nameOf(call, student.owner), to }] });
    Object.assign(student, { owner, ownerSince });
  }
}

function give(call: Gift, students: Student[], action: '绑定负责人' | '更改负责人') {
  const { owner = '' } = call.body;
  requireStaff(call, [owner]);
  setOwner(call, students, action, owner);
  tellOfStudents(call.world, '分配', owner, nameOf(call, call.user.userId), students);
}

/** The students of the current organisation, and who is responsible for them. */
export const studentLibrary: Endpoints = {
  'POST api/student/page': list,
  'POST api/student/page/offset': list,

  'POST api/student/allocater'(call: Gift) {
    const students = chosenStudents(call);
    const taken = students.filter(({ owner }) => owner);
    if (taken.length) throw new Refused(`${namesOf(taken, '学员')}已有负责人，请重新选择`);
    give(call, students, '绑定负责人');
  },

  'POST api/student/change-owner': (call: Gift) => give(call, chosenStudents(call), '更改负责人'),

  'POST api/student/cancel-owner': (call: Gift) => setOwner(call, chosenStudents(call), '取消负责人'),
};
