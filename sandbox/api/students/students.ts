import type { TagKey } from '../../../app/services/parents/ParentApi';
import type { DutyRole, DutyTeam, StudentContacts, StudentTag } from '../../../app/services/students/StudentRecord';
import { isSameId } from '../../../app/services/utils/isSameId';
import type { Student } from '../../school/students/students';
import type { Call, Endpoints } from '../endpoint';
import { peopleOf } from '../names';
import { familyOf } from '../visibility';
import { dutyOf, ownStudent, recordStudentChange, studentOf, tagsOf, toStudentRecord } from './studentRights';

type ById = Call<unknown, { id: string }>;

/** Each change is a separate entry, because the history can be filtered by kind of change. */
const recordEach = (call: Call<{ id: string }>, action: string, names: string[]) =>
  names.forEach((description) => recordStudentChange(call, call.body.id, action, { description }));

const namesOf = (tags: StudentTag[]) => tags.map(({ name }) => name);

/** Everybody who has a duty towards a student. */
export function dutyTeamOf(call: Call, student: Student): DutyTeam {
  const { owner, sharers } = familyOf(call, student.familyId);
  const duty = dutyOf(call, student);
  const role = (highLight: boolean, ids: (string | undefined)[]): DutyRole => ({
    highLight,
    users: peopleOf(call)
      .filter(({ userId }) => ids.includes(userId))
      .map(({ name, avatar }) => ({ name, avatar })),
  });
  return {
    familyOwner: role(duty.familyOwner, [owner, ...sharers]),
    studentOwner: role(duty.studentOwner, [student.owner]),
    groupOwner: role(duty.groupOwner, [student.groupOwner]),
    teachers: role(duty.teacher, student.teachers),
  };
}

/** One student, for everybody who may see them. Only people with a duty towards the student can change something. */
export const students: Endpoints = {
  'GET api/my/student/detail': (call: ById) => toStudentRecord(call, studentOf(call, call.query.id)),

  'GET api/my/student/contacts'(call: ById): StudentContacts {
    const { familyId, otherContacts } = studentOf(call, call.query.id);
    const { name, phone, backPhones, address, workName, position, edu, degree } = familyOf(call, familyId);
    const parent = { name, phone, backPhones: backPhones.map((backup) => backup.phone), address, workName, position, edu, degree };
    return { contacts: [parent], otherContacts };
  },

  'GET api/my/student/duties': (call: ById) => dutyTeamOf(call, studentOf(call, call.query.id)),

  'GET api/my/student/signs'(call: Call<unknown, { studentId: string }>) {
    const student = studentOf(call, call.query.studentId);
    return { tags: tagsOf(student), remarkTags: student.remarkTags };
  },

  'PUT api/my/student/signs'(call: Call<{ id: string; del?: TagKey[]; add?: StudentTag[] }>) {
    const { id, del = [], add = [] } = call.body;
    const student = ownStudent(call, id);
    const removed = tagsOf(student).filter((tag) => del.some((one) => isSameId(one.id, tag.id)));
    student.tags = [
      ...new Set([...student.tags.filter((tag) => !removed.some((one) => one.id === tag)), ...add.map((tag) => String(tag.id))]),
    ];
    recordEach(call, '删除标签', namesOf(removed));
    recordEach(call, '添加标签', namesOf(add));
  },

  'PUT api/my/student/signs-remark'(call: Call<{ id: string; del?: string[]; add?: string[]; tags?: string[] }>) {
    const { id, del = [], add = [], tags = [] } = call.body;
    ownStudent(call, id).remarkTags = tags;
    recordEach(call, '删除备注标签', del);
    recordEach(call, '添加备注标签', add);
  },
};
