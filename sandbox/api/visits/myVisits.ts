import { ResponseErrorCode } from '../../../app/services/http/refusal';
import type {
  ChangedAppointment,
  ConsultPlanApply,
  MyVisitListFilter,
  NewAppointment,
  VisitChannel,
  VisitParent,
} from '../../../app/services/visits/MyVisitApi';
import { OTHER_PURPOSE, VisitListType } from '../../../app/services/visits/VisitRecord';
import { visitChannels } from '../../school/visits/channels';
import { childOf, type Visit } from '../../school/visits/visits';
import { submitForm } from '../approvals/formSubmission';
import { type Call, type Endpoints, pageOf, Refused } from '../endpoint';
import { toStudentRecord } from '../students/studentRights';
import { familiesOf, familyOf, looksAfter } from '../visibility';
import { channelOf } from './channelOf';
import { findVisits, mayChange, rightsOf, toMyVisit, visitOf } from './records';

/** The page itself tells the user. */
const refuse = (message: string) => new Refused(message, ResponseErrorCode.PAGE_HANDLE);

function openAppointment(call: Call, id: string) {
  const visit = visitOf(call, id);
  if (!mayChange(call, visit)) throw new Refused('只有邀约人或家长的负责人、共享人可以操作');
  if (visit.status !== VisitListType.reservation) throw new Refused('该预约已结束');
  return visit;
}

/** A consultation plan becomes a record of its own. It is about the parent. */
function keepPlan(call: Call, familyId: string, apply: ConsultPlanApply) {
  if (apply.formInstFuncRelDto.recordId !== familyId) throw refuse('咨询预案与家长不一致，请重新填写');
  return submitForm(call, apply).formId;
}

const childrenOf = (call: Call, familyId: string) => call.world.school.students.filter((student) => student.familyId === familyId);

function childWith(call: Call, familyId: string, id?: string) {
  const child = childrenOf(call, familyId).find((student) => student.id === id);
  if (id && !child) throw new Refused('该学员不属于此家长');
  return child;
}

/** The inviter's own appointments, and what is chosen for them. */
export const myVisits: Endpoints = {
  'GET api/config/visit-channel/visible': ({ query: { name = '' } }: Call<unknown, { name?: string }>): VisitChannel[] =>
    visitChannels.filter((channel) => channel.isVisible && channel.name.includes(name)).map(({ id, name: text }) => ({ id, name: text })),

  /** All at once: the picker has no pages. */
  'GET api/family/person/list'(call: Call<unknown, { namePhone?: string }>) {
    const { namePhone = '' } = call.query;
    const data = familiesOf(call)
      .filter((family) => looksAfter(family, call.user.userId) && (family.name.includes(namePhone) || family.phone.includes(namePhone)))
      .map(({ id, name, phone, avatar }): VisitParent => ({ id, name, phone, avatar }));
    return { total: data.length, data };
  },

  'GET api/family/person/stu'(call: Call<unknown, { id: string; name?: string }>) {
    const { id, name = '' } = call.query;
    const children = childrenOf(call, familyOf(call, id).id).filter((student) => student.name.includes(name));
    return { data: children.map((student) => toStudentRecord(call, student)) };
  },

  'POST api/visit/my-visit/list'(call: Call<MyVisitListFilter & { page: number; size: number }>) {
    const { startDateTime: start, endDateTime: end, ...filter } = call.body;
    const own = findVisits(call, { ...filter, start, end }, ({ inviter }) => inviter === call.user.userId);
    const { total, data } = pageOf(own, call.body);
    return { total, data: data.map((visit) => toMyVisit(call, visit)) };
  },

  'POST api/visit/my-visit'(call: Call<NewAppointment>) {
    const { pubFamilyId, stuId, configVisitChannelId, inviteDateTime, escortType, visitingPurpose, visitingPurposeRecord, apply } =
      call.body;
    const { visits } = call.world.school;
    const family = familyOf(call, pubFamilyId);
    if (!looksAfter(family, call.user.userId)) throw refuse('只有家长的负责人和共享人可以邀约');
    const promiseDateTime = new Date(inviteDateTime).toISOString();
    const channel = channelOf(configVisitChannelId);
    const child = childWith(call, family.id, stuId);
    visits.push({
      id: `appointment-${Date.now()}-${visits.length}`,
      familyId: family.id,
      status: VisitListType.reservation,
      ...childOf(child),
      inviter: call.user.userId,
      ...{ channel, escortType, visitingPurpose, visitingPurposeRecord, promiseDateTime },
      createdAt: new Date().toISOString(),
      approveId: apply && keepPlan(call, family.id, apply),
    });
  },

  'PUT api/visit/my-visit'(call: Call<ChangedAppointment>) {
    const { id, stuId, configVisitChannelId, inviteDateTime, escortType, visitingPurpose, ...more } = call.body;
    const visit = openAppointment(call, id);
    const child = childWith(call, visit.familyId, stuId);
    const { stuName, stuGender, stuGrade, stuSchool } = more;
    // The app sends a purpose that nobody has touched without its text.
    const typed = visitingPurpose === OTHER_PURPOSE ? (more.visitingPurposeRecord ?? visit.visitingPurposeRecord) : undefined;
    Object.assign(visit, {
      channel: channelOf(configVisitChannelId),
      escortType,
      visitingPurpose,
      visitingPurposeRecord: typed,
      promiseDateTime: new Date(inviteDateTime).toISOString(),
      ...(child && { stuName, stuGender, stuGrade, stuSchool }),
    } satisfies Partial<Visit>);
  },

  'POST api/visit/my-visit/approve'(call: Call<{ id: string; apply: ConsultPlanApply }>) {
    const visit = visitOf(call, call.body.id);
    if (!mayChange(call, visit)) throw refuse('只有邀约人或家长的负责人、共享人可以操作');
    if (rightsOf(call, visit).approveId) throw refuse('该预约已有咨询预案');
    visit.approveId = keepPlan(call, visit.familyId, call.body.apply);
  },

  'DELETE api/visit/my-visit'(call: Call<unknown, { id: string }>) {
    const { visits } = call.world.school;
    visits.splice(visits.indexOf(openAppointment(call, call.query.id)), 1);
  },

  'POST api/visit/my-visit/absent'(call: Call<{ id: string }>) {
    openAppointment(call, call.body.id).status = VisitListType.miss;
  },
};
