import type { Family } from '../families';
import { dayAt, eachRecord } from './history';

/** A telephone call between a parent and the staff. */
export interface PhoneCall {
  id: string;
  familyId: string;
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
