import type { Approval } from '../approvals';
import type { Family } from '../families';
import type { FormTemplate } from '../formTemplates';
import type { Person } from '../people';
import type { Student } from '../students';
import { createFollowRecords } from './followRecords';
import { createOrders } from './orders';
import { createPhoneCalls, createStudentCalls } from './phoneCalls';
import { createVisits } from './visits';

export type { Order } from './orders';
export { OUTGOING, type PhoneCall } from './phoneCalls';
export type { Visit } from './visits';

/** What has happened with each parent that somebody looks after. */
export function createParentRecords(families: Family[], students: Student[], people: Person[], templates: FormTemplate[]) {
  const known = families.filter(({ owner }) => owner);
  return {
    visits: createVisits(known, students),
    phoneCalls: [...createPhoneCalls(known), ...createStudentCalls(known, students)],
    orders: createOrders(known, students),
    followRecords: createFollowRecords(known, people, templates) satisfies Approval[],
  };
}
