import type { SchoolScheduleRow } from './CourseSearchApi';
import type { TimeRange } from './weeks';

export interface TeacherDayLesson extends Pick<
  SchoolScheduleRow,
  'scheduleId' | 'courseName' | 'status' | 'subject' | 'groupId' | 'groupName' | 'studentNames'
> {
  /** One for each of its slots. */
  timeArr: TimeRange[];
}

export interface TeacherDaySchedule {
  teacherId?: string;
  teacherName?: string;
  /** One for each slot that is taken. */
  timeRanges: TimeRange[];
  timeCount: number;
  scheduleArr: TeacherDayLesson[];
}

/** The slots of a school day, put together by teacher and lesson, each in the order of its first slot. */
export function mergeSchoolSchedule(rows: SchoolScheduleRow[] = []): TeacherDaySchedule[] {
  const teachers = new Map<string | undefined, TeacherDaySchedule & { lessons: Map<string, TeacherDayLesson> }>();
  for (const { teacherId, teacherName, startTime, endTime, ...lesson } of rows) {
    const time = { startTime, endTime };
    let teacher = teachers.get(teacherId);
    if (!teacher)
      teachers.set(teacherId, (teacher = { teacherId, teacherName, timeRanges: [], timeCount: 0, scheduleArr: [], lessons: new Map() }));
    teacher.timeCount = teacher.timeRanges.push(time);
    const known = teacher.lessons.get(lesson.scheduleId);
    if (known) {
      known.timeArr.push(time);
      continue;
    }
    const { scheduleId, courseName, status, subject, groupId, groupName, studentNames } = lesson;
    const entry = { scheduleId, timeArr: [time], courseName, status, subject, groupId, groupName, studentNames };
    teacher.lessons.set(scheduleId, entry);
    teacher.scheduleArr.push(entry);
  }
  return [...teachers.values()].map(({ lessons: _, ...teacher }) => teacher);
}
