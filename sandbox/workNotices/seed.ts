import { MessageCategoryType, MessageWorkType } from '../../app/im/syncTypes';
import type { School } from '../school';
import { membersOf, organisationsOf, withChildren } from '../school/membership';
import type { World } from '../world';
import { workNotices } from '.';
import { type DatedNotice, noticesOfApproval, toldOfApprovals } from './approvals';
import { noticesOfAttendance } from './attendance';
import { noticesOfShares } from './cloud-disk';
import { noticesOfLeads } from './leads';
import { noticesOfLessons } from './lessons';
import { noticesOfOrders } from './orders';
import { noticesOfParents } from './parents';
import { noticesOfPersonnel } from './personnel';
import { noticesOfStudents } from './studentHistory';
import { noticesOfTasks } from './tasks';
import { noticesOfTimetables } from './timetables';
import { noticesOfVisits } from './visits';

const DAY = 24 * 60 * 60 * 1000;
const MOST = 60;

/** The head of an institution hears of every new colleague in its campuses, one every few days until `end`. */
function newColleagues(school: School, end: number): DatedNotice[] {
  return school.institutions.flatMap(({ id: tenantId, mainAdmin }) => {
    const campuses = school.organisations.filter((org) => org.tenantId === tenantId && org.isCampus && org.parentId);
    return campuses.slice(0, 1).flatMap(({ id: orgId }) =>
      membersOf(school, tenantId, withChildren(school, orgId)).map(({ person, name, positions }, index) => ({
        id: `joined-${orgId}-${person.userId}`,
        at: end - (index * 3 + 1) * DAY,
        notice: {
          to: mainAdmin,
          orgId,
          workType: MessageWorkType.READ_ONLY,
          category: MessageCategoryType.PERSONNEL_SERVICE,
          functionName: '组织架构',
          icon: 'staff' as const,
          title: '新同事加入',
          alert: [`姓名：${name}`, `岗位：${positions[0].title}`],
          isRead: index > 0,
        },
      })),
    );
  });
}

/** All that the school's example data has to tell, the oldest first. */
function noticesOf(school: School) {
  const ofApprovals = school.approvals.flatMap((approval) => noticesOfApproval(school, approval));
  const end = Math.max(...ofApprovals.map(({ at }) => at));
  for (const { at, notice } of ofApprovals) notice.isRead ??= at < end - 7 * DAY;
  return [
    ...ofApprovals,
    ...newColleagues(school, end),
    ...noticesOfShares(school),
    ...noticesOfLeads(school),
    ...noticesOfParents(school),
    ...noticesOfStudents(school),
    ...noticesOfOrders(school),
    ...noticesOfTimetables(school),
    ...noticesOfLessons(school),
    ...noticesOfVisits(school),
    ...noticesOfAttendance(school),
    ...noticesOfPersonnel(school),
    ...noticesOfTasks(school),
  ].sort((one, other) => one.at - other.at);
}

/** What the staff have heard until now: of each organisation at most the newest. */
export function seedWorkNotices(world: World) {
  const { school } = world;
  const { channelOf, tell } = workNotices(world);
  for (const { userId } of school.people) for (const { id } of organisationsOf(school, userId)) channelOf(userId, id);

  const all = noticesOf(school);
  for (const { id } of all) toldOfApprovals(world).add(id);
  const now = Date.now();
  const byChannel = new Map<string, DatedNotice[]>();
  for (const dated of all) {
    const { id } = channelOf(dated.notice.to, dated.notice.orgId);
    byChannel.set(id, [...(byChannel.get(id) ?? []), dated]);
  }
  for (const told of byChannel.values())
    told.slice(-MOST).forEach(({ id, at, notice }, index) => {
      tell(notice, { id, timestamp: Math.min(at, now - (MOST - index) * 1000) });
    });
}

interface Wish {
  to: string;
  functionId?: string;
  /** In one organisation; otherwise in any. */
  orgId?: string;
}

/** Tells somebody once more of what they heard last of this kind. */
export function tellAgain(world: World, { to, functionId = '', orgId }: Wish) {
  const last = noticesOf(world.school).findLast(
    ({ notice }) => notice.to === to && (notice.functionId ?? '') === functionId && (!orgId || notice.orgId === orgId),
  );
  if (!last) throw new Error('There is no such notice for this person');
  return workNotices(world).tell({ ...last.notice, isRead: false });
}
