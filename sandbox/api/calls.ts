import type { OutboundCall, OutboundCallFilter } from '../../app/screens/contacts/api';
import { withChildren } from '../school/membership';
import { Refused, pageOf, type Call, type Endpoints } from './endpoint';
import { visibleOrganisation } from './visibility';

const CALL_CENTRE = '01088886666';

type Query = Call<OutboundCallFilter & { orgId: string; pageNum: number; pageSize: number }>;

/** Whoever owns a parent has called them on the day after. */
function callsOf(call: Query): OutboundCall[] {
  const { school } = call.world;
  const org = school.organisations.find(({ id }) => id === call.body.orgId);
  if (!org) throw new Refused('该机构不存在');
  const ids = withChildren(school, visibleOrganisation(call, org.tenantId, org.id).id);
  return school.families
    .filter(({ orgId, owner }) => owner && ids.has(orgId))
    .map(({ id, phone, owner, allocationTime }, index) => ({
      id: `call-${id}`,
      callType: 2,
      callerNumber: CALL_CENTRE,
      calleeNumber: phone,
      startTime: allocationTime!,
      userName: school.people.find(({ userId }) => userId === owner)!.name,
      callLastsTime: (index * 37) % 600,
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
