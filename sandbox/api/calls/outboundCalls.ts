import type { OutboundCall, OutboundCallFilter } from '../../../app/screens/contacts/api';
import { withChildren } from '../../school/membership';
import { OUTGOING } from '../../school/parents/parentRecords';
import { Refused, pageOf, type Call, type Endpoints } from '../endpoint';
import { visibleOrganisation } from '../visibility';

const CALL_CENTRE = '01088886666';

type Query = Call<OutboundCallFilter & { orgId: string; pageNum: number; pageSize: number }>;

function callsOf(call: Query): OutboundCall[] {
  const { school } = call.world;
  const org = school.organisations.find(({ id }) => id === call.body.orgId);
  if (!org) throw new Refused('该机构不存在');
  const ids = withChildren(school, visibleOrganisation(call, org.tenantId, org.id).id);
  const families = new Set(school.families.filter(({ orgId }) => ids.has(orgId)).map(({ id }) => id));
  return school.phoneCalls
    .filter(({ callType, familyId }) => callType === OUTGOING && families.has(familyId))
    .sort((a, b) => b.createdAt.localeCompare(a.createdAt))
    .map(({ id, callType, phone, createdAt, userId, seconds }) => ({
      id,
      callType,
      callerNumber: CALL_CENTRE,
      calleeNumber: phone,
      startTime: createdAt,
      userName: school.people.find((person) => person.userId === userId)!.name,
      callLastsTime: seconds,
    }));
}

export const calls: Endpoints = {
  'POST api-hz/call/getCallRecord'(call: Query) {
    const { parentName = '', startTime, endTime, pageNum, pageSize } = call.body;
    const rows = callsOf(call).filter(
      (entry) =>
        entry.userName.includes(parentName) && (!startTime || entry.startTime >= startTime) && (!endTime || entry.startTime <= endTime),
    );
    return pageOf(rows, { page: pageNum, size: pageSize });
  },
};
