import dayjs from 'dayjs';
import { StuSignedType } from '../../../app/services/students/StudentRecord';
import type { PeriodCard } from '../orders';
import { userIdOf } from '../people';
import type { Student } from '../students/students';
import { type LessonCard, toLessonCard } from './cards';
import type { LessonPlace } from './lessons';

/** Students who have their lessons together. */
export interface ClassGroup {
  id: string;
  sn: string;
  name: string;
  tenantId: string;
  orgId: string;
  subject: string;
  periodCardName: string;
  members: LessonPlace[];
  /** User ids. */
  teachers: string[];
  owner: string;
  /** When its students were put together. */
  allocatedAt: string;
  /** Its lessons lie between these days. Without them there is no limit. */
  scheduleDateStart?: string;
  scheduleDateEnd?: string;
}

interface Campus {
  owner: number;
  /** By subject, and for all others. */
  teachers: Record<string, number[]>;
  others: number[];
}

/** People by their places in the school's list. */
const campuses: Record<string, Campus> = {
  't1-o-2': { owner: 6, teachers: { 数学: [4, 5, 6], 英语: [7, 8], 物理: [9] }, others: [3] },
  't1-o-3': { owner: 17, teachers: { 语文: [17, 18], 化学: [19] }, others: [16] },
};

/** Some groups have one teacher, some several. The head of the school teaches a few herself. */
const colleagues = [[1], [1, 2], [], [1, 2]];
const isHeads = (index: number) => index % 6 === 2;

const MOST_MEMBERS = 3;

const day = (days: number) => dayjs().add(days, 'day').format('YYYY-MM-DD');

/** The card with the most hours of each subject that a student learns. */
function cardsOf(student: Student, cards: LessonCard[]) {
  const best = new Map<string, LessonCard>();
  for (const card of cards) if (card.left >= (best.get(card.subject)?.left ?? 0)) best.set(card.subject, card);
  return [...best.values()].map((card) => ({ student, card }));
}

/** Puts students who have signed together with others who bought the same. Some lessons are for one child alone. */
export function createGroups(students: Student[], periodCards: PeriodCard[]): ClassGroup[] {
  const cards = new Map<string, LessonCard[]>();
  for (const card of periodCards.map(toLessonCard)) cards.set(card.studentId, [...(cards.get(card.studentId) ?? []), card]);

  const kinds = new Map<string, { student: Student; card: LessonCard }[]>();
  // Those who have finished come last: their groups are the oldest.
  const learners = students.filter(({ signedStatus, orgId }) => signedStatus !== StuSignedType.unContract && campuses[orgId]);
  for (const student of learners.sort((one, other) => one.signedStatus - other.signedStatus)) {
    for (const entry of cardsOf(student, cards.get(student.id) ?? [])) {
      const { name, subject, left } = entry.card;
      // A group can plan no more than its poorest card allows, so students without hours get groups of their own.
      const key = [student.orgId, student.signedStatus, name, subject, left > 0].join();
      kinds.set(key, [...(kinds.get(key) ?? []), entry]);
    }
  }

  const groups: ClassGroup[] = [];
  for (const entries of kinds.values()) {
    entries.sort((one, other) => other.card.left - one.card.left);
    // Nobody is left over alone where others learn the same.
    const size = entries[0].card.isForOne ? 1 : Math.ceil(entries.length / Math.ceil(entries.length / MOST_MEMBERS));
    for (let start = 0; start < entries.length; start += size) groups.push(createGroup(entries.slice(start, start + size), groups.length));
  }
  return groups;
}

function createGroup(entries: { student: Student; card: LessonCard }[], index: number): ClassGroup {
  const [{ student, card }] = entries;
  const { owner, teachers, others } = campuses[student.orgId];
  const subjectTeachers = teachers[card.subject] ?? others;
  const own = isHeads(index) ? [1] : [subjectTeachers[index % subjectTeachers.length]];
  const isOver = student.signedStatus === StuSignedType.graduate;
  // Without a teacher nobody has duties towards the children: one in eight still waits.
  const waits = index % 8 === 4;
  return {
    id: `group-${index + 1}`,
    sn: `BZ${String(index + 1).padStart(5, '0')}`,
    name: card.isForOne ? `${student.name}${card.subject}一对一` : `${card.subject}${index + 1}班`,
    tenantId: student.orgId.split('-')[0],
    orgId: student.orgId,
    subject: card.subject,
    periodCardName: card.name,
    members: entries.map((entry) => ({ studentId: entry.student.id, cardId: entry.card.id })),
    teachers: waits ? [] : [...new Set([...own, ...colleagues[index % colleagues.length]])].map(userIdOf),
    owner: userIdOf(owner),
    allocatedAt: dayjs()
      .subtract(index * 3 + 1, 'day')
      .toISOString(),
    ...(isOver && { scheduleDateStart: day(-300), scheduleDateEnd: day(-2) }),
    ...(!isOver && index % 5 !== 3 && { scheduleDateStart: day(-120), scheduleDateEnd: day(index % 5 === 1 ? 12 : 300) }),
  };
}

/** The office puts a student who has bought hours into a class group of this teacher: one that learns the same, or else a new one. */
export function joinGroup(groups: ClassGroup[], student: Student, periodCard: PeriodCard, teacherId: string): ClassGroup {
  const card = toLessonCard(periodCard);
  const alike = groups.find(
    ({ orgId, periodCardName, teachers }) => orgId === student.orgId && periodCardName === card.name && teachers.includes(teacherId),
  );
  if (alike && !card.isForOne) {
    alike.members.push({ studentId: student.id, cardId: card.id });
    return alike;
  }
  const group: ClassGroup = {
    ...createGroup([{ student, card }], groups.length),
    teachers: [teacherId],
    allocatedAt: new Date().toISOString(),
    scheduleDateStart: day(0),
    scheduleDateEnd: dayjs(periodCard.schedulingEnd).format('YYYY-MM-DD'),
  };
  groups.push(group);
  return group;
}

/** The teachers and leaders of a student's class groups have duties towards the student. */
export function followGroups(students: Student[], groups: ClassGroup[]) {
  const byId = new Map(students.map((student) => [student.id, student]));
  const learners = new Map<Student, ClassGroup[]>();
  for (const group of groups)
    for (const { studentId } of group.members) {
      const student = byId.get(studentId);
      if (student) learners.set(student, [...(learners.get(student) ?? []), group]);
    }
  for (const student of students) {
    const own = learners.get(student) ?? [];
    student.groupOwner = own[0]?.owner;
    student.teachers = [...new Set(own.flatMap(({ teachers }) => teachers))].sort();
  }
}
