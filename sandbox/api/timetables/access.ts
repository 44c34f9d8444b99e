import dayjs from 'dayjs';
import { ResponseErrorCode } from '../../../app/services/http/refusal';
import { isBetween } from '../../../app/services/utils/days';
import type { Post } from '../../school/functions';
import { withParents } from '../../school/membership';
import { type Call, Refused } from '../endpoint';
import { ownPost } from '../visibility';

/** A reason that the screen itself shows. */
export const refuse = (reason: string) => new Refused(reason, ResponseErrorCode.PAGE_HANDLE);

export function requirePost(call: Call, isGranted: (post: Post) => boolean) {
  if (!isGranted(ownPost(call))) throw new Refused('没有权限', ResponseErrorCode.SUB_ADMIN_AUTH);
}

/** Refuses people who do not work for the institution: they have no timetable there. */
export function requireTeacher({ world: { school }, tenantId }: Call, teacherId: string) {
  const works = school.positions.some(({ userId, orgId }) => userId === teacherId && withParents(school, orgId)[0].tenantId === tenantId);
  if (!works) throw refuse('该教师不在当前机构');
}

/** The day of a moment, as it is on the school's clock. */
export const dayOf = (time: dayjs.ConfigType) => dayjs(time).format('YYYY-MM-DD');

interface Repetition {
  weekTotal: number | string;
  weekStatus: number | string;
}

/** The days after the first one on which something is repeated: its own week counts, and `weekStatus` 1 leaves every other week out. */
export function repeatedDays(day: string, { weekTotal, weekStatus }: Repetition, most: number) {
  const total = Number(weekTotal);
  if (!(total >= 1 && total <= most)) throw refuse(`周数必须介于1~${most}之间`);
  const step = Number(weekStatus) === 1 ? 2 : 1;
  const days: string[] = [];
  for (let week = step; week < total; week += step) days.push(dayOf(dayjs(day).add(week, 'week')));
  return days;
}

/** Tells whether the lessons of a day lie between two moments. */
export function dayRange({ startDate, endDate }: { startDate: string; endDate: string }) {
  if (dayjs(startDate).isAfter(endDate)) throw refuse('结束时间不能早于开始时间');
  return (day: string) => isBetween(`${day} 12:00`, startDate, endDate);
}
