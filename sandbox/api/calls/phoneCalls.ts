import { OUTGOING, type PhoneCall } from '../../school/parents/parentRecords';
import type { Call } from '../endpoint';

/** With the phone's own dialler it is told of when it is over, through the seat while it still rings. */
export interface NewCall {
  toPhone: string;
  callee?: string;
  duration?: number | string;
  beginTime?: string;
}

/** How a call through the seat ends only the call centre knows, which the sandbox does not have: all are answered, for a minute. */
const SEAT_CALL = 60;

export function keepCall({ world, user, body }: Call<NewCall>, whom: Pick<PhoneCall, 'familyId' | 'studentId'>) {
  const { toPhone: phone, callee, duration = SEAT_CALL, beginTime: createdAt = new Date().toISOString() } = body;
  const { phoneCalls } = world.school;
  const id = `call-${phoneCalls.length + 1}`;
  phoneCalls.push({ ...whom, id, userId: user.userId, callType: OUTGOING, phone, callee, createdAt, seconds: Number(duration) });
}
