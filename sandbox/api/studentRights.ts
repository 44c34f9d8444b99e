import type { Duty } from '../../app/services/crm/StudentRecord';
import type { Student } from '../school/students';
import type { StudentChange } from '../school/studentChanges';
import { Refused, type Call } from './endpoint';
import { familiesOf, familyOf, looksAfter } from './visibility';

/** The students of the current organisation and of the campuses below it, by id. */
export function studentsOf(call: Call) {
  const families = new Set(familiesOf(call).map(({ id }) => id));
  return new Map(call.world.school.students.filter(({ familyId }) => families.has(familyId)).map((student) => [student.id, student]));
}

/** One of them, whoever looks after them: the library opens every student. */
export function studentOf(call: Call, id: string) {
  const student = studentsOf(call).get(id);
  if (!student) throw new Refused('该学员不在当前机构');
  return student;
}

/** What the caller is to a student. */
export function dutyOf(call: Call, student: Student): Duty {
  const { userId } = call.user;
  return {
    familyOwner: looksAfter(familyOf(call, student.familyId), userId),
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
