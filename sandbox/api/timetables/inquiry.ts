import dayjs from 'dayjs';
import { StuSignedType } from '../../../app/services/students/StudentRecord';
import type { LessonStudentsRequest } from '../../../app/services/timetables/CourseApi';
import type { LessonStudent } from '../../../app/services/timetables/CourseRecord';
import type {
  Lesson as LessonOfToday,
  SchoolDayPage,
  SchoolDayRequest,
  SchoolScheduleRow,
  StudentLessonDetail,
} from '../../../app/services/timetables/CourseSearchApi';
import { SignInStatus } from '../../../app/services/timetables/RollCall';
import { grades } from '../../school/grades';
import { lessonStates } from '../../school/timetables/lessons';
import { hoursLeft } from '../../school/timetables/planning';
import { slotsOf } from '../../school/timetables/slots';
import { type Call, type Endpoints, pageOf, type Place } from '../endpoint';
import { attendanceIn } from '../lessons/rollCall';
import { peopleOf } from '../names';
import { studentOf, studentsOf, toStudentRecord } from '../students/studentRights';
import { dayOf, refuse, requireTeacher } from './access';
import { groupsOf } from './groups';
import { detailOf, lessonOf, timesOf } from './lessonDetails';
import { weekOf } from './weeks';

/** What the list of a lesson's students says of those who were not there. */
const absences: Partial<Record<SignInStatus, string>> = { [SignInStatus.leave]: '请假', [SignInStatus.truancy]: '旷课' };

const gradeOf = (id: string) => grades.find((grade) => grade.id === id)?.value ?? '';

/** One row for each slot of a lesson, by teacher and slot: the grid on the phone relies on this order. */
function schoolDay(call: Call<SchoolDayRequest & Place>): SchoolDayPage {
  const { date, searchCriteria, teachers, timetableStatuses = [], sequences = [], subjects = [] } = call.body;
  const { school } = call.world;
  const text = searchCriteria?.name ?? '';
  const day = dayOf(date);
  const groups = new Map(groupsOf(call).map((group) => [group.id, group]));
  const names = new Map(peopleOf(call).map(({ userId, name }) => [userId, name]));
  const studentNames = new Map(school.students.map(({ id, name }) => [id, name]));
  const statusOf = lessonStates();

  const found = school.timetable.lessons.filter((lesson) => {
    const group = lesson.day === day && groups.get(lesson.groupId);
    if (!group) return false;
    return (
      (!teachers || teachers.includes(lesson.teacherId ?? '')) &&
      (!timetableStatuses.length || timetableStatuses.includes(statusOf(lesson))) &&
      (!sequences.length || lesson.sequences.some((sequence) => sequences.includes(sequence))) &&
      (!subjects.length || subjects.includes(group.subject)) &&
      (group.name.includes(text) || !!names.get(lesson.teacherId ?? '')?.includes(text))
    );
  });
  found.sort((one, other) => (one.teacherId ?? '').localeCompare(other.teacherId ?? '') || one.sequences[0] - other.sequences[0]);

  const rows = found.flatMap((lesson): SchoolScheduleRow[] => {
    const group = groups.get(lesson.groupId)!;
    const row = {
      teacherId: lesson.teacherId,
      teacherName: names.get(lesson.teacherId ?? ''),
      scheduleId: lesson.id,
      courseName: group.periodCardName,
      status: statusOf(lesson),
      subject: group.subject,
      groupId: group.id,
      groupName: group.name,
      studentNames: lesson.children.map(({ studentId }) => studentNames.get(studentId)!),
    };
    return timesOf(lesson).map((time) => ({ ...row, ...time }));
  });
  return { ...pageOf(rows, call.body), courseTotal: found.length };
}

/** The students of a lesson. */
function studentsOfLesson(call: Call<LessonStudentsRequest & Place>) {
  const { scheduleId, name = '' } = call.body;
  const lesson = lessonOf(call, scheduleId);
  const { students, timetable } = call.world.school;
  const group = timetable.groups.find(({ id }) => id === lesson.groupId)!;
  const hours = hoursLeft(call.world.school);
  const of = attendanceIn(call, lesson);
  const rows = lesson.children
    .map(({ studentId, cardId }): LessonStudent => {
      const student = students.find(({ id }) => id === studentId)!;
      return {
        ...{ name: student.name, gender: student.gender, grade: gradeOf(student.grade) },
        periodCardName: group.periodCardName,
        attendStatus: absences[of(student.id).status] ?? '正常',
        residueValidPeriod: hours.ofCard(cardId),
      };
    })
    .filter((student) => student.name.includes(name));
  return pageOf(rows, call.body);
}

type StudentWeek = Call<unknown, { studentId: string; date?: string }>;

/** Lessons as they are looked up: of a day, of a teacher, of a student. */
export const inquiry: Endpoints = {
  'GET api/course/search/students'(call: Call<unknown, { grade?: string; name?: string } & Place>) {
    const { grade, name = '' } = call.query;
    const rows = [...studentsOf(call).values()].filter(
      (student) => student.signedStatus !== StuSignedType.unContract && (!grade || student.grade === grade) && student.name.includes(name),
    );
    const { total, data } = pageOf(rows, call.query);
    return { total, data: data.map((student) => toStudentRecord(call, student)) };
  },

  'GET api/course/search/student/list'(call: StudentWeek) {
    const { id } = studentOf(call, call.query.studentId);
    return weekOf(call, { date: call.query.date, holds: ({ children }) => children.some(({ studentId }) => studentId === id) });
  },

  'GET api/course/search/student/current'(call: StudentWeek): LessonOfToday[] {
    const { id } = studentOf(call, call.query.studentId);
    const { groups, lessons } = call.world.school.timetable;
    const localDate = dayOf(dayjs());
    return lessons
      .filter(({ day, children }) => day === localDate && children.some(({ studentId }) => studentId === id))
      .sort((one, other) => one.sequences[0] - other.sequences[0])
      .map((lesson) => {
        const times = timesOf(lesson);
        const { subject } = groups.find((group) => group.id === lesson.groupId)!;
        return { localDate, startTime: times[0].startTime, endTime: times.at(-1)!.endTime, subject };
      });
  },

  'GET api/course/search/student/detail'(call: Call<unknown, { id: string; studentId: string }>): StudentLessonDetail {
    const student = studentOf(call, call.query.studentId);
    const lesson = lessonOf(call, call.query.id);
    if (!lesson.children.some(({ studentId }) => studentId === student.id)) throw refuse('该学员不在此课程中');
    const { studentNames: _, scheduleId: __, ...detail } = detailOf(call, lesson);
    return { ...detail, studentName: student.name, grade: gradeOf(student.grade) };
  },

  'GET api/course/search/teacher/list'(call: Call<unknown, { teacherId: string; date?: string }>) {
    const { teacherId, date } = call.query;
    requireTeacher(call, teacherId);
    return weekOf(call, { date, teacherId, holds: (lesson) => lesson.teacherId === teacherId });
  },

  'GET api/course/search/teacher/detail': (call: Call<unknown, { id: string }>) => detailOf(call, lessonOf(call, call.query.id)),

  'POST api/course/search/org/day': schoolDay,

  'GET api/course/search/org/timetable/template-item': ({ tenantId }: Call) =>
    slotsOf(tenantId).map(({ sequence, startTime, endTime }) => ({ sequence, timeInterval: `${startTime}-${endTime}`, checked: false })),

  'POST api/course/student-group/students': studentsOfLesson,
  // Proxies on the way merge the slashes, or leave them.
  'POST api/course//student-group/students': studentsOfLesson,
};
