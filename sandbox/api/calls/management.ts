import type { CallManagementFilter } from '../../../app/services/calls/CallRecord';
import type { PhoneCallRecord } from '../../../app/services/calls/PhoneCallRecord';
import { managesCalls } from '../../school/calls/functions';
import type { PhoneCall } from '../../school/calls/phoneCalls';
import { withChildren } from '../../school/membership';
import { type Call, type Endpoints, type Place, Refused } from '../endpoint';
import { nameOf } from '../names';
import { ownPost } from '../visibility';
import { callsPage, numbersOf, parentOf, recordingUrl } from './phoneCalls';

/** Somebody's departments and titles at their institution. */
function postsOf({ world: { school }, tenantId }: Call, userId: string) {
  const orgs = new Map(school.organisations.filter((org) => org.tenantId === tenantId).map((org) => [org.id, org.name]));
  const positions = school.positions.filter((position) => position.userId === userId && orgs.has(position.orgId));
  return {
    depNameList: positions.map(({ orgId }) => orgs.get(orgId)!),
    userRoleDTO: [...new Set(positions.map(({ title }) => title))].map((name) => ({ name })),
  };
}

/** The row of a call in the call management, which has no id. */
function toManaged(call: Call, entry: PhoneCall): PhoneCallRecord {
  const { callType, userId, createdAt: contactTime, seconds: duration, content: callContent } = entry;
  const [callerNum, calleeNum] = numbersOf(entry);
  return {
    ...{ callType, callerNum, calleeNum, contactTime, duration, callContent },
    ...{ userName: nameOf(call, userId), parentName: parentOf(call, entry), callUrl: recordingUrl(call, entry) },
    ...postsOf(call, userId),
  };
}

/** The staff of these departments and of what belongs to them. */
function staffOf({ school }: Call['world'], departments: string[]) {
  const ids = new Set(departments.flatMap((id) => [...withChildren(school, id)]));
  return new Set(school.positions.filter(({ orgId }) => ids.has(orgId)).map(({ userId }) => userId));
}

function wantedBy({ world }: Call, filter: CallManagementFilter) {
  const { departmentIdList, userId, familyId, callerNum = '', calleeNum = '', lowTime = 0, highTime, startTime = '', endTime } = filter;
  const staff = departmentIdList.length ? staffOf(world, departmentIdList) : undefined;
  return (entry: PhoneCall) => {
    const [caller, callee] = numbersOf(entry);
    return (
      (!staff || staff.has(entry.userId)) &&
      (!userId || entry.userId === userId) &&
      (!familyId || entry.familyId === familyId) &&
      caller.includes(callerNum) &&
      callee.includes(calleeNum) &&
      entry.seconds >= lowTime &&
      (!highTime || entry.seconds <= highTime) &&
      entry.createdAt >= startTime &&
      (!endTime || entry.createdAt <= endTime)
    );
  };
}

/** All calls of an organisation's seats, for the people who run it. */
export const management: Endpoints = {
  'POST api/call/manager/list'(call: Call<CallManagementFilter & Place>) {
    if (!managesCalls(ownPost(call))) throw new Refused('没有权限');
    const { page, size, ...filter } = call.body;
    const orgs = withChildren(call.world.school, call.orgId);
    const isWanted = wantedBy(call, filter);
    const calls = call.world.school.phoneCalls.filter((entry) => !entry.isLocal && orgs.has(entry.orgId) && isWanted(entry));
    return callsPage(call, calls, { page, size }, toManaged);
  },
};
