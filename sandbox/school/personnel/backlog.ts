import { PersonnelStatus } from '../../../app/services/personnel/PersonnelStatus';
import type { School } from '..';
import type { Approval } from '../approvals';

/** A first or last day that an administrator has to confirm, after the request for it was granted. */
export interface BacklogEntry {
  id: string;
  type: PersonnelStatus;
  userId: string;
  date: string;
  approval: Approval;
}

const suites: Record<string, { type: PersonnelStatus; dateOf: (value: any) => string }> = {
  Entry: { type: PersonnelStatus.induction, dateOf: ({ entryDate }) => entryDate },
  Resignation: { type: PersonnelStatus.departure, dateOf: ({ scheduledResignationDate }) => scheduledResignationDate },
};

/** Nobody begins twice, and nobody leaves who is not there. */
function isOpen({ positions, organisations, personnel }: School, { id, type, userId, approval }: BacklogEntry) {
  if (personnel.confirmed.has(id)) return false;
  const own = new Set(organisations.filter(({ tenantId }) => tenantId === approval.tenantId).map((org) => org.id));
  const held = positions.filter((position) => position.userId === userId && own.has(position.orgId));
  return held.length > 0 && (type === PersonnelStatus.departure || held.every(({ onJob }) => !onJob));
}

export function entriesOf(school: School, approval: Approval): BacklogEntry[] {
  if (approval.status !== 'approved') return [];
  return approval.body.flatMap(({ componentName, value }) => {
    const suite = suites[componentName];
    const applicant = suite && [(value as any)?.applicant].flat()[0];
    if (!applicant) return [];
    const { type, dateOf } = suite;
    const entry = { id: `${approval.formId}-${type}`, type, userId: applicant.userId, date: dateOf(value), approval };
    return isOpen(school, entry) ? entry : [];
  });
}

/** What an institution still has to confirm, the earliest day first. */
export const backlogOf = (school: School, tenantId: string) =>
  school.approvals
    .filter((approval) => approval.tenantId === tenantId)
    .flatMap((approval) => entriesOf(school, approval))
    .sort((one, other) => one.date.localeCompare(other.date));
