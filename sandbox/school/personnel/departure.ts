import { CourseStatus } from '../../../app/services/timetables/CourseStatus';
import type { School } from '..';
import { campusOf, organisationsOf, titlesOf } from '../membership';
import { lessonStates } from '../timetables/lessons';
import { fileOf, type FormerEmployee } from '.';

const positionsIn = (school: School, tenantId: string, userId: string) => {
  const own = new Set(school.organisations.filter((org) => org.tenantId === tenantId).map(({ id }) => id));
  return school.positions.filter((position) => position.userId === userId && own.has(position.orgId));
};

/** Only those who win parents for the school have an outbound number, and only in the first institution. */
export const holdsNumber = (school: School, tenantId: string, userId: string) =>
  tenantId === 't1' &&
  !school.personnel.withoutNumber.has(userId) &&
  titlesOf(positionsIn(school, tenantId, userId)).some((title) => /顾问|主管|校长/.test(title));

const { ScheduledClass, WaitClass, AttendingClass, WaitEndClass, Abnormal } = CourseStatus;

/** Lessons for which a teacher still has something to do. */
const open = new Set([ScheduledClass, WaitClass, AttendingClass, WaitEndClass, Abnormal]);

type Question = (school: School, tenantId: string, userId: string) => boolean;

const isOf = (school: School, tenantId: string) => {
  const own = new Set(school.organisations.filter((org) => org.tenantId === tenantId).map(({ id }) => id));
  return ({ orgId }: { orgId: string }) => own.has(orgId);
};

/** What somebody has to hand over before they leave an institution. */
export const duties = {
  admin: (school, tenantId, userId) =>
    school.institutions.find(({ id }) => id === tenantId)!.mainAdmin === userId ||
    positionsIn(school, tenantId, userId).some(({ isAdmin }) => isAdmin),
  approval: ({ approvals }, tenantId, userId) =>
    approvals.some(
      (approval) =>
        approval.tenantId === tenantId &&
        approval.status === 'pending' &&
        approval.flowTaskList?.some(
          ({ status, taskType, candidateList }) =>
            taskType !== 'copy' &&
            (status === 'pending' || status === 'created') &&
            // Whose turn is still to come has no state yet: without them the request would wait for ever.
            candidateList?.some((person) => person.userId === userId && (status === 'created' || person.status === 'approving')),
        ),
    ),
  family: (school, tenantId, userId) =>
    school.families.filter(isOf(school, tenantId)).some(({ owner, sharers }) => owner === userId || sharers.includes(userId)),
  student: (school, tenantId, userId) => school.students.filter(isOf(school, tenantId)).some(({ owner }) => owner === userId),
  course({ timetable }, tenantId, userId) {
    const statusOf = lessonStates();
    return timetable.lessons.some((lesson) => lesson.tenantId === tenantId && lesson.teacherId === userId && open.has(statusOf(lesson)));
  },
  teacher: ({ timetable }, tenantId, userId) =>
    timetable.groups.some((group) => group.tenantId === tenantId && group.teachers.includes(userId)),
  number: holdsNumber,
} satisfies Record<string, Question>;

/** An institution's computers pass on the rights of an administrator; the app has no way to do it. */
export function handOverRights(school: School, tenantId: string, from: string, to: string) {
  const institution = school.institutions.find(({ id }) => id === tenantId)!;
  if (institution.mainAdmin === from) institution.mainAdmin = to;
  for (const position of positionsIn(school, tenantId, from).filter(({ isAdmin }) => isAdmin)) {
    position.isAdmin = false;
    const campus = campusOf(school, position.orgId);
    const own = positionsIn(school, tenantId, to).find(({ orgId }) => campusOf(school, orgId) === campus);
    if (own) own.isAdmin = true;
    else school.positions.push({ userId: to, orgId: position.orgId, title: '', isAdmin: true, onJob: true });
  }
}

/** Takes somebody out of an institution. Returns the ids of the organisations that they belonged to. */
export function leave(school: School, tenantId: string, userId: string, { date, reason }: { date: string; reason?: string }) {
  const { personnel, people, institutions } = school;
  const left = organisationsOf(school, userId).filter((org) => org.tenantId === tenantId);
  const gone = positionsIn(school, tenantId, userId);
  const { names } = institutions.find(({ id }) => id === tenantId)!;
  const { name, phone } = people.find((person) => person.userId === userId)!;
  const file: FormerEmployee = {
    ...fileOf(school, tenantId, userId),
    name: names[userId] ?? name,
    phone,
    orgNames: left.map((org) => org.name),
    positions: gone,
    leavingDate: date,
    reason,
  };
  personnel.files.delete(`${tenantId} ${userId}`);
  personnel.former.push(file);
  school.positions = school.positions.filter((position) => !gone.includes(position));
  return left.map(({ id }) => id);
}
