import type { InfoChangeFilter, InfoListFilter, InfoPubRecord } from '../../app/services/InfoLibApi';
import { infoSources, parentTagGroups, studentTagGroups, type Family } from '../school/families';
import { Refused, pageOf, type Call, type Endpoints } from './endpoint';
import { recordChange } from './familyChanges';
import { familiesOf, visibleMembers } from './visibility';

type ListCall = Call<InfoListFilter & { page?: number; offset?: number; size: number }>;

const nameOf = ({ world }: Call, userId?: string) => world.school.people.find((person) => person.userId === userId)?.name;

function toRecord(call: Call, { id, name, owner, intoTime, allocationTime, signedStatus }: Family): InfoPubRecord {
  const ownerName = nameOf(call, owner);
  return { id, name: { name, avatar: '' }, owner: ownerName ? { name: ownerName } : undefined, intoTime, allocationTime, signedStatus };
}

/** The search texts of a list are alternatives: any of them that a parent answers to is enough. */
function found(
  call: Call,
  { name, phone, owner, consultationIntention: { stuSchool } }: Family,
  search: NonNullable<InfoListFilter['search']>,
) {
  const texts = [
    [name, search.name],
    [phone, search.phone ?? search.name],
    [stuSchool, search.name],
    [nameOf(call, owner), search.owner],
  ];
  return texts.some(([text, wanted]) => wanted && text?.includes(wanted));
}

const groupOf = (tagId: string) => parentTagGroups.find(({ tags }) => tags.some(({ id }) => id === tagId))?.id;

const sortKeys = { create: 'createdAt', into: 'intoTime', alloc: 'allocationTime' } as const;

function list(call: ListCall, allocated: boolean) {
  const { orders = '', signs = {}, noTags = [], signedStatus, search } = call.body;
  const rows = familiesOf(call).filter(
    (family) =>
      !!family.owner === allocated &&
      (signedStatus === undefined || family.signedStatus === signedStatus) &&
      Object.values(signs).every((chosen) => chosen.some((id) => family.parentTags.includes(id))) &&
      !family.parentTags.some((id) => noTags.includes(groupOf(id)!)) &&
      (!search || found(call, family, search)),
  );
  const [, field = allocated ? 'alloc' : 'into', direction] = /^(create|into|alloc)(ASC|DESC)$/.exec(orders) ?? [];
  const key = sortKeys[field as keyof typeof sortKeys];
  rows.sort((a, b) => (a[key] ?? '').localeCompare(b[key] ?? '') * (direction === 'ASC' ? 1 : -1));
  return rows.map((family) => toRecord(call, family));
}

const paged = (allocated: boolean) => (call: ListCall) => pageOf(list(call, allocated), call.body);

const byOffset = (allocated: boolean) => (call: ListCall) => {
  const rows = list(call, allocated);
  const { offset = 0, size } = call.body;
  return { total: rows.length, data: rows.slice(offset, offset + size) };
};

function give(call: Call<{ families: string[]; owner: string }>, action: string) {
  const { families, owner } = call.body;
  if (!visibleMembers(call, call.tenantId, call.orgId).some(({ person }) => person.userId === owner))
    throw new Refused('该成员不在当前机构');
  const chosen = familiesOf(call).filter(({ id }) => families.includes(id));
  for (const family of chosen) Object.assign(family, { owner, allocationTime: new Date().toISOString() });
  recordChange(call, action, chosen.length);
}

const tagGroups = ({ query }: Call<unknown, { type: string }>) => (query.type === '1' ? studentTagGroups : parentTagGroups);

/** The library of parents and leads of the current organisation. */
export const infoLibrary: Endpoints = {
  'GET api/config/tag-group/all-existing': tagGroups,
  'GET api/config/tag-group/all-visible': tagGroups,
  'GET api/config/source-info/all-visible': () => infoSources,

  'POST api/parent-info/list/unallocated': paged(false),
  'POST api/parent-info/list/unallocated/offset': byOffset(false),
  'POST api/parent-info/list/allocated': paged(true),
  'POST api/parent-info/list/allocated/offset': byOffset(true),

  'POST api/parent-info/alloc': (call) => give(call, '分配'),
  'POST api/parent-info/transfer': (call) => give(call, '转让'),

  'POST api/parent-info/change-record/list'(call: Call<InfoChangeFilter & { page: number; size: number }>) {
    const { name = '', startDate, endDate, actions } = call.body;
    const rows = call.world.school.familyChanges.filter(
      (change) =>
        change.orgId === call.orgId &&
        change.name.includes(name) &&
        (!startDate || change.createdAt >= startDate) &&
        (!endDate || change.createdAt <= endDate) &&
        (!actions?.length || actions.includes(change.action)),
    );
    return pageOf(rows, call.body);
  },
};
