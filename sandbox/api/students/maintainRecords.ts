import type { FunctionLink } from '../../../app/services/approvals/FormApi';
import { CALL_BACK } from '../../../app/services/students/MaintainRecord';
import type { PhoneCall } from '../../school/parents/parentRecords';
import type { Maintenance } from '../../school/students/maintenance';
import { type Call, Refused } from '../endpoint';
import { hasDuty, studentOf } from './studentRights';

const toMaintenance = ({ id, studentId, callee = '', userId, createdAt, seconds }: PhoneCall): Maintenance => ({
  id,
  studentId: studentId!,
  name: CALL_BACK,
  familyName: callee,
  partakeUsers: [],
  operator: userId,
  time: createdAt,
  duration: seconds,
});

/** The records of all students. An answered call about a student is one, too. */
export const allMaintenance = ({ world: { school } }: Call) => [
  ...school.maintenance,
  ...school.phoneCalls.filter(({ studentId, seconds }) => studentId && seconds > 0).map(toMaintenance),
];

/** The form of a maintenance record: handed in with it, or attached to it later. */
export const formOf = ({ world }: Call, { id, formInstId }: Maintenance) =>
  formInstId ?? world.school.approvals.find(({ link }) => link?.funcSecondId === 'MyStudent' && link.recordId === id)?.formId;

export const mayAttachForm = (call: Call, record: Maintenance) =>
  record.name !== CALL_BACK && !formOf(call, record) && hasDuty(call, studentOf(call, record.studentId));

/** A form can only be attached to a maintenance record without one, and only by people who look after the student. */
export function refuseFormOfOthers(call: Call, { funcSecondId, recordId }: FunctionLink = {}) {
  const record = funcSecondId === 'MyStudent' && call.world.school.maintenance.find(({ id }) => id === recordId);
  if (record && !mayAttachForm(call, record)) throw new Refused('该维护记录不能添加表单');
}
