import dayjs from 'dayjs';
import { isBetween } from '../../../app/services/utils/days';
import type { VisitNarrowing } from '../../../app/services/visits/VisitManageApi';
import {
  type LastVisitInterval,
  type MyVisitRecord,
  type ParentVisitRecord,
  VisitListType,
  type VisitRecord,
} from '../../../app/services/visits/VisitRecord';
import type { Family } from '../../school/parents/families';
import { visitChannels } from '../../school/visits/channels';
import type { Visit } from '../../school/visits/visits';
import { type Call, Refused } from '../endpoint';
import { nameOf } from '../names';
import { familiesOf, familyOf, looksAfter } from '../visibility';

/** Plans that are filled in from a parent's own records name the appointment themselves. */
const PLAN = 'MyCustomerConsultationPlan';

export const mayChange = (call: Call, { inviter, familyId }: Visit) =>
  inviter === call.user.userId || looksAfter(familyOf(call, familyId), call.user.userId);

export function visitOf(call: Call, id: string) {
  const visit = call.world.school.visits.find((one) => one.id === id);
  if (!visit) throw new Refused('该预约不存在或已被删除');
  familyOf(call, visit.familyId);
  return visit;
}

/** Earlier visits of the same parent, the latest first. */
const visitsBefore = ({ world }: Call, { familyId, arrivedDateTime = '' }: Visit) =>
  world.school.visits
    .flatMap((other) => (other.familyId === familyId && other.arrivedDateTime! < arrivedDateTime ? other.arrivedDateTime! : []))
    .sort()
    .reverse();

const daysBetween = (earlier: string, later: string) => dayjs(later).startOf('day').diff(dayjs(earlier).startOf('day'), 'day');

function historyOf(call: Call, visit: Visit) {
  if (!visit.arrivedDateTime) return {};
  const before = visitsBefore(call, visit);
  return { visitCount: before.length + 1, lastTime: before.length ? daysBetween(before[0], visit.arrivedDateTime) : -1 };
}

/** What every list tells of a visit. */
function factsOf(call: Call, visit: Visit) {
  const { id, stuName, stuSchool, stuGrade, escortType, visitingPurpose, promiseDateTime, arrivedDateTime, createdAt } = visit;
  const { id: pubFamilyId, name: pubFamilyName, phone } = familyOf(call, visit.familyId);
  return {
    ...{ id, pubFamilyId, pubFamilyName, phone, stuName, stuSchool, stuGrade },
    ...{ escortType, visitingPurpose, promiseDateTime, arrivedDateTime, createdAt },
    channel: visitChannels.find((channel) => channel.id === visit.channel)?.name,
    inviter: nameOf(call, visit.inviter),
    receptionist: nameOf(call, visit.receptionist),
  };
}

const signOf = (call: Call, { familyId }: Visit) => familyOf(call, familyId).signedStatus;

/** The consultation plan, and what the user may do with the appointment. */
export function rightsOf(call: Call, visit: Visit) {
  const isOwn = mayChange(call, visit);
  const isOpen = visit.status === VisitListType.reservation && isOwn;
  const isOver = !!visit.promiseDateTime && visit.promiseDateTime < new Date().toISOString();
  const plan = call.world.school.approvals.findLast(({ link }) => link?.funcSubId === PLAN && link.recordId === visit.id);
  return {
    approveId: visit.approveId ?? plan?.formId,
    visibleAlter: isOwn ? 1 : 0,
    visibleRevisit: isOpen ? 1 : 0,
    visibleAbsent: isOpen && isOver ? 1 : 0,
  } as const;
}

/** A visit for the front desk. */
export const toVisitRecord = (call: Call, visit: Visit): VisitRecord => ({
  ...factsOf(call, visit),
  ...historyOf(call, visit),
  stuGender: visit.stuGender,
  visitingPurposeRecord: visit.visitingPurposeRecord,
  signStatus: signOf(call, visit),
  receptionistId: visit.receptionist,
});

export const toMyVisit = (call: Call, visit: Visit): MyVisitRecord => ({
  ...factsOf(call, visit),
  ...historyOf(call, visit),
  ...rightsOf(call, visit),
  stuGender: visit.stuGender,
  signStatus: signOf(call, visit),
});

/** A visit in the parent's own lists, where the child's gender has another name. */
export const toParentVisit = (call: Call, visit: Visit): ParentVisitRecord => ({
  ...factsOf(call, visit),
  ...rightsOf(call, visit),
  status: visit.status,
  gender: visit.stuGender,
});

/** The most days since the last visit. */
const intervals: [keyof typeof LastVisitInterval, number][] = [
  ['firstTime', -1],
  ['weekTime', 7],
  ['halfMonth', 15],
  ['month', 30],
  ['monthAfter', Infinity],
];

interface VisitQuery extends Partial<VisitNarrowing> {
  start?: Date | string;
  end?: Date | string;
  hasReceptionist?: boolean;
}

/** One of the two names that were searched for is enough. */
function answersTo(call: Call, { familyName, userName }: VisitQuery, { name }: Family, { receptionist }: Visit) {
  if (!familyName && !userName) return true;
  return (!!familyName && name.includes(familyName)) || (!!userName && !!nameOf(call, receptionist)?.includes(userName));
}

const timeOf = ({ arrivedDateTime, promiseDateTime }: Visit) => arrivedDateTime ?? promiseDateTime ?? '';

/** Visits of one kind among the parents of the current organisation. Appointments begin with the next one, the others with the last. */
export function findVisits(call: Call, query: VisitQuery, isAsked: (visit: Visit) => boolean = () => true) {
  const { status, start, end, createdAtStart, createdAtEnd, signStatus, lastTimeStatus, hasReceptionist } = query;
  const families = new Map(familiesOf(call).map((family) => [family.id, family]));
  const isAmong = <Value>(value: Value | undefined, chosen: Value[] = []) => !chosen.length || chosen.includes(value!);
  const isSince = (visit: Visit) => intervals.find(([, most]) => (historyOf(call, visit).lastTime ?? -1) <= most)![0] === lastTimeStatus;
  const found = call.world.school.visits.filter((visit) => {
    const family = families.get(visit.familyId);
    return (
      family &&
      visit.status === status &&
      isAsked(visit) &&
      isAmong(visit.visitingPurpose, query.visitingPurpose) &&
      isAmong(visit.escortType, query.escortType) &&
      isAmong(visit.channel, query.channel) &&
      (signStatus === undefined || family.signedStatus === signStatus) &&
      (hasReceptionist === undefined || hasReceptionist === !!visit.receptionist) &&
      answersTo(call, query, family, visit) &&
      isBetween(timeOf(visit), start, end) &&
      isBetween(visit.createdAt, createdAtStart, createdAtEnd) &&
      (!lastTimeStatus || isSince(visit))
    );
  });
  const sign = status === VisitListType.reservation ? 1 : -1;
  return found.sort((a, b) => sign * timeOf(a).localeCompare(timeOf(b)));
}
