import type { PhoneCallRecord } from '../../../app/services/calls/PhoneCallRecord';
import { CENTRE_NUMBER, recordingOf } from '../../callCentre';
import { OUTGOING, type PhoneCall } from '../../school/calls/phoneCalls';
import { type Call, pageOf, type Place, Refused } from '../endpoint';
import { nameOf, peopleOf } from '../names';
import { hasDuty, studentOf, studentsOf } from '../students/studentRights';
import { familiesOf, familyOf, looksAfter } from '../visibility';

/** The person who made a call may write down what was said, and so may those who look after the parent or the student. */
export function mayEdit(call: Call, { userId, familyId, studentId }: PhoneCall) {
  if (userId === call.user.userId) return true;
  const student = studentId && studentsOf(call).get(studentId);
  const family = familiesOf(call).find(({ id }) => id === familyId);
  return student ? hasDuty(call, student) : !!family && looksAfter(family, call.user.userId);
}

/** Names the parent or the student of a call. */
export function whomOf(call: Call, { familyId, studentId }: { familyId?: string; studentId?: string }) {
  if (studentId) return { studentId, familyId: studentOf(call, studentId).familyId };
  return familyId ? { familyId: familyOf(call, familyId).id } : {};
}

export function phoneCallOf({ world }: Call, id: unknown) {
  const phoneCall = world.school.phoneCalls.find((one) => one.id === id);
  if (!phoneCall) throw new Refused('该通话不存在');
  return phoneCall;
}

/** The number that called, and the one that was called. */
export const numbersOf = ({ callType, phone }: PhoneCall) => (callType === OUTGOING ? [CENTRE_NUMBER, phone] : [phone, CENTRE_NUMBER]);

type ToRecord = (call: Call, entry: PhoneCall) => PhoneCallRecord;

/** Each list has names of its own for the same facts, and not all tell a call's id. */
const handledBy = (call: Call, entry: PhoneCall) => ({
  callType: entry.callType,
  userName: nameOf(call, entry.userId),
  operator: nameOf(call, entry.userId),
  userId: entry.userId,
  createdAt: entry.createdAt,
  startTime: entry.createdAt,
  canOperation: mayEdit(call, entry),
});

export const parentOf = ({ world }: Call, { familyId }: PhoneCall) => world.school.families.find(({ id }) => id === familyId)?.name;

export const recordingUrl = (call: Call, entry: PhoneCall) => recordingOf(call.world, call.origin, entry);

export const toStudentCall: ToRecord = (call, entry) => ({
  ...handledBy(call, entry),
  ...{ id: entry.id, callee: entry.callee, toPhone: entry.phone, duration: entry.seconds, tapeUrl: recordingUrl(call, entry) },
});

const throughLine: ToRecord = (call, entry) => {
  const [callerNumber, calleeNumber] = numbersOf(entry);
  return {
    ...handledBy(call, entry),
    ...{ callRecordId: entry.id, contactNumber: entry.phone, callerNumber, calleeNumber },
    ...{ callLastsTime: entry.seconds, callUrl: recordingUrl(call, entry) },
  };
};

export const toParentCall: ToRecord = (call, entry) => ({ ...throughLine(call, entry), parentName: parentOf(call, entry) });

export const toOutboundCall: ToRecord = (call, entry) => ({ ...throughLine(call, entry), familyName: parentOf(call, entry) });

/** A page of calls, the newest first. Only its own rows are written out. */
export function callsPage(call: Call, calls: PhoneCall[], place: Place, toRecord: ToRecord) {
  const { total, data } = pageOf(
    calls.sort((one, other) => (one.createdAt < other.createdAt ? 1 : -1)),
    place,
  );
  return { total, data: data.map((entry) => toRecord(call, entry)) };
}

/** Whether somebody's name has the text that is searched for. */
export function byOperator(call: Call, text = '') {
  const found = new Set(
    peopleOf(call)
      .filter(({ name }) => name.includes(text))
      .map(({ userId }) => userId),
  );
  return ({ userId }: PhoneCall) => found.has(userId);
}
