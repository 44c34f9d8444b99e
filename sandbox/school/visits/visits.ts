import { VisitListType } from '../../../app/services/visits/VisitRecord';
import { grades } from '../grades';
import type { Family } from '../parents/families';
import { BUSY_FAMILY, countFor, dayAt, eachRecord } from '../parents/history';
import { userIdOf } from '../people';
import type { Student } from '../students/students';
import { visitChannels } from './channels';

/** An appointment with a parent, and what became of it. */
export interface Visit {
  id: string;
  familyId: string;
  status: VisitListType;
  /** The child as it was told then. Parents without an appointment may bring a child that the school does not know. */
  stuName?: string;
  stuGender?: 0 | 1;
  stuSchool?: string;
  /** The grade's label. */
  stuGrade?: string;
  /** User ids. */
  inviter?: string;
  receptionist?: string;
  /** Id of a channel. */
  channel: string;
  escortType?: number;
  visitingPurpose?: number;
  visitingPurposeRecord?: string;
  /** Missing where there was no appointment. */
  promiseDateTime?: string;
  arrivedDateTime?: string;
  createdAt: string;
  /** The consultation plan that came with it, or was added later. */
  approveId?: string;
}

export const childOf = (student?: Student): Pick<Visit, 'stuName' | 'stuGender' | 'stuSchool' | 'stuGrade'> =>
  student
    ? {
        stuName: student.name,
        stuGender: student.gender,
        stuSchool: student.school,
        stuGrade: grades.find(({ id }) => id === student.grade)?.value,
      }
    : {};

const COLLEAGUES = [12, 13].map(userIdOf);
const CAMPUS = 't1-o-2';

/** With each visit there was an appointment that came to nothing, or that is still to come. */
const pastVisits = (families: Family[], students: Student[]) =>
  eachRecord(families, (family, index) => {
    const owner = family.owner!;
    const own = students.filter(({ familyId }) => familyId === family.id);
    const visit = (kind: string, days: number, more: Pick<Visit, 'status'> & Partial<Visit>): Visit => ({
      id: `${kind}-${family.id}-${index + 1}`,
      familyId: family.id,
      ...childOf(own[index % (own.length || 1)]),
      inviter: index % 4 === 3 ? COLLEAGUES[0] : owner,
      channel: visitChannels[index % visitChannels.length].id,
      escortType: (index % 8) + 1,
      visitingPurpose: (index % 9) + 1,
      promiseDateTime: dayAt(days, 10),
      createdAt: dayAt(Math.min(days, 0) - 1 - index, 15),
      ...more,
    });
    const isToCome = index % 2 === 0;
    return [
      isToCome
        ? visit('appointment', index % 4 ? index : -1 - index, { status: VisitListType.reservation })
        : visit('appointment', -2 - index * 3, { status: VisitListType.miss }),
      visit('visit', -3 - index * 3, {
        status: VisitListType.visit,
        arrivedDateTime: dayAt(-3 - index * 3, 11),
        receptionist: index % 2 ? COLLEAGUES[1] : owner,
      }),
    ];
  });

const MINUTE = 60 * 1000;

/** A moment before now that still belongs to today, however early it is. */
function earlierToday(minutes: number) {
  const midnight = new Date().setHours(0, 0, 0, 0);
  return new Date(Math.max(midnight, Date.now() - minutes * MINUTE)).toISOString();
}

const THIS_WEEK = 150;
const DAYS = 7;
const [APPOINTED, ARRIVED, MISSED] = [4, 8, 10];
const PAUSES = [10, 20, 40];

/** What the front desk of a campus has before it: a full week. A few of today's are over, one way or another. */
function thisWeek(families: Family[], students: Student[]) {
  const known = families.filter(({ id, orgId, owner }) => id !== BUSY_FAMILY && orgId === CAMPUS && COLLEAGUES.includes(owner!));
  const visit = (index: number, more: Partial<Visit>): Visit => {
    const family = known[index % known.length];
    return {
      id: `week-${index + 1}`,
      familyId: family.id,
      status: VisitListType.reservation,
      ...childOf(students.find(({ familyId }) => familyId === family.id)),
      inviter: index % 3 && family.sharers.length ? family.sharers[0] : family.owner,
      channel: visitChannels[index % visitChannels.length].id,
      escortType: (index % 8) + 1,
      // One in eleven has not said what for.
      ...(index % 11 && { visitingPurpose: index % 11, ...(index % 11 === 10 && index % 2 && { visitingPurposeRecord: '看看教室' }) }),
      createdAt: dayAt(-1 - (index % 9), 16),
      ...more,
    };
  };
  const appointments = Array.from({ length: THIS_WEEK }, (_, index) =>
    visit(index, { promiseDateTime: index < APPOINTED ? earlierToday(20 * (index + 1)) : dayAt(index % DAYS, 9 + (index % 10)) }),
  );
  const today = Array.from({ length: MISSED }, (_, index) => {
    const promiseDateTime = earlierToday(30 * (index + 1));
    const isWalkIn = index % 4 === 3;
    if (index >= ARRIVED) return visit(THIS_WEEK + index, { promiseDateTime, status: VisitListType.miss });
    return visit(THIS_WEEK + index, {
      status: VisitListType.visit,
      ...(isWalkIn ? { inviter: undefined, createdAt: promiseDateTime } : { promiseDateTime }),
      arrivedDateTime: promiseDateTime,
      receptionist: index % 2 ? userIdOf(14) : undefined,
    });
  });
  // Some came yesterday, for the first time in a while.
  const again = known
    .filter((family) => !countFor(family))
    .slice(0, PAUSES.length)
    .flatMap((family, index) => {
      const past = { status: VisitListType.visit, receptionist: userIdOf(15) };
      return [0, -PAUSES[index]].map((days, place) => {
        const time = dayAt(days - 1, 14);
        return visit(known.indexOf(family), {
          ...past,
          id: `again-${family.id}-${place}`,
          promiseDateTime: time,
          arrivedDateTime: time,
          createdAt: dayAt(days - 5, 14),
        });
      });
    });
  return [...appointments, ...today, ...again];
}

export const createVisits = (families: Family[], students: Student[]): Visit[] => [
  ...pastVisits(families, students),
  ...thisWeek(families, students),
];
