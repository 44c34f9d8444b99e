import type { TeacherLessonDetail } from '../../../app/services/timetables/CourseSearchApi';
import type { CourseStatus } from '../../../app/services/timetables/CourseStatus';
import { type Lesson, lessonStates } from '../../school/timetables/lessons';
import { slotsOf } from '../../school/timetables/slots';
import type { Call } from '../endpoint';
import { nameOf } from '../names';
import { refuse } from './access';

/** A lesson of the institution, also of a colleague from another campus whose week is looked at. */
export function lessonOf({ world, tenantId }: Call, id: string) {
  const lesson = world.school.timetable.lessons.find((one) => one.id === id && one.tenantId === tenantId);
  if (!lesson) throw refuse('该课程不存在或已删除');
  return lesson;
}

/** The slots that a lesson takes, in order. */
export const timesOf = ({ tenantId, sequences }: Lesson) =>
  slotsOf(tenantId)
    .filter(({ sequence }) => sequences.includes(sequence))
    .map(({ startTime, endTime }) => ({ startTime, endTime }));

/** What every sheet says of a lesson. */
export function detailOf(call: Call, lesson: Lesson): Required<TeacherLessonDetail> & { status: CourseStatus } {
  const { students, timetable } = call.world.school;
  const { sn, name, periodCardName, subject } = timetable.groups.find(({ id }) => id === lesson.groupId)!;
  return {
    ...{ scheduleId: lesson.id, sn, name, periodCardName, subject },
    scheduleTimes: timesOf(lesson),
    status: lessonStates()(lesson),
    studentNames: lesson.children.map(({ studentId }) => students.find(({ id }) => id === studentId)!.name),
    teacherName: nameOf(call, lesson.teacherId) ?? '',
    schedulePerson: nameOf(call, lesson.scheduledBy),
  };
}
