import type { Family } from '../parents/families';
import { eachStudentRecord } from '../students/studentRecords';
import type { Student } from '../students/students';
import { BUSY_FAMILY, dayAt, eachRecord } from '../parents/history';

/** The `callType` of a call that the staff made. */
export const OUTGOING = 2;

/** A telephone call between a parent and the staff. */
export interface PhoneCall {
  id: string;
  familyId: string;
  /** Of a call about one child, to whoever of their contacts. */
  studentId?: string;
  /** Whoever of the staff spoke. */
  userId: string;
  /** 1 came in, 2 went out. */
  callType: 1 | 2;
  phone: string;
  callee?: string;
  createdAt: string;
  /** 0 where nobody answered. */
  seconds: number;
}

/** A parent's last call was up to eleven days ago; one in four was not answered. */
export const createPhoneCalls = (families: Family[]): PhoneCall[] =>
  eachRecord(families, ({ id, phone, owner }, index) => {
    const place = Number(id.slice(1));
    return [
      {
        id: `call-${id}-${index + 1}`,
        familyId: id,
        userId: owner!,
        callType: index % 3 === 1 ? 1 : 2,
        phone,
        createdAt: dayAt(-1 - (place % 11) - index * 4, 9 + (index % 9)),
        seconds: (place + index) % 4 ? ((place + index) * 173) % 4000 : 0,
      },
    ];
  });

/** By the teachers and the consultant in turns; one in four was not answered. One family is called twice a day. */
export const createStudentCalls = (families: Family[], students: Student[]): PhoneCall[] =>
  eachStudentRecord(students, 2, ({ id, familyId, owner, teachers, otherContacts }, index) => {
    const { name, phone } = [families.find((family) => family.id === familyId)!, ...otherContacts][index % (otherContacts.length + 1)];
    const staff = [...teachers, owner!];
    return {
      id: `call-${id}-${index + 1}`,
      familyId,
      studentId: id,
      userId: staff[index % staff.length],
      callType: 2,
      phone,
      callee: name,
      createdAt: dayAt(-12 - index * (familyId === BUSY_FAMILY ? 0.5 : 5), 10 + (index % 8)),
      seconds: index % 4 === 3 ? 0 : 75 + ((index * 611) % 4000),
    };
  });
