import type { CallContact, ContentChange } from '../../../app/services/calls/CallRecord';
import type { CallContent } from '../../../app/services/calls/PhoneCallRecord';
import { OUTGOING, type PhoneCall } from '../../school/calls/phoneCalls';
import { type Call, type Endpoints, Refused } from '../endpoint';
import { nameOf } from '../names';
import { mayEdit, phoneCallOf, whomOf } from './phoneCalls';

type Whom = Pick<PhoneCall, 'familyId' | 'studentId'>;

/** What the app reports of a call that was made with the phone's own dialler. */
interface LocalCall extends Whom {
  toPhone: string;
  callee?: string;
  duration?: number | string;
  beginTime?: string;
}

function keepLocalCall(call: Call<LocalCall>) {
  const { toPhone: phone, callee, duration = 0, beginTime: createdAt = new Date().toISOString() } = call.body;
  const { phoneCalls } = call.world.school;
  phoneCalls.push({
    ...whomOf(call, call.body),
    ...{ id: `call-${phoneCalls.length + 1}`, userId: call.user.userId, orgId: call.orgId, isLocal: true },
    ...{ callType: OUTGOING, phone, callee, createdAt, seconds: Number(duration) },
  });
}

/** The centre has kept a call of a seat since it began to ring. The app says whom it was with. */
function nameParty(call: Call<Pick<CallContact, 'cusData' | 'callee'> & Whom>) {
  const { cusData, callee } = call.body;
  const phoneCall = phoneCallOf(call, cusData);
  if (phoneCall.userId !== call.user.userId) throw new Refused('只能关联自己的通话');
  Object.assign(phoneCall, whomOf(call, call.body), callee && { callee });
}

function contentOf(call: Call<unknown, { id: string }>): CallContent {
  const { id, phone: toPhone, userId, nextContactTime, content: callContent } = phoneCallOf(call, call.query.id);
  return { id, toPhone, operator: nameOf(call, userId), nextContactTime, callContent };
}

function changeContent(call: Call<ContentChange>) {
  const { id, callContent, nextContactTime } = call.body;
  const phoneCall = phoneCallOf(call, id);
  if (!mayEdit(call, phoneCall)) throw new Refused('没有权限修改该通话内容');
  // The app can't send an empty text: one blank stands for it.
  phoneCall.content = callContent.trim();
  phoneCall.nextContactTime = nextContactTime ?? phoneCall.nextContactTime;
}

/** Whom calls were with, and what was said. */
export const contents: Endpoints = {
  'POST api/family/person/user-call': keepLocalCall,
  'POST api/family/person/call': keepLocalCall,
  'POST api/my/student/user-call': keepLocalCall,
  'POST api/my/student/call-back/add': (call: Call<Omit<LocalCall, 'toPhone'> & { phone: string; parent?: string }>) =>
    keepLocalCall({ ...call, body: { ...call.body, toPhone: call.body.phone, callee: call.body.parent } }),

  'POST api-hz/call/callRelate': nameParty,
  'POST api/family/person/user-contact': nameParty,
  'POST api/my/student/user-contact': nameParty,

  'GET api/family/person/user-contact': contentOf,
  'GET api/my/student/user-contact': contentOf,
  'PUT api/family/person/user-contact': changeContent,
  'PUT api/my/student/user-contact': changeContent,
};
