import { CustomerRecordRoute } from '../../../app/services/parents/customerRecords';
import type { ParentListRequest } from '../../../app/services/parents/ParentApi';
import { isBetween } from '../../../app/services/utils/days';
import { isSameId } from '../../../app/services/utils/isSameId';
import { VisitListType } from '../../../app/services/visits/VisitRecord';
import type { School } from '../../school';
import { type Family, parentTagGroups } from '../../school/parents/families';
import { OUTGOING } from '../../school/parents/parentRecords';
import { type Call, Refused } from '../endpoint';
import { familiesOf, looksAfter } from '../visibility';

interface Step {
  action: string;
  at: string;
}

const formActions: Partial<Record<string, string>> = {
  [CustomerRecordRoute.MyCustomerTrackRecord]: 'addFollow',
  [CustomerRecordRoute.MyCustomerConsultationRecord]: 'consultation',
};

/** Everything that was done for the parents, by parent. */
function stepsByFamily({ phoneCalls, visits, approvals, orders, students }: School) {
  const steps = new Map<string, Step[]>();
  const add = (familyId: string, action: string, at = '') => {
    const known = steps.get(familyId);
    if (known) known.push({ action, at });
    else steps.set(familyId, [{ action, at }]);
  };
  for (const { familyId, callType, createdAt } of phoneCalls) if (familyId && callType === OUTGOING) add(familyId, 'call', createdAt);
  for (const { familyId, status, createdAt, arrivedDateTime } of visits) {
    add(familyId, 'addVisit', createdAt);
    if (status === VisitListType.visit) add(familyId, 'confirmVisit', arrivedDateTime);
  }
  for (const { link, createdAt } of approvals) {
    const action = link && formActions[link.funcSubId ?? ''];
    if (action) add(link.recordId!, action, new Date(createdAt).toISOString());
  }
  const familyOfChild = new Map(students.map(({ id, familyId }) => [id, familyId]));
  for (const { studentId, createdAt } of orders) add(familyOfChild.get(studentId)!, 'paid', createdAt);
  return steps;
}

const relations: Record<string, (family: Family, userId: string) => boolean> = {
  meOwner: ({ owner }, userId) => owner === userId,
  meShare: ({ owner, sharers }, userId) => owner === userId && sharers.length > 0,
  shareMe: ({ sharers }, userId) => sharers.includes(userId),
};

const groupOfTag = new Map(parentTagGroups.flatMap(({ id, tags }) => tags.map((tag) => [tag.id, id])));

/** What the filters of all lists of parents have in common. */
export const isTagged = ({ parentTags }: Family, { signs = {}, noTags = [] }: Pick<ParentListRequest, 'signs' | 'noTags'>) =>
  Object.values(signs).every((chosen) => chosen.some((id) => parentTags.includes(String(id)))) &&
  !parentTags.some((tag) => noTags.some((id) => isSameId(id, groupOfTag.get(tag)!)));

const DAY = 24 * 60 * 60 * 1000;

/** The parents whom the caller looks after, as the list asks for them. */
export function listParents(call: Call<ParentListRequest>) {
  const { school } = call.world;
  const { userId } = call.user;
  const { signedType, orders, familyName = '', sharer, infoFrom = [], followAction = [] } = call.body;
  if (!orders) throw new Refused('请选择排序方式');
  const { followDateStart, followDateEnd, signedTypeDateStart, signedTypeDateEnd } = call.body;
  const steps = stepsByFamily(school);
  const stepsOf = ({ id }: Family) => steps.get(id) ?? [];
  const schools = new Map<string, string>();
  for (const { familyId, school: name } of school.students) schools.set(familyId, `${schools.get(familyId) ?? ''} ${name}`);

  const wasFollowed = (family: Family) =>
    stepsOf(family).some(
      ({ action, at }) => (!followAction.length || followAction.includes(action)) && isBetween(at, followDateStart, followDateEnd),
    );
  const hasOrdered = (family: Family) =>
    stepsOf(family).some(({ action, at }) => action === 'paid' && isBetween(at, signedTypeDateStart, signedTypeDateEnd));
  const answersTo = ({ id, name, phone, consultationIntention }: Family) =>
    [name, phone, consultationIntention.stuSchool, schools.get(id)].some((text) => text?.includes(familyName));

  const rows = familiesOf(call).filter(
    (family) =>
      looksAfter(family, userId) &&
      family.signedStatus === signedType &&
      (!sharer || relations[sharer](family, userId)) &&
      (!infoFrom.length || infoFrom.includes(family.infoFrom)) &&
      (!(followAction.length || followDateStart || followDateEnd) || wasFollowed(family)) &&
      (!(signedTypeDateStart || signedTypeDateEnd) || hasOrdered(family)) &&
      isTagged(family, call.body) &&
      (!familyName || answersTo(family)),
  );

  const weekAgo = new Date(Date.now() - 7 * DAY).toISOString();
  const keys: Record<string, (family: Family) => string | number> = {
    followCount: (family) => stepsOf(family).filter(({ at }) => at >= weekAgo).length,
    followTime: (family) => stepsOf(family).reduce((latest, { at }) => (at > latest ? at : latest), ''),
    into: ({ allocationTime, intoTime }) => allocationTime ?? intoTime,
  };
  const [, field = 'into', direction = 'DESC'] = /^(followCount|followTime|into)(ASC|DESC)$/.exec(orders) ?? [];
  const sortKeys = new Map(rows.map((family) => [family, keys[field](family)]));
  const sign = direction === 'ASC' ? 1 : -1;
  return rows.sort((a, b) => {
    const [one, other] = [sortKeys.get(a)!, sortKeys.get(b)!];
    return one === other ? 0 : one < other ? -sign : sign;
  });
}
