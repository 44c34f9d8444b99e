import dayjs from 'dayjs';
import { MessageCategoryType, MessageWorkType } from '../../app/im/syncTypes';
import { FunctionIds } from '../../app/screens/workbench/notices/FunctionIds';
import { VisitListType } from '../../app/services/visits/VisitRecord';
import type { Call } from '../api/endpoint';
import type { School } from '../school';
import { heardIn } from '../school/membership';
import type { Visit } from '../school/visits/visits';
import type { World } from '../world';
import { type WorkNotice, workNotices } from '.';
import type { DatedNotice } from './approvals';

const timeOf = (time?: string) => dayjs(time).format('YYYY/MM/DD HH:mm');

/** The inviter hears that a parent has come, or will come soon. */
function noticeOf(school: School, to: string, { familyId, status, promiseDateTime, arrivedDateTime }: Visit): WorkNotice {
  const family = school.families.find(({ id }) => id === familyId)!;
  const hasCome = status === VisitListType.visit;
  return {
    to,
    orgId: heardIn(school, to, family.orgId),
    workType: MessageWorkType.CHECK_DETAIL,
    category: MessageCategoryType.CUSTOMER_MANAGEMENT,
    functionName: '我的到访',
    icon: 'parents',
    title: hasCome ? '家长到访' : '家长预约到访',
    alert: [
      hasCome ? '您邀约的家长已到访' : '您邀约的家长即将到访',
      `家长：${family.name}`,
      hasCome ? `到访时间：${timeOf(arrivedDateTime)}` : `预约时间：${timeOf(promiseDateTime)}`,
    ],
    functionId: hasCome ? FunctionIds.PARENT_VISIT : FunctionIds.PARENT_APPOINTMENT_VISIT,
  };
}

export function remindOfVisit(world: World, visit: Visit) {
  if (visit.inviter) workNotices(world).tell(noticeOf(world.school, visit.inviter, visit));
}

/** The colleague who received the parent knows already. */
export function tellOfVisit({ world, user }: Pick<Call, 'world' | 'user'>, visit: Visit) {
  if (visit.inviter !== user.userId) remindOfVisit(world, visit);
}

const TOLD = 2;

/** Each inviter has heard of the last parents who came, and of those who come today. */
export function noticesOfVisits(school: School): DatedNotice[] {
  const now = new Date().toISOString();
  const isToday = (time?: string) => dayjs(time).isSame(dayjs(), 'day');
  const told = new Map<string, number>();
  return school.visits
    .filter(
      ({ status, promiseDateTime }) => status === VisitListType.visit || (status === VisitListType.reservation && isToday(promiseDateTime)),
    )
    .map((visit) => ({ visit, at: visit.arrivedDateTime ?? [visit.createdAt, now].sort()[0] }))
    .sort((one, other) => other.at.localeCompare(one.at))
    .flatMap(({ visit, at }) => {
      const key = `${visit.inviter} ${visit.status}`;
      const count = told.get(key) ?? 0;
      told.set(key, count + 1);
      if (!visit.inviter || count >= TOLD) return [];
      return { id: `visit-${visit.id}`, at: Date.parse(at), notice: noticeOf(school, visit.inviter, visit) };
    });
}
