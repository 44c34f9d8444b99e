import { OUTGOING, type PhoneCall } from '../../school/parents/parentRecords';
import type { Call } from '../endpoint';

/** The app reports a call of the phone's own dialler when it is over, and a call through the seat when it begins to ring. */
export interface NewCall {
  toPhone: string;
  callee?: string;
  duration?: number | string;
  beginTime?: string;
}

/** Only the call centre knows how a call through the seat ended. The sandbox has none, so each of these calls lasts a minute. */
const SEAT_CALL = 60;

export function keepCall({ world, user, body }: Call<NewCall>, whom: Pick<PhoneCall, 'familyId' | 'studentId'>) {
  const { toPhone: phone, callee, duration = SEAT_CALL, beginTime: createdAt = new Date().toISOString() } = body;
  const { phoneCalls } = world.school;
  const id = `call-${phoneCalls.length + 1}`;
  phoneCalls.push({ ...whom, id, userId: user.userId, callType: OUTGOING, phone, callee, createdAt, seconds: Number(duration) });
}
