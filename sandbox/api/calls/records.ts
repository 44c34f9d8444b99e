import type { OutboundCallFilter } from '../../../app/services/calls/CallRecord';
import type { StudentCallFilter } from '../../../app/services/students/MyStudentApi';
import { isBetween } from '../../../app/services/utils/days';
import { OUTGOING } from '../../school/calls/phoneCalls';
import { withChildren } from '../../school/membership';
import { type Call, type Endpoints, type Place, Refused } from '../endpoint';
import { studentOf } from '../students/studentRights';
import { familyOf, visibleOrganisation } from '../visibility';
import { byOperator, callsPage, toOutboundCall, toParentCall, toStudentCall } from './phoneCalls';

function callsOfStudent(call: Call, { studentId, startDate, endDate, operator, ...place }: StudentCallFilter & Place) {
  const student = studentOf(call, studentId);
  const isWanted = byOperator(call, operator);
  const calls = call.world.school.phoneCalls.filter(
    (entry) => entry.studentId === student.id && isWanted(entry) && isBetween(entry.createdAt, startDate, endDate),
  );
  return callsPage(call, calls, place, toStudentCall);
}

interface ParentCallFilter extends Place {
  id: string;
  /** Finds calls by the name of the colleague who made them. */
  name?: string;
  startDate?: string;
  endDate?: string;
}

/** The calls with a parent, about a student, and of an organisation. */
export const records: Endpoints = {
  'GET api/family/person/call'(call: Call<unknown, ParentCallFilter>) {
    const { id, name, startDate, endDate, ...place } = call.query;
    const family = familyOf(call, id);
    const isWanted = byOperator(call, name);
    const calls = call.world.school.phoneCalls.filter(
      (entry) => entry.familyId === family.id && !entry.studentId && isWanted(entry) && isBetween(entry.createdAt, startDate, endDate),
    );
    return callsPage(call, calls, place, toParentCall);
  },

  'GET api/my/student/user-contact/list': (call: Call<unknown, StudentCallFilter & Place>) => callsOfStudent(call, call.query),

  'POST api-hz/call/getCallRecordByStudent'(call: Call<StudentCallFilter & { pageNum: number; pageSize: number }>) {
    const { pageNum: page, pageSize: size, ...filter } = call.body;
    return callsOfStudent(call, { ...filter, page, size });
  },

  'POST api-hz/call/getCallRecord'(call: Call<OutboundCallFilter & { pageNum: number; pageSize: number }>) {
    const { orgId, parentName, startTime, endTime, pageNum: page, pageSize: size } = call.body;
    const { school } = call.world;
    const org = school.organisations.find(({ id }) => id === orgId);
    if (!org) throw new Refused('该机构不存在');
    const ids = withChildren(school, visibleOrganisation(call, org.tenantId, org.id).id);
    const isWanted = byOperator(call, parentName);
    const calls = school.phoneCalls.filter(
      (entry) =>
        entry.callType === OUTGOING &&
        !entry.isLocal &&
        ids.has(entry.orgId) &&
        isWanted(entry) &&
        isBetween(entry.createdAt, startTime, endTime),
    );
    return callsPage(call, calls, { page, size }, toOutboundCall);
  },
};
