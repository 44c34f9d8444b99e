import dayjs from 'dayjs';
import type { CourseDetail, CourseRecord, SignStatistics } from '../../../app/services/timetables/CourseRecord';
import { CourseStatus } from '../../../app/services/timetables/CourseStatus';
import { AbnormalCourseType } from '../../../app/services/timetables/ExceptionRecord';
import { chargeLesson, NotCharged, ruleOf } from '../../school/lessons/charging';
import { recordNumber, sessionOf } from '../../school/lessons/sessions';
import { hoursOfAll } from '../../school/orders/hours';
import { type Lesson, lessonStates } from '../../school/timetables/lessons';
import { timeOf } from '../../school/timetables/planning';
import { FEW, tellOfDepletion } from '../../workNotices/orders';
import { type Call, type Endpoints, Refused } from '../endpoint';
import { nameOf } from '../names';
import { dayOf } from '../timetables/access';
import { detailOf } from '../timetables/lessonDetails';
import { ownLesson, ownLessons, requireState, requireText } from './access';
import { statisticsOf } from './rollCall';

const { ScheduledClass, WaitClass, AttendingClass, WaitEndClass, EndedClass, Abnormal, LeaveClass } = CourseStatus;

type StepCall = Call<unknown, { scheduleId: string }>;

function toRecord(call: Call, lesson: Lesson): CourseRecord {
  const { sn, name, periodCardName, subject, teacherName, status, studentNames } = detailOf(call, lesson);
  const { startedAt, endedAt, handouts } = sessionOf(call.world.school.sessions, lesson);
  const handout = handouts.at(-1);
  return {
    ...{ scheduleId: lesson.id, status, subject, studentNames, ...timeOf(lesson) },
    studentGroupId: lesson.groupId,
    studentGroupName: name,
    studentGroupSn: sn,
    configPeriodCardBaseName: periodCardName,
    teacher: teacherName,
    ...(handout && { scheduleHandoutDto: { id: handout.id, handoutId: handout.fileId, name: handout.name } }),
    actualStartTime: startedAt,
    actualEndTime: endedAt,
  };
}

/**
 * Takes the hours from all cards at once, and tells those who look after children whose cards are almost empty. Returns the names of the
 * children who could not pay.
 */
export function consume(call: Call, lesson: Lesson, outcome: CourseStatus, isLate = false) {
  const { world, user } = call;
  try {
    const { paying, unable } = chargeLesson(world.school, lesson, { by: user.userId, isLate });
    lesson.outcome = outcome;
    for (const card of paying)
      if (hoursOfAll(card.stock).left <= FEW)
        tellOfDepletion(
          world,
          card,
          world.school.students.find(({ id }) => id === card.studentId)!,
        );
    return unable;
  } catch (error) {
    throw error instanceof NotCharged ? new Refused(error.message) : error;
  }
}

const now = () => new Date().toISOString();

/** The lessons of a day, and what is done with them on it. */
export const day: Endpoints = {
  /** The phone sends the moment at which it asks: it is the day on the school's clock. */
  'GET api/course/list'(call: Call<unknown, { date: string }>) {
    const wanted = dayOf(call.query.date);
    const data = ownLessons(call)
      .filter((lesson) => lesson.day === wanted)
      .sort((one, other) => one.sequences[0] - other.sequences[0])
      .map((lesson) => toRecord(call, lesson));
    return { total: data.length, data };
  },

  'GET api/course/exception-valid'(call: Call) {
    const statusOf = lessonStates();
    return ownLessons(call).some((lesson) => statusOf(lesson) === Abnormal);
  },

  'GET api/course/details'(call: Call<unknown, { scheduleId: string }>): CourseDetail {
    const lesson = ownLesson(call, call.query.scheduleId);
    const { scheduleId, status, sn, name, periodCardName, subject, teacherName, studentNames, schedulePerson, scheduleTimes } = detailOf(
      call,
      lesson,
    );
    const { startedAt, endedAt, consumption } = sessionOf(call.world.school.sessions, lesson);
    return {
      scheduleInfo: {
        ...{ scheduleId, status, subject, studentNames, schedulePerson },
        scheduleTimeInfo: scheduleTimes.map((time) => ({ date: lesson.day, ...time })),
        studentGroupSn: sn,
        studentGroupName: name,
        configPeriodCardBaseName: periodCardName,
        teacher: teacherName,
      },
      operateInfo: { startTime: startedAt, endTime: endedAt },
      ...(consumption && {
        consumeInfo: {
          consumeTime: consumption.time,
          consumePeriod: consumption.hours,
          consumePerson: nameOf(call, consumption.by),
        },
      }),
    };
  },

  'GET api/course/student/sign-in-status/statistics'(call: StepCall): SignStatistics {
    const lesson = ownLesson(call, call.query.scheduleId);
    const { total: _, signed: signIn, ...counts } = statisticsOf(call, lesson);
    return { ...counts, signIn, ...ruleOf(call.world.school, lesson) };
  },

  'PUT api/course/start'(call: StepCall) {
    const lesson = ownLesson(call, call.query.scheduleId);
    requireState(lesson, WaitClass);
    lesson.outcome = AttendingClass;
    sessionOf(call.world.school.sessions, lesson).startedAt = now();
  },

  'PUT api/course/end'(call: StepCall) {
    const lesson = ownLesson(call, call.query.scheduleId);
    requireState(lesson, AttendingClass);
    lesson.outcome = WaitEndClass;
    sessionOf(call.world.school.sessions, lesson).endedAt = now();
  },

  'PUT api/course/consume'(call: StepCall) {
    const lesson = ownLesson(call, call.query.scheduleId);
    requireState(lesson, WaitEndClass);
    consume(call, lesson, EndedClass);
  },

  'PUT api/course/leave'(call: Call<{ scheduleId: string; reasonType: number; reason?: string }>) {
    const { scheduleId, reasonType, reason } = call.body;
    const lesson = ownLesson(call, scheduleId);
    requireState(lesson, ScheduledClass, WaitClass);
    if (reasonType !== 1 && reasonType !== 2) throw new Refused('请选择请假原因');
    const said = requireText(reason, '请输入请假原因');
    lesson.outcome = LeaveClass;
    sessionOf(call.world.school.sessions, lesson).explanation = {
      ...{ id: recordNumber(lesson), kind: AbnormalCourseType.leave, createdBy: call.user.userId },
      ...{ createdAt: dayjs().toISOString(), reasonType, reason: said },
    };
  },
};
