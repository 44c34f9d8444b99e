import type { InfoChangeFilter, InfoListFilter, InfoPubRecord } from '../../../app/services/parents/InfoLibApi';
import { isBetween } from '../../../app/services/utils/days';
import { withChildren } from '../../school/membership';
import { type Family, infoSources, parentTagGroups, retiredTagGroups, studentTagGroups } from '../../school/parents/families';
import { type Call, type Endpoints, pageOf, Refused } from '../endpoint';
import { nameOf, namesOf, peopleOf } from '../names';
import { familiesOf, ownPost } from '../visibility';
import { giveFamilies } from './familyChanges';
import { isTagged } from './parentList';

type ListCall = Call<InfoListFilter & { page?: number; offset?: number; size: number }>;

function toRecord(call: Call, { id, name, owner, intoTime, allocationTime, signedStatus }: Family): InfoPubRecord {
  const ownerName = nameOf(call, owner);
  return { id, name: { name, avatar: '' }, owner: ownerName ? { name: ownerName } : undefined, intoTime, allocationTime, signedStatus };
}

/** A parent is found when any one of the search texts fits. */
function answersTo(call: Call, search: NonNullable<InfoListFilter['search']>) {
  const { school } = call.world;
  const owners = new Set(
    peopleOf(call)
      .filter(({ name }) => search.owner && name.includes(search.owner))
      .map(({ userId }) => userId),
  );
  const ofSchool = new Set(
    school.students.filter((child) => search.name && child.school.includes(search.name)).map((child) => child.familyId),
  );
  const contains = (text?: string, wanted?: string) => !!wanted && !!text?.includes(wanted);
  return ({ id, name, phone, owner, consultationIntention: { stuSchool } }: Family) =>
    contains(name, search.name) ||
    contains(stuSchool, search.name) ||
    contains(phone, search.phone ?? search.name) ||
    ofSchool.has(id) ||
    owners.has(owner!);
}

const sortKeys = { create: 'createdAt', into: 'intoTime', alloc: 'allocationTime' } as const;

function list(call: ListCall, allocated: boolean) {
  const { orders = '', signedStatus, search } = call.body;
  const isFound = search && answersTo(call, search);
  const [, field = allocated ? 'alloc' : 'into', direction] = /^(create|into|alloc)(ASC|DESC)$/.exec(orders) ?? [];
  const key = sortKeys[field as keyof typeof sortKeys];
  const sign = direction === 'ASC' ? 1 : -1;
  return familiesOf(call)
    .filter(
      (family) =>
        !!family.owner === allocated &&
        (signedStatus === undefined || family.signedStatus === signedStatus) &&
        isTagged(family, call.body) &&
        (!isFound || isFound(family)),
    )
    .sort((a, b) => ((a[key] ?? '') < (b[key] ?? '') ? -sign : sign));
}

const paged = (allocated: boolean) => (call: ListCall) => {
  const { total, data } = pageOf(list(call, allocated), call.body);
  return { total, data: data.map((family) => toRecord(call, family)) };
};

type Gift = Call<{ families: string[]; owner: string }>;

/** Skips those who have this owner already: the app may repeat a request whose reply was lost. */
function chosenFamilies(call: Gift) {
  const ids = new Set(call.body.families);
  return familiesOf(call).filter(({ id, owner }) => ids.has(id) && owner !== call.body.owner);
}

/** Whether the caller leads the advisers, and so may give them their parents. */
const leadsAdvisers = (call: Call) => ownPost(call).titles.some((title) => /主管|校长|(?<!班)主任/.test(title));

/** Here ids are numbers, while the tags of a person have them as texts. */
const numbered = <Row extends { id: string }>(row: Row) => ({ ...row, id: Number(row.id) });

const tagGroups = ({ query }: Call<unknown, { type: string }>) =>
  (query.type === '1' ? studentTagGroups : parentTagGroups).map((group) => ({ ...numbered(group), tags: group.tags.map(numbered) }));

/** The library of parents and leads of the current organisation. */
export const infoLibrary: Endpoints = {
  'GET api/config/tag-group/all-existing': tagGroups,
  'GET api/config/tag-group/all-visible': (call) => tagGroups(call).filter(({ id }) => !retiredTagGroups.includes(String(id))),
  'GET api/config/source-info/all-visible': () => infoSources,

  'POST api/parent-info/list/unallocated': paged(false),
  'POST api/parent-info/list/unallocated/offset': paged(false),
  'POST api/parent-info/list/allocated': paged(true),
  'POST api/parent-info/list/allocated/offset': paged(true),

  'POST api/parent-info/alloc'(call: Gift) {
    const chosen = chosenFamilies(call);
    const taken = chosen.filter(({ owner }) => owner);
    if (taken.length) throw new Refused(`${namesOf(taken, '家长')}已被同事分配，请重新选择`);
    giveFamilies(call, chosen, call.body.owner, '分配');
  },

  'POST api/parent-info/transfer'(call: Gift) {
    const chosen = chosenFamilies(call);
    const others = chosen.filter(({ owner }) => owner !== call.user.userId);
    if (others.length && !leadsAdvisers(call)) throw new Refused(`${namesOf(others, '家长')}不由您负责，不能转让`);
    giveFamilies(call, chosen, call.body.owner, '转让');
  },

  'POST api/parent-info/change-record/list'(call: Call<InfoChangeFilter & { page: number; size: number }>) {
    const { name = '', startDate, endDate, actions } = call.body;
    const campuses = withChildren(call.world.school, call.orgId);
    const rows = call.world.school.familyChanges.filter(
      (change) =>
        campuses.has(change.orgId) &&
        change.name.includes(name) &&
        isBetween(change.createdAt, startDate, endDate) &&
        (!actions?.length || actions.includes(change.action)),
    );
    return pageOf(rows, call.body);
  },
};
