import type { CallDeploy } from '../../../app/services/calls/callSeat';
import { accountOf, SEAT_PASSWORD } from '../../callCentre';
import { holdsNumber } from '../../school/personnel/departure';
import type { Call, Endpoints } from '../endpoint';
import { ownPost } from '../visibility';

const hasNumber = (call: Call) => !!ownPost(call).titles.length && holdsNumber(call.world.school, call.tenantId, call.user.userId);

/** What a seat needs to sign in. */
export const seats: Endpoints = {
  'GET api-hz/call/getStaffStatus': (call: Call<unknown, { userId?: string }>) =>
    call.query.userId ? holdsNumber(call.world.school, call.tenantId, call.query.userId) : hasNumber(call),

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
