import { MessageCategoryType, MessageWorkType } from '../../app/im/syncTypes';
import { FunctionIds } from '../../app/screens/workbench/notices/FunctionIds';
import type { School } from '../school';
import { type AttendanceState, openBook, untouched } from '../school/attendance/book';
import { attendanceDayOf, type Day, daysBetween } from '../school/attendance/days';
import type { Outcome } from '../school/attendance/outcome';
import { heardIn, membersOf, withChildren } from '../school/membership';
import { rootOf } from '../school/organisations';
import type { DatedNotice } from './approvals';

const HOUR = 3_600_000;

/** A missing punch at the end of work counts as forgotten after this time. */
const GRACE = HOUR;

const news = {
  go: { title: '上班忘打卡', functionId: FunctionIds.GO_WORK_FORGET_SIGN, text: '上班未打卡' },
  off: { title: '下班忘打卡', functionId: FunctionIds.OFF_WORK_FORGET_SIGN, text: '下班未打卡' },
  all: { title: '全天忘打卡', functionId: FunctionIds.ALL_DAY_FORGET_SIGN, text: '全天未打卡' },
};

/** What somebody has forgotten until now, with the moment at which it was sure. */
function forgotten({ plan, isExpected, go, off }: Outcome, now: number, day: Day): [what: keyof typeof news, at: number] | undefined {
  if (!isExpected || !plan?.officeTime) return undefined;
  const [start, end] = [plan.officeTime, plan.closingTime!].map((clock) => Date.parse(`${day.text}T${clock}:00`));
  const [middle, left] = [(start + end) / 2, end + GRACE];
  if (now > left && !off.time) return [go.time ? 'off' : 'all', left];
  return now > middle && !go.time && !off.time ? ['go', middle] : undefined;
}

/** What the staff of an institution have forgotten on one day. */
export function forgottenPunches(school: School, tenantId: string, state: AttendanceState, day = attendanceDayOf(state.now)) {
  const book = openBook(school, tenantId, state);
  return membersOf(school, tenantId, withChildren(school, rootOf(tenantId))).flatMap((member): DatedNotice[] => {
    const { person, positions } = member;
    const [what, at] = (positions.some(({ onJob }) => onJob) && forgotten(book.outcome(member, day), state.now, day)) || [];
    if (!what) return [];
    const { title, functionId, text } = news[what];
    const notice = {
      to: person.userId,
      orgId: heardIn(school, person.userId, positions[0].orgId),
      workType: MessageWorkType.CHECK_DETAIL,
      category: MessageCategoryType.ATTENDANCE_CLOCK,
      functionName: '考勤打卡',
      icon: 'attendance',
      title,
      alert: [`日期：${day.text.replaceAll('-', '/')}`, `${text}，如已到岗请申请补卡`],
      functionId,
      functionParam: { dateTime: day.text },
    };
    return [{ id: `${functionId}-${tenantId}-${day.text}-${person.userId}`, at: at!, notice }];
  });
}

const DAYS = 14;

/** Notices of the last two weeks. The heads of institutions have deleted theirs. */
export function noticesOfAttendance(school: School): DatedNotice[] {
  const state = untouched();
  const { start } = state.opened;
  const heads = new Set(school.institutions.map(({ mainAdmin }) => mainAdmin));
  return daysBetween(start - DAYS * 24 * HOUR, start - 1).flatMap((day) =>
    forgottenPunches(school, 't1', state, day)
      .filter(({ notice }) => !heads.has(notice.to))
      .map((dated) => ({ ...dated, notice: { ...dated.notice, isRead: true } })),
  );
}
