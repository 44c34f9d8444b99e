import { MsgType } from '../../../app/im/constants';
import type { RemindLaterRequest } from '../../../app/screens/workbench/notices/api';
import { organisationsOf } from '../../school/membership';
import { workNotices as notices } from '../../workNotices';
import { type Call, type Endpoints, Refused } from '../endpoint';

const MINUTE = 60_000;

/** What the caller has put aside in an organisation that they belong to. */
function putAside({ world, user }: Call, orgId: string) {
  if (!organisationsOf(world.school, user.userId).some(({ id }) => id === orgId)) throw new Refused('没有权限');
  return notices(world).putAsideBy(user.userId, orgId);
}

/** Work notices that are handled later, and reminders of them. */
export const workNotices: Endpoints = {
  'GET api-hz/message/getLaterMesList': (call: Call<unknown, { orgId: string }>) => [...putAside(call, call.query.orgId)],

  'PUT api-hz/message/processedLater'(call: Call<{ messageId: string; orgId: string }>) {
    putAside(call, call.body.orgId).add(call.body.messageId);
  },

  'PUT api-hz/message/processed'(call: Call<{ messageIds: string[]; orgId: string }>) {
    const { messageIds, orgId } = call.body;
    const waiting = putAside(call, orgId);
    for (const id of messageIds.length ? messageIds : [...waiting]) waiting.delete(id);
  },

  'POST api-hz/message/messageRemindLater'({ world, user, body }: Call<RemindLaterRequest>) {
    const { message, time, timestamp } = body;
    const isAccepted = message._lctype === MsgType.LATER_REMIND && notices(world).remind(user.userId, message, timestamp + time * MINUTE);
    if (!isAccepted) throw new Refused('该消息不存在');
  },
};
