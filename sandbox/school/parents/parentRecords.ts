import type { Approval } from '../approvals';
import type { FormTemplate } from '../approvals/formTemplates';
import { createNewCallers, createPhoneCalls } from '../calls/phoneCalls';
import type { Person } from '../people';
import type { Student } from '../students/students';
import { createVisits } from '../visits/visits';
import type { Family } from './families';
import { createFollowRecords } from './followRecords';

export { OUTGOING, type PhoneCall } from '../calls/phoneCalls';
export type { Visit } from '../visits/visits';

/** What has happened with each parent that somebody looks after. */
export function createParentRecords(families: Family[], students: Student[], people: Person[], templates: FormTemplate[]) {
  const known = families.filter(({ owner }) => owner);
  return {
    visits: createVisits(known, students),
    phoneCalls: [...createPhoneCalls(known), ...createNewCallers(known)],
    followRecords: createFollowRecords(known, people, templates) satisfies Approval[],
  };
}
