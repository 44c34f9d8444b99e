import dayjs from 'dayjs';
import { StuSignedType } from '../../../app/services/students/StudentRecord';
import { userIdOf } from '../people';
import type { Student } from '../students/students';
import type { ClassGroup } from '../timetables/groups';
import type { Lesson } from '../timetables/lessons';
import type { Timetable } from '../timetables/planning';

interface Trial {
  name: string;
  subject: string;
  count: number;
  /** By place in the school's list; the smaller one still has no teacher. */
  teacher?: number;
  sequence: number;
}

const HEAD = 1;

const trials: Trial[] = [
  { name: '口语试听课', subject: '英语', count: 4, sequence: 6 },
  { name: '新春开放日公开课', subject: '数学', count: 200, teacher: HEAD, sequence: 9 },
];

/** Today families who have bought nothing yet can look at lessons, which cost them nothing. */
export function addTrials({ groups, lessons }: Timetable, students: Student[]) {
  const guests = students.filter(({ signedStatus, orgId }) => signedStatus === StuSignedType.unContract && orgId.startsWith('t1'));
  trials.forEach(({ name, subject, count, teacher, sequence }, index) => {
    const children = guests.slice(-count).map(({ id: studentId }) => ({ studentId, cardId: '' }));
    const teachers = teacher ? [userIdOf(teacher)] : [];
    const group: ClassGroup = {
      ...{ id: `trial-${index + 1}`, sn: `ST${String(index + 1).padStart(5, '0')}`, name, subject },
      ...{ tenantId: 't1', orgId: 't1-o-2', periodCardName: '试听课', members: children, teachers, owner: userIdOf(HEAD) },
      allocatedAt: dayjs().subtract(1, 'year').toISOString(),
    };
    const lesson: Lesson = {
      ...{ id: `lesson-${group.id}`, groupId: group.id, tenantId: group.tenantId, teacherId: teachers[0] },
      ...{ day: dayjs().format('YYYY-MM-DD'), sequences: [sequence], hours: 0, scheduledBy: group.owner },
      children: children.map((child) => ({ ...child })),
    };
    groups.push(group);
    lessons.push(lesson);
  });
}
