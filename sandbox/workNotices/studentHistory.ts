import type { School } from '../school';
import type { Student } from '../school/students/students';
import type { DatedNotice } from './approvals';
import { allocatorsOf, noticeOfStudents, type StudentEvent } from './students';

const TOLD = 3;

/** An order also brings a period card, so its owner hears of both. */
const heardOf: Record<string, StudentEvent[] | undefined> = {
  新签: ['签约', '增加课时卡'],
  续费: ['续费', '增加课时卡'],
};

const noticesOfOrders = ({ studentChanges, people }: School, student: Student): DatedNotice[] =>
  studentChanges
    .filter(({ studentId }) => studentId === student.id)
    .flatMap(({ id, action, createdAt }) =>
      (heardOf[action] ?? []).map((event, place) => ({
        id: `${event}-${id}`,
        at: Date.parse(createdAt) + place * 60_000,
        notice: noticeOfStudents(event, student.owner!, people[0].name, [student]),
      })),
    );

/** What an owner has heard of the last students whom they were given, and of the last who signed. */
function noticesOfOwner(school: School, owner: string): DatedNotice[] {
  const own = school.students
    .filter((student) => student.owner === owner)
    .sort((one, other) => other.ownerSince!.localeCompare(one.ownerSince!));
  const given = own.slice(0, TOLD).map((student) => ({
    id: `student-${student.id}`,
    at: Date.parse(student.ownerSince!),
    notice: noticeOfStudents('分配', owner, school.people[0].name, [student]),
  }));
  const signed = own.filter(({ signedAt }) => signedAt).slice(0, TOLD);
  return [...given, ...signed.flatMap((student) => noticesOfOrders(school, student))];
}

/** What a campus hears of its students without an owner. */
function noticesOfLibrary(school: School, orgId: string): DatedNotice[] {
  const waiting = school.students.filter((student) => student.orgId === orgId && !student.owner);
  const told: [StudentEvent, Student[]][] = [
    ['录入', waiting.slice(0, 1)],
    ['遗忘', waiting.slice(-TOLD)],
  ];
  return told.flatMap(([event, students]) =>
    allocatorsOf(school, orgId).map((to) => ({
      id: `students-${event}-${orgId}-${to}`,
      at: Date.parse(students[0].createdAt),
      notice: noticeOfStudents(event, to, school.people[0].name, students),
    })),
  );
}

export function noticesOfStudents(school: School): DatedNotice[] {
  const owners = new Set(school.students.flatMap(({ owner }) => owner ?? []));
  const campuses = new Set(school.students.flatMap(({ owner, orgId }) => (owner ? [] : orgId)));
  return [
    ...[...owners].flatMap((owner) => noticesOfOwner(school, owner)),
    ...[...campuses].flatMap((orgId) => noticesOfLibrary(school, orgId)),
  ];
}
