import dayjs from 'dayjs';
import { CourseStatus } from '../../../app/services/timetables/CourseStatus';
import { AbnormalCourseType } from '../../../app/services/timetables/ExceptionRecord';
import { SignInStatus, SignInType } from '../../../app/services/timetables/RollCall';
import type { PeriodCard } from '../orders';
import { type Lesson, lessonStates } from '../timetables/lessons';
import { timeOf, type Timetable } from '../timetables/planning';
import { ruleOf } from './charging';
import { lectureFile } from './lectures';
import { type Attendance, type Explanation, type Handout, recordNumber, type Session, type Sessions } from './sessions';

const { AttendingClass, WaitEndClass, EndedClass, AbnormalEndedClass, AbnormalWaitEndClass, LeaveClass } = CourseStatus;

const kinds: Partial<Record<CourseStatus, AbnormalCourseType>> = {
  [LeaveClass]: AbnormalCourseType.leave,
  [AbnormalWaitEndClass]: AbnormalCourseType.notConsumed,
  [AbnormalEndedClass]: AbnormalCourseType.consumed,
};

const [TEACHERS, STUDENTS] = [1, 2];

/** Each with whose reason it is. */
const reasons: Record<AbnormalCourseType, [number, string][]> = {
  [AbnormalCourseType.leave]: [
    [STUDENTS, '孩子感冒发烧，在家休息。'],
    [TEACHERS, '老师外出参加教研活动，课程顺延。'],
    [STUDENTS, '学校临时安排期中考试。'],
  ],
  [AbnormalCourseType.notConsumed]: [
    [TEACHERS, '停电，课程没有上成。'],
    [STUDENTS, '学员全部缺席，已和家长约定补课时间。'],
  ],
  [AbnormalCourseType.consumed]: [
    [TEACHERS, '下课后忘记点击消课。'],
    [TEACHERS, '手机没电，未能及时点名。'],
    [STUDENTS, '学员迟到，下课较晚，未能当天消课。'],
  ],
};

/** The children of a lesson in the past were there, apart from a few. */
const absences: Partial<Record<number, SignInStatus>> = { 5: SignInStatus.leave, 8: SignInStatus.truancy };

const attendanceOf = (place: number): Attendance => {
  const status = absences[place % 11] ?? SignInStatus.signed;
  return { status, type: status === SignInStatus.signed ? SignInType.byHand : SignInType.none };
};

const handoutsOf = (lesson: Lesson, index: number): Handout[] => {
  const linked: Handout[] = [];
  const count = [1, 0, 2, 0, 3][index % 5];
  for (let place = 0; place < count; place += 1) {
    const { id: fileId, name } = lectureFile(index + place);
    linked.push({
      ...{ id: `handout-${lesson.id}-${place + 1}`, fileId, name },
      createdAt: dayjs(`${lesson.day} 08:00`)
        .subtract(count - place, 'day')
        .toISOString(),
      ...(place && { replaceType: place, reason: ['讲义内容偏难，换成基础版。', '补充了新的例题。'][place - 1] }),
    });
  }
  return linked;
};

function explanationOf(lesson: Lesson, index: number, start: string, end: string): Explanation | undefined {
  const kind = kinds[lesson.outcome!];
  if (!kind) return undefined;
  const isHeld = kind === AbnormalCourseType.consumed;
  const [reasonType, reason] = reasons[kind][index % reasons[kind].length];
  // Leave is asked for ahead, also for lessons to come. The others are explained on the day after.
  const said = kind === AbnormalCourseType.leave ? dayjs(start).subtract(1, 'day') : dayjs(start).startOf('day').add(33, 'hour');
  const recently = dayjs().subtract(index, 'minute').valueOf();
  return {
    ...{ id: recordNumber(lesson), kind, createdBy: lesson.teacherId ?? lesson.scheduledBy },
    createdAt: new Date(Math.min(said.add(index % 40, 'minute').valueOf(), recently)).toISOString(),
    ...{ reasonType, reason },
    ...(kind !== AbnormalCourseType.leave && { work: isHeld ? 1 : 0 }),
    ...(isHeld && { actualStartTime: start, actualEndTime: end }),
  };
}

const MINUTE = 60_000;

function sessionOfPast(periodCards: PeriodCard[], lesson: Lesson, index: number): Session {
  const { outcome } = lesson;
  const { startTime, endTime } = timeOf(lesson);
  const times = [startTime, endTime].map((time) => dayjs(`${lesson.day} ${time}`));
  // The first lessons of today were held early if their time is still to come.
  const ahead = Math.max(0, times[outcome === AttendingClass ? 0 : 1].diff() + 10 * MINUTE);
  const [start, end] = times.map((time) => time.subtract(ahead).toISOString());
  const isOver = outcome === WaitEndClass || outcome === EndedClass;
  const isPaid = outcome === EndedClass || outcome === AbnormalEndedClass;
  const attendance = new Map(
    isOver || outcome === AttendingClass ? lesson.children.map(({ studentId }, place) => [studentId, attendanceOf(index + place)]) : [],
  );
  const { truantConsume, leaveConsume } = ruleOf({ periodCards }, lesson);
  const paying = lesson.children.filter(({ studentId }) => {
    const status = attendance.get(studentId)?.status;
    return (status !== SignInStatus.truancy || truantConsume) && (status !== SignInStatus.leave || leaveConsume);
  });
  return {
    attendance,
    handouts: handoutsOf(lesson, index),
    explanation: explanationOf(lesson, index, start, end),
    ...((isOver || outcome === AttendingClass) && { startedAt: start }),
    ...(isOver && { endedAt: end }),
    ...(isPaid && {
      consumption: { time: dayjs(end).add(5, 'minute').toISOString(), hours: paying.length * lesson.hours, by: lesson.teacherId! },
    }),
  };
}

/** What became of the lessons in the timetable until now. */
export function createSessions({ lessons }: Timetable, periodCards: PeriodCard[]): Sessions {
  const statusOf = lessonStates();
  return new Map(
    lessons
      .filter((lesson) => statusOf(lesson) !== CourseStatus.ScheduledClass)
      .map((lesson, index) => [lesson.id, sessionOfPast(periodCards, lesson, index)]),
  );
}
