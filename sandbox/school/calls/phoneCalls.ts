import type { Family } from '../parents/families';
import { BUSY_FAMILY, dayAt, eachRecord } from '../parents/history';
import { eachStudentRecord } from '../students/studentRecords';
import type { Student } from '../students/students';

/** The `callType` of a call that the staff made. */
export const OUTGOING = 2;

/** A telephone call between a parent and the staff. */
export interface PhoneCall {
  id: string;
  /** Missing while nobody knows the number. */
  familyId?: string;
  /** The child whom the call was about; the number may be that of any of their contacts. */
  studentId?: string;
  /** The colleague who spoke, and the organisation for which they did. */
  userId: string;
  orgId: string;
  /** 1 came in, 2 went out. */
  callType: 1 | 2;
  phone: string;
  callee?: string;
  createdAt: string;
  /** 0 where nobody answered. */
  seconds: number;
  /** Made with the phone's own dialler: the call centre knows nothing of it. */
  isLocal?: boolean;
  /** A lost recording still has an address. */
  recording?: 'kept' | 'lost';
  /** What was said. */
  content?: string;
  nextContactTime?: string;
}

const CONTENTS = [
  '家长对周末的数学小班有兴趣，约好周六上午来校区看看。',
  '孩子最近作业较多，想先了解晚间的课程，已发送课表。',
  '询问暑期班的价格和上课时间，和家人商量后答复。',
];

/** The centre records most of the calls that were answered. Somebody has written down what was said in every third. */
const aftermath = (place: number, seconds: number): Pick<PhoneCall, 'recording' | 'content'> =>
  seconds
    ? {
        ...(place % 6 && { recording: place % 6 === 5 ? 'lost' : 'kept' }),
        ...(place % 3 === 0 && { content: CONTENTS[(place / 3) % CONTENTS.length] }),
      }
    : {};

/** A parent's last call was up to eleven days ago; one in four was not answered. */
export const createPhoneCalls = (families: Family[]): PhoneCall[] =>
  eachRecord(families, ({ id, orgId, phone, owner }, index) => {
    const place = Number(id.slice(1));
    const seconds = (place + index) % 4 ? ((place + index) * 173) % 4000 : 0;
    return [
      {
        id: `call-${id}-${index + 1}`,
        familyId: id,
        userId: owner!,
        orgId,
        callType: index % 3 === 1 ? 1 : 2,
        phone,
        createdAt: dayAt(-1 - (place % 11) - index * 4, 9 + (index % 9)),
        seconds,
        ...aftermath(place + index, seconds),
      },
    ];
  });

/** Teachers and consultants call in turns; one call in four was not answered. One family is called twice a day. */
export const createStudentCalls = (families: Family[], students: Student[]): PhoneCall[] =>
  eachStudentRecord(students, 2, ({ id, familyId, owner, teachers, otherContacts }, index) => {
    const parent = families.find((family) => family.id === familyId)!;
    const { name, phone } = [parent, ...otherContacts][index % (otherContacts.length + 1)];
    const seconds = index % 4 === 3 ? 0 : 75 + ((index * 611) % 4000);
    const staff = [...teachers, owner!];
    return {
      id: `call-${id}-${index + 1}`,
      familyId,
      studentId: id,
      userId: staff[index % staff.length],
      orgId: parent.orgId,
      callType: 2,
      phone,
      callee: name,
      createdAt: dayAt(-12 - index * (familyId === BUSY_FAMILY ? 0.5 : 5), 10 + (index % 8)),
      seconds,
      ...aftermath(Number(id.slice(1)) + index, seconds),
    };
  });

const MINUTE = 60 * 1000;

/** Today people whom nobody knows yet have called those who look after parents. */
export const createNewCallers = (families: Family[]): PhoneCall[] =>
  families
    .filter((_, index) => index % 9 === 0)
    .slice(0, 14)
    .map(({ owner, orgId }, index) => {
      const seconds = index % 5 === 4 ? 0 : 40 + index * 37;
      return {
        id: `call-new-${index + 1}`,
        userId: owner!,
        orgId,
        callType: 1,
        phone: `1860000${String(1001 + index * 7)}`,
        createdAt: new Date(Date.now() - (index * 17 + 12) * MINUTE).toISOString(),
        seconds,
        ...aftermath(index, seconds),
      };
    });
