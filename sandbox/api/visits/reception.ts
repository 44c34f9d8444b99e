import dayjs from 'dayjs';
import { RegExp } from '../../../app/services/utils/RegExp';
import type { Arrival, VisitListFilter, WalkIn } from '../../../app/services/visits/VisitManageApi';
import { VisitListType } from '../../../app/services/visits/VisitRecord';
import { receivesVisitors } from '../../school/visits/functions';
import type { Visit } from '../../school/visits/visits';
import { tellOfVisit } from '../../workNotices/visits';
import { type Call, type Endpoints, pageOf, Refused } from '../endpoint';
import { enterFamily, familyWithPhone } from '../parents/leadEntry';
import { countWork } from '../tasks/progress';
import { ownPost, requireStaff } from '../visibility';
import { channelOf } from './channelOf';
import { findVisits, toVisitRecord, visitOf } from './records';

/** Refuses callers who neither work at the front desk nor lead it. */
function requireReception(call: Call) {
  if (!receivesVisitors(ownPost(call))) throw new Refused('只有前台可以操作');
}

/** The parent as the library knows them. Somebody new enters it, and nobody looks after them yet. */
function welcome(call: Call<WalkIn>) {
  const { phone, pubFamilyName: name, intoFrom, stuSchool, stuGrade: intentionGrade } = call.body;
  const known = familyWithPhone(call, phone);
  if (known) return known;
  // Landline numbers are not looked up, so nobody was asked for a source.
  if (!intoFrom && RegExp.mobilePhone.test(phone)) throw new Refused('请选择信息来源');
  return enterFamily({ ...call, body: { name, phone, infoFrom: intoFrom ?? '', stuSchool, intentionGrade } });
}

/** A visit brings on the targets of whoever invited the parent, and of whoever receives them. */
function count({ world, user }: Call, { inviter }: Visit, visits = 1) {
  countWork(world, inviter, '到访记录', visits);
  countWork(world, user.userId, '接待记录', visits);
}

/** How parents are received. */
export const reception: Endpoints = {
  'POST api/visit/manage/list'(call: Call<VisitListFilter & { page: number; size: number }>) {
    requireReception(call);
    const { beginDate: start, endDate: end, ...filter } = call.body;
    const { total, data } = pageOf(findVisits(call, { ...filter, start, end }), call.body);
    return { total, data: data.map((visit) => toVisitRecord(call, visit)) };
  },

  'POST api/visit/manage/direct'(call: Call<WalkIn>) {
    requireReception(call);
    const { inviterId, configVisitChannelId, visitingPurpose, visitingPurposeRecord, escortType } = call.body;
    const { stuName, stuGender, stuSchool, stuGrade } = call.body;
    if (inviterId) requireStaff(call, [inviterId]);
    const channel = channelOf(configVisitChannelId);
    const family = welcome(call);
    const { visits } = call.world.school;
    const now = new Date().toISOString();
    const visit: Visit = {
      id: `walk-in-${Date.now()}-${visits.length}`,
      familyId: family.id,
      status: VisitListType.visit,
      ...{ stuName, stuGender, stuSchool, stuGrade, channel, escortType, visitingPurpose, visitingPurposeRecord },
      inviter: inviterId,
      arrivedDateTime: now,
      createdAt: now,
    };
    visits.push(visit);
    count(call, visit);
    tellOfVisit(call, visit);
  },

  /** The app leaves out what is empty: a missing name or school was cleared. The list of grades may just not have loaded. */
  'PUT api/visit/manage/confirm'(call: Call<Arrival>) {
    requireReception(call);
    const { id, name, school, gender, grade, escortType } = call.body;
    const visit = visitOf(call, id);
    if (visit.status === VisitListType.visit) throw new Refused('该预约已确认到访');
    if (visit.status === VisitListType.miss) throw new Refused('该预约已标记为爽约');
    Object.assign(visit, {
      status: VisitListType.visit,
      arrivedDateTime: new Date().toISOString(),
      escortType,
      stuName: name,
      stuSchool: school,
      stuGender: gender ?? visit.stuGender,
      stuGrade: grade ?? visit.stuGrade,
    } satisfies Partial<Visit>);
    count(call, visit);
    tellOfVisit(call, visit);
  },

  'POST api/visit/manage/receptionist'(call: Call<{ id: string; userId: string }>) {
    requireReception(call);
    requireStaff(call, [call.body.userId]);
    visitOf(call, call.body.id).receptionist = call.body.userId;
  },

  /** An appointment waits for the parent again; of somebody who just walked in nothing is left. */
  'POST api/visit/manage/cancel'(call: Call<{ id: string }>) {
    requireReception(call);
    const visit = visitOf(call, call.body.id);
    if (visit.status !== VisitListType.visit) throw new Refused('该到访已撤销');
    if (!dayjs(visit.arrivedDateTime).isSame(dayjs(), 'day')) throw new Refused('只能撤销当天的到访');
    const { visits } = call.world.school;
    count(call, visit, -1);
    if (visit.promiseDateTime) Object.assign(visit, { status: VisitListType.reservation, arrivedDateTime: undefined });
    else visits.splice(visits.indexOf(visit), 1);
  },
};
