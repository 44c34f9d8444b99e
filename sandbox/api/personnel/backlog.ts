import dayjs from 'dayjs';
import type { BacklogFilter, BacklogReply, DepartureConfirmation, EntryConfirmation } from '../../../app/services/personnel/PersonnelApi';
import { PersonnelStatus } from '../../../app/services/personnel/PersonnelStatus';
import { takeOutOfStaffGroup } from '../../messaging/staffGroup';
import { membersOf, withChildren } from '../../school/membership';
import { rootOf } from '../../school/organisations';
import { fileOf } from '../../school/personnel';
import { backlogOf } from '../../school/personnel/backlog';
import { duties, leave } from '../../school/personnel/departure';
import { managesStaff } from '../../school/personnel/functions';
import { workNotices } from '../../workNotices';
import { type Call, type Endpoints, pageOf, type Place, Refused } from '../endpoint';
import { ownPost } from '../visibility';
import { managedCampus } from './access';

/** The entries of people who work in the current organisation or below it. */
function openEntries({ world: { school }, tenantId, orgId }: Call) {
  const ids = withChildren(school, orgId);
  const staff = new Set(school.positions.filter((position) => ids.has(position.orgId)).map(({ userId }) => userId));
  return backlogOf(school, tenantId).filter(({ userId }) => staff.has(userId));
}

function entryOf(call: Call, id: string, type?: PersonnelStatus) {
  managedCampus(call);
  const entry = openEntries(call).find((one) => one.id === id && (!type || one.type === type));
  if (!entry) throw new Refused('该待办事项已处理');
  return entry;
}

const checkDay = (date: string) => {
  if (!date || dayjs(date).isAfter(dayjs(), 'day')) throw new Refused('请选择正确的日期');
};

const ask = (duty: keyof typeof duties) => (call: Call<unknown, { userId: string }>) => {
  managedCampus(call);
  return duties[duty](call.world.school, call.tenantId, call.query.userId);
};

export const backlog: Endpoints = {
  'GET api-hz/personnelAgency/count': (call) => (managesStaff(ownPost(call)) ? openEntries(call).length : 0),

  'POST api-hz/personnelAgency/getList'(call: Call<BacklogFilter & Place>): BacklogReply {
    managedCampus(call);
    const { world, tenantId, body } = call;
    const members = membersOf(world.school, tenantId, withChildren(world.school, rootOf(tenantId)));
    const names = new Map(members.map(({ person, name }) => [person.userId, name]));
    const rows = openEntries(call).map(({ id, type, userId, date }) => ({ id, type, userId, date, fullName: names.get(userId)! }));
    const countOf = (type: PersonnelStatus) => rows.filter((row) => row.type === type).length;
    return {
      pageEntity: pageOf(
        rows.filter(({ type }) => !body.agencyType || type === body.agencyType),
        body,
      ),
      entryTotal: countOf(PersonnelStatus.induction),
      quitTotal: countOf(PersonnelStatus.departure),
    };
  },

  'GET api-hz/personnelAgency/getDetails': (call: Call<unknown, { id: string }>) => ({
    body: JSON.stringify(entryOf(call, call.query.id).approval.body),
  }),

  'POST api-hz/personnelAgency/confirmEntry'(call: Call<EntryConfirmation>) {
    const { school } = call.world;
    const { id, userId } = entryOf(call, call.body.id, PersonnelStatus.induction);
    checkDay(call.body.date);
    const ids = withChildren(school, rootOf(call.tenantId));
    for (const position of school.positions) if (position.userId === userId && ids.has(position.orgId)) position.onJob = true;
    fileOf(school, call.tenantId, userId).entryDate = call.body.date;
    school.personnel.confirmed.add(id);
  },

  /** What was clear when somebody looked may have changed since. */
  'POST api-hz/personnelAgency/confirmLeaving'(call: Call<DepartureConfirmation>) {
    const { world, tenantId, body } = call;
    const { id, userId } = entryOf(call, body.id, PersonnelStatus.departure);
    checkDay(body.date);
    if (Object.values(duties).some((isLeft) => isLeft(world.school, tenantId, userId)))
      throw new Refused('该员工存在待处理事项，请重新进行离职安全检测');
    const left = leave(world.school, tenantId, userId, { date: body.date, reason: body.resignation });
    for (const orgId of left) workNotices(world).close(userId, orgId);
    takeOutOfStaffGroup(world, tenantId, userId);
    world.school.personnel.confirmed.add(id);
  },

  'GET api-hz/personnelAgency/discover-approve': ask('approval'),
  'GET api/personnel/leave/discover-admin': ask('admin'),
  'GET api/personnel/leave/discover-family': ask('family'),
  'GET api/personnel/leave/discover-student': ask('student'),
  'GET api/personnel/leave/discover-course': ask('course'),
  'GET api/personnel/leave/discover-teacher': ask('teacher'),
};
