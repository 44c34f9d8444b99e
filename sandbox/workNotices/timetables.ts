import dayjs from 'dayjs';
import { MessageCategoryType, MessageWorkType } from '../../app/im/syncTypes';
import { FunctionIds } from '../../app/screens/workbench/notices/FunctionIds';
import type { School } from '../school';
import { heardIn } from '../school/membership';
import type { ClassGroup } from '../school/timetables/groups';
import type { World } from '../world';
import { type WorkNotice, workNotices } from '.';
import type { DatedNotice } from './approvals';

const news = {
  unplanned: { functionId: FunctionIds.CLASS_NEED_ARRANGE_COURSE, title: '班组待排课', text: '没有已排的课程，请及时排课' },
  ending: { functionId: FunctionIds.COURSE_WILL_EXPIRE, title: '排课有效期即将结束', text: '排课有效期即将结束，请及时排课' },
  ended: { functionId: FunctionIds.COURSE_HAS_EXPIRED, title: '排课有效期已结束', text: '排课有效期已结束' },
};

function noticeOf(school: School, { owner, orgId, name, scheduleDateEnd }: ClassGroup, kind: keyof typeof news): WorkNotice {
  const { functionId, title, text } = news[kind];
  return {
    to: owner,
    orgId: heardIn(school, owner, orgId),
    workType: MessageWorkType.CHECK_DETAIL,
    category: MessageCategoryType.TEACHING_MANAGEMENT,
    functionName: '排课',
    icon: 'students',
    title,
    alert: [`班组：${name}`, kind === 'unplanned' ? text : `${text}（${dayjs(scheduleDateEnd).format('YYYY/MM/DD')}）`],
    functionId,
  };
}

/** Nothing is planned for a class group any more. */
export const tellOfGroup = (world: World, group: ClassGroup) => workNotices(world).tell(noticeOf(world.school, group, 'unplanned'));

const SOON = 14;

/** The leader of every class group has heard of one notice of each kind. */
export function noticesOfTimetables(school: School): DatedNotice[] {
  const { groups, lessons } = school.timetable;
  const today = dayjs().format('YYYY-MM-DD');
  const soon = dayjs().add(SOON, 'day').format('YYYY-MM-DD');
  const planned = new Set(lessons.filter(({ day }) => day >= today).map(({ groupId }) => groupId));
  const kindOf = ({ id, scheduleDateEnd: end }: ClassGroup): keyof typeof news | undefined => {
    if (end && end < today) return 'ended';
    if (end && end <= soon) return 'ending';
    return planned.has(id) ? undefined : 'unplanned';
  };
  const told = new Map<string, DatedNotice>();
  for (const group of groups) {
    const kind = kindOf(group);
    const key = `${kind}-${group.owner}`;
    if (!kind || told.has(key)) continue;
    const at = dayjs()
      .subtract(told.size + 1, 'hour')
      .valueOf();
    told.set(key, { id: `group-${key}`, at, notice: noticeOf(school, group, kind) });
  }
  return [...told.values()];
}
