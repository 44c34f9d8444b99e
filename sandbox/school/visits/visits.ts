import { VisitListType } from '../../../app/services/visits/VisitRecord';
import type { Family } from '../parents/families';
import { userIdOf } from '../people';
import type { Student } from '../students/students';
import { dayAt, eachRecord } from '../parents/history';

/** An appointment with a parent, and what became of it. */
export interface Visit {
  id: string;
  familyId: string;
  studentId?: string;
  status: VisitListType;
  /** User ids. */
  inviter: string;
  receptionist?: string;
  channel: string;
  escortType?: number;
  visitingPurpose?: number;
  visitingPurposeRecord?: string;
  promiseDateTime: string;
  arrivedDateTime?: string;
  createdAt: string;
}

const CHANNELS = ['朋友介绍', '校门口咨询', '线上广告', '电话来访'];
const COLLEAGUES = [12, 13].map(userIdOf);

/** With each visit there was an appointment that came to nothing, or that is still to come. */
export const createVisits = (families: Family[], students: Student[]): Visit[] =>
  eachRecord(families, (family, index) => {
    const owner = family.owner!;
    const own = students.filter(({ familyId }) => familyId === family.id);
    const visit = (kind: string, days: number, more: Pick<Visit, 'status'> & Partial<Visit>): Visit => ({
      id: `${kind}-${family.id}-${index + 1}`,
      familyId: family.id,
      studentId: own[index % (own.length || 1)]?.id,
      inviter: index % 4 === 3 ? COLLEAGUES[0] : owner,
      channel: CHANNELS[index % CHANNELS.length],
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
