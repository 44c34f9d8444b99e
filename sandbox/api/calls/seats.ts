import type { CallDeploy } from '../../../app/services/calls/callSeat';
import { accountOf, callCentre, SEAT_PASSWORD } from '../../callCentre';
import type { Call, Endpoints } from '../endpoint';
import { ownPost } from '../visibility';

/** Only those who win parents for the school have an outbound number, and only in the first institution. */
const hasNumber = (call: Call) =>
  call.tenantId === 't1' &&
  ownPost(call).titles.some((title) => /顾问|主管|校长/.test(title)) &&
  !callCentre(call.world).withoutNumber.has(call.user.userId);

/** What a seat needs to sign in. */
export const seats: Endpoints = {
  'GET api-hz/call/getStaffStatus': hasNumber,

  'GET api-hz/call/getDeploy'(call): CallDeploy | null {
    if (!hasNumber(call)) return null;
    const { hostname, port } = new URL(call.origin);
    return {
      sipAccount: accountOf(call.world, call.user.userId, call.orgId),
      sipPwd: SEAT_PASSWORD,
      sipServer: hostname,
      sipPort: port || '80',
    };
  },
};
