import type {
  ClassGroupRecord,
  ClassGroupRequest,
  GroupOrder,
  GroupStudent,
  GroupStudentRequest,
} from '../../../app/screens/timetables/scheduling/api';
import { grades } from '../../school/grades';
import { withChildren } from '../../school/membership';
import type { ClassGroup } from '../../school/timetables/groups';
import { hoursLeft } from '../../school/timetables/planning';
import { type Call, type Endpoints, pageOf, type Place } from '../endpoint';
import { peopleOf } from '../names';
import { dutyTeamOf } from '../students/students';
import { dayOf, refuse } from './access';

const nameMap = <Item extends { name: string }>(items: Item[], idOf: (item: Item) => string) =>
  new Map(items.map((item) => [idOf(item), item.name]));

/** The class groups of the current organisation and of the campuses below it. */
export function groupsOf({ world: { school }, orgId }: Call) {
  const orgs = withChildren(school, orgId);
  return school.timetable.groups.filter((group) => orgs.has(group.orgId));
}

export function groupOf(call: Call, id: string) {
  const group = groupsOf(call).find((one) => one.id === id);
  if (!group) throw refuse('该班组不存在或已删除');
  return group;
}

const isOver = ({ scheduleDateEnd }: ClassGroup, today: string) => !!scheduleDateEnd && scheduleDateEnd < today;

const orders: Record<GroupOrder, (one: Listed, other: Listed) => number> = {
  allocTimeASC: (one, other) => one.group.allocatedAt.localeCompare(other.group.allocatedAt),
  allocTimeDESC: (one, other) => other.group.allocatedAt.localeCompare(one.group.allocatedAt),
  residueSchedulePeriodASC: (one, other) => one.left - other.left,
  residueSchedulePeriodDESC: (one, other) => other.left - one.left,
};

interface Listed {
  group: ClassGroup;
  left: number;
  isOpen: boolean;
}

/** Whether a group may have lessons on one of the filter's days. */
const isValidIn = ({ scheduleDateStart, scheduleDateEnd }: ClassGroup, start?: string, end?: string) =>
  (!start && !end) ||
  (!!scheduleDateStart && !!scheduleDateEnd && (!end || scheduleDateStart <= dayOf(end)) && (!start || scheduleDateEnd >= dayOf(start)));

function listGroups(call: Call<ClassGroupRequest & Place>) {
  const { world, body } = call;
  const { school } = world;
  const { orders: order = 'allocTimeDESC', enableScheduling, studentGroupType, hasTeacher, subjects = [] } = body;
  const { scheduleDateStart, scheduleDateEnd, residueSchedulePeriodMin = 0, residueSchedulePeriodMax = Infinity } = body;
  const hours = hoursLeft(school);
  const students = nameMap(school.students, ({ id }) => id);
  const teachers = nameMap(peopleOf(call), ({ userId }) => userId);
  const today = dayOf(undefined);

  const has = (text: string | undefined, names: (string | undefined)[]) => !!text && names.some((name) => name?.includes(text));
  const isSearched = !!(body.studentGroupName || body.studentName || body.teacherName);
  const isFound = ({ name, members, teachers: own }: ClassGroup) =>
    !isSearched ||
    has(body.studentGroupName, [name]) ||
    has(
      body.studentName,
      members.map(({ studentId }) => students.get(studentId)),
    ) ||
    has(
      body.teacherName,
      own.map((userId) => teachers.get(userId)),
    );

  const rows = groupsOf(call)
    .filter(
      (group) =>
        (!studentGroupType || (studentGroupType === 1) === (group.members.length === 1)) &&
        (hasTeacher === undefined || !!hasTeacher === group.teachers.length > 0) &&
        (!subjects.length || subjects.includes(group.subject)) &&
        isValidIn(group, scheduleDateStart as string, scheduleDateEnd as string) &&
        isFound(group),
    )
    .map((group): Listed => {
      const left = hours.ofGroup(group);
      return { group, left, isOpen: left > 0 && !isOver(group, today) };
    })
    .filter(
      ({ left, isOpen }) =>
        left >= residueSchedulePeriodMin &&
        left <= residueSchedulePeriodMax &&
        (enableScheduling === undefined || !!enableScheduling === isOpen),
    )
    .sort(orders[order]);

  const { total, data } = pageOf(rows, body);
  return {
    total,
    data: data.map(({ group, left, isOpen }): ClassGroupRecord => {
      const { id, sn, name, periodCardName, subject, scheduleDateStart: start, scheduleDateEnd: end } = group;
      return {
        ...{ id, sn, name, periodCardName, subject, scheduleDateStart: start, scheduleDateEnd: end },
        enableScheduling: isOpen,
        studentNames: group.members.map(({ studentId }) => students.get(studentId)!),
        teachers: group.teachers.map((userId) => ({ id: userId, name: teachers.get(userId)! })),
        residueSchedulePeriod: left,
      };
    }),
  };
}

/** Class groups with what can still be planned for them. */
export const groups: Endpoints = {
  'POST api/timetable/schedule/group': listGroups,

  'POST api/timetable/schedule/group/student'(call: Call<GroupStudentRequest & Place>) {
    const { studentGroupId, studentName = '', schoolName = '' } = call.body;
    const group = groupOf(call, studentGroupId);
    const hours = hoursLeft(call.world.school);
    const byId = new Map(call.world.school.students.map((student) => [student.id, student]));
    const found = group.members
      .map((member) => ({ ...member, student: byId.get(member.studentId)! }))
      .filter(
        ({ student }) =>
          (!studentName && !schoolName) ||
          (!!studentName && student.name.includes(studentName)) ||
          (!!schoolName && student.school.includes(schoolName)),
      );
    const { total, data } = pageOf(found, call.body);
    return {
      total,
      data: data.map(({ student, cardId }): GroupStudent => {
        const left = hours.ofCard(cardId);
        return {
          studentId: student.id,
          studentName: student.name,
          gender: student.gender,
          gradeName: grades.find(({ id }) => id === student.grade)?.value ?? '',
          schoolName: student.school,
          periodCardName: group.periodCardName,
          enableScheduling: left > 0 && !isOver(group, dayOf(undefined)),
          residueSchedulePeriod: left,
          duties: dutyTeamOf(call, student) as GroupStudent['duties'],
        };
      }),
    };
  },

  'GET api/student-group': (call: Call<unknown, { id: string }>) => ({
    residueEnableSchedulePeriod: hoursLeft(call.world.school).ofGroup(groupOf(call, call.query.id)),
  }),
};
