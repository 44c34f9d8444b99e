import 'dayjs/locale/zh-cn';
import dayjs from 'dayjs';
import type { Duty, StudentRecord, StudentTag } from '../../../app/services/students/StudentRecord';
import { isSameId } from '../../../app/services/utils/isSameId';
import { grades } from '../../school/grades';
import { studentTagGroups } from '../../school/parents/families';
import type { StudentChange } from '../../school/students/studentChanges';
import type { Student } from '../../school/students/students';
import { type Call, Refused } from '../endpoint';
import { nameOf } from '../names';
import { familiesOf, looksAfter } from '../visibility';

/** The students of the current organisation and of the campuses below it, by id. */
export function studentsOf(call: Call) {
  const families = new Set(familiesOf(call).map(({ id }) => id));
  return new Map(call.world.school.students.filter(({ familyId }) => families.has(familyId)).map((student) => [student.id, student]));
}

/** One of these students. The library opens every student, so it does not matter who looks after them. */
export function studentOf(call: Call, id: string) {
  const student = studentsOf(call).get(id);
  if (!student) throw new Refused('该学员不在当前机构');
  return student;
}

const parentOf = ({ world }: Call, { familyId }: Student) => world.school.families.find(({ id }) => id === familyId)!;

/** The caller's roles towards a student. */
export function dutyOf(call: Call, student: Student): Duty {
  const { userId } = call.user;
  return {
    familyOwner: looksAfter(parentOf(call, student), userId),
    studentOwner: student.owner === userId,
    groupOwner: student.groupOwner === userId,
    teacher: student.teachers.includes(userId),
  };
}

export const hasDuty = (call: Call, student: Student) => Object.values(dutyOf(call, student)).some(Boolean);

/** A student whom the caller looks after or teaches; nobody else may change them. */
export function ownStudent(call: Call, id: string) {
  const student = studentOf(call, id);
  if (!hasDuty(call, student)) throw new Refused('只有学员的负责人和老师可以操作');
  return student;
}

/** Enters into a student's history what the caller has done. */
export function recordStudentChange(
  { world, user }: Pick<Call, 'world' | 'user'>,
  studentId: string,
  action: string,
  { description, values }: Pick<StudentChange, 'description' | 'values'> = {},
) {
  const { studentChanges } = world.school;
  const id = `new-change-${studentChanges.length + 1}`;
  studentChanges.push({ id, studentId, action, description, values, createdAt: new Date().toISOString(), operator: user.userId });
}

const studentTags: StudentTag[] = studentTagGroups.flatMap(({ id: parentTagId, style, tags }) =>
  tags.map((tag) => ({ ...tag, parentTagId, style })),
);

interface StudentChoice {
  grades?: string[];
  tags?: Record<string, string[]>;
  noTags?: string[];
}

/** What the filters of all lists of students have in common. */
export const isAmong = (student: Student, { grades = [], tags = {}, noTags = [] }: StudentChoice) =>
  (!grades.length || grades.includes(student.grade)) &&
  Object.values(tags).every((ids) => ids.some((id) => student.tags.includes(String(id)))) &&
  !tagsOf(student).some(({ parentTagId }) => noTags.some((id) => isSameId(id, parentTagId)));

export const tagsOf = ({ tags }: Student) => studentTags.filter(({ id }) => tags.includes(id));

/** Whether somebody has spoken with the family since Monday. */
function wasSpokenWith({ world: { school } }: Call, { id, familyId }: Student) {
  const monday = dayjs().locale('zh-cn').startOf('week').toISOString();
  return (
    school.phoneCalls.some((one) => one.familyId === familyId && one.seconds > 0 && one.createdAt >= monday) ||
    school.maintenance.some(({ studentId, time }) => studentId === id && time >= monday)
  );
}

/** A student as the lists show them. */
export function toStudentRecord(call: Call, student: Student): StudentRecord {
  const { id, sn, name, gender, school, address, avatar, signedStatus, signedAt, classEndingAt, createdAt } = student;
  const parent = parentOf(call, student);
  return {
    ...{ id, sn, name, gender, school, address, avatar, signedStatus, signedAt, classEndingAt, createdAt },
    grade: grades.find((grade) => grade.id === student.grade)?.value ?? '',
    owner: nameOf(call, student.owner),
    tags: tagsOf(student),
    isContacts: wasSpokenWith(call, student),
    parentName: parent.name,
    parentContact: parent.phone,
    duty: dutyOf(call, student),
  };
}
