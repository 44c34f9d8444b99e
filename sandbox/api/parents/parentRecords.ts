import type { ParentOrder } from '../../../app/services/orders/OrderRecord';
import type { ParentOwnFilter, TagKey } from '../../../app/services/parents/ParentApi';
import type { StudentTag } from '../../../app/services/students/StudentRecord';
import { isBetween } from '../../../app/services/utils/days';
import { isSameId } from '../../../app/services/utils/isSameId';
import { VisitListType } from '../../../app/services/visits/VisitRecord';
import { statusOf } from '../../school/orders/hours';
import { parentTagGroups } from '../../school/parents/families';
import type { Visit } from '../../school/parents/parentRecords';
import { type Call, type Endpoints, pageOf, Refused } from '../endpoint';
import { nameOf } from '../names';
import { toOrderRecord } from '../orders/rights';
import { familyOf, looksAfter } from '../visibility';
import { toParentVisit, visitOf } from '../visits/records';

type ListCall<More = object> = Call<ParentOwnFilter & { page: number; size: number } & More>;

const parentTags: StudentTag[] = parentTagGroups.flatMap(({ id: parentTagId, style, tags }) =>
  tags.map(({ id, name }) => ({ id, parentTagId, name, style })),
);

/** Sorts by the time that the request names, the latest first for odd values of `sort`. */
function sorted(visits: Visit[], sort: number, keys: (keyof Visit)[]) {
  const key = keys[Math.ceil(sort / 2) - 1];
  const direction = sort % 2 ? -1 : 1;
  return visits.toSorted((a, b) => direction * String(a[key] ?? '').localeCompare(String(b[key] ?? '')));
}

function visitsOf(call: ListCall, role: 'inviter' | 'receptionist', day: 'promiseDateTime' | 'arrivedDateTime') {
  const { id, name = '', startDateTime, endDateTime } = call.body;
  const family = familyOf(call, id);
  return call.world.school.visits.filter(
    (visit) =>
      visit.familyId === family.id && (nameOf(call, visit[role]) ?? '').includes(name) && isBetween(visit[day], startDateTime, endDateTime),
  );
}

function ownFamily(call: Call<{ id: string }>) {
  const family = familyOf(call, call.body.id);
  if (!looksAfter(family, call.user.userId)) throw new Refused('只有家长的负责人和共享人可以修改标签');
  return family;
}

/** What the staff keep about each parent: tags, appointments, visits and orders. */
export const parentRecords: Endpoints = {
  'GET api/family/person/signs'(call: Call<unknown, { id: string }>) {
    const family = familyOf(call, call.query.id);
    return { tags: parentTags.filter(({ id }) => family.parentTags.includes(id)), remarkTags: family.remarkTags };
  },

  'PUT api/family/person/signs'(call: Call<{ id: string; del?: TagKey[]; add?: StudentTag[] }>) {
    const { del = [], add = [] } = call.body;
    const family = ownFamily(call);
    const kept = family.parentTags.filter((tag) => !del.some(({ id }) => isSameId(id, tag)));
    family.parentTags = [...new Set([...kept, ...add.map(({ id }) => String(id))])];
  },

  'PUT api/family/person/signs-remark'(call: Call<{ id: string; tags?: string[] }>) {
    ownFamily(call).remarkTags = call.body.tags ?? [];
  },

  'POST api/my/student/orders'(call: ListCall<{ status?: number[] }>) {
    const { id, name = '', startDateTime, endDateTime, status = [] } = call.body;
    const { students, orders } = call.world.school;
    const family = familyOf(call, id);
    const children = new Map(students.filter(({ familyId }) => familyId === family.id).map((child) => [child.id, child]));
    const rows = orders
      .filter(
        (order) =>
          children.get(order.studentId)?.name.includes(name) &&
          (!status.length || status.includes(statusOf(order))) &&
          isBetween(order.createdAt, startDateTime, endDateTime),
      )
      .sort((a, b) => b.createdAt.localeCompare(a.createdAt))
      .map((order): ParentOrder => {
        const child = children.get(order.studentId)!;
        return { ...toOrderRecord(call, order, child), name: child.name };
      });
    return pageOf(rows, call.body);
  },

  'POST api/family/person/visit'(call: ListCall<{ user?: number }>) {
    const { sort = 1, user } = call.body;
    const visits = visitsOf(call, 'receptionist', 'arrivedDateTime').filter(
      ({ status, receptionist }) => status === VisitListType.visit && (!user || (receptionist === call.user.userId) === (user === 1)),
    );
    const page = pageOf(sorted(visits, sort, ['arrivedDateTime', 'promiseDateTime']), call.body);
    return { ...page, data: page.data.map((visit) => toParentVisit(call, visit)) };
  },

  'POST api/family/person/visit-all'(call: ListCall<{ status?: number }>) {
    const { sort = 1, status } = call.body;
    const visits = visitsOf(call, 'inviter', 'promiseDateTime').filter(
      (visit) => visit.promiseDateTime && (!status || visit.status === status),
    );
    const page = pageOf(sorted(visits, sort, ['createdAt', 'promiseDateTime']), call.body);
    return { ...page, data: page.data.map((visit) => toParentVisit(call, visit)) };
  },

  'GET api/family/person/visit/detail': (call: Call<unknown, { id: string }>) => toParentVisit(call, visitOf(call, call.query.id)),
};
