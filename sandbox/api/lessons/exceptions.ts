import dayjs from 'dayjs';
import type { ExceptionExplanation, ExceptionRecordRow, ExceptionRecordsRequest } from '../../../app/services/timetables/CourseApi';
import { CourseStatus } from '../../../app/services/timetables/CourseStatus';
import { AbnormalCourseType, type ExceptionRecord } from '../../../app/services/timetables/ExceptionRecord';
import { isBetween } from '../../../app/services/utils/days';
import { type Explanation, recordNumber, sessionOf } from '../../school/lessons/sessions';
import { type Lesson, lessonStates } from '../../school/timetables/lessons';
import { tellOfLesson } from '../../workNotices/lessons';
import { type Call, type Endpoints, pageOf, type Place, Refused } from '../endpoint';
import { nameOf } from '../names';
import { dayOf } from '../timetables/access';
import { detailOf } from '../timetables/lessonDetails';
import { ownLesson, ownLessons, requireState, requireText } from './access';
import { consume } from './day';

const { Abnormal, AbnormalEndedClass, AbnormalWaitEndClass, AbnormalWaitEndClassLongTime } = CourseStatus;

type Found = Pick<Explanation, 'id' | 'kind' | 'createdAt' | 'createdBy'> & Partial<Explanation>;

/** The platform itself enters lessons that nobody explained in time. */
function recordOf({ world }: Call, lesson: Lesson, status: CourseStatus): Found | undefined {
  const { explanation } = sessionOf(world.school.sessions, lesson);
  if (explanation || status !== AbnormalWaitEndClassLongTime) return explanation;
  return {
    id: recordNumber(lesson),
    kind: AbnormalCourseType.notConsumed,
    createdAt: dayjs(lesson.day).add(2, 'day').toISOString(),
    createdBy: lesson.teacherId ?? lesson.scheduledBy,
  };
}

/** The day of a lesson that was held, from beginning to end. */
function timesOf({ day }: Lesson, { actualStartTime: start, actualEndTime: end }: ExceptionExplanation) {
  if (!start || !end) throw new Refused('请选择实际上课时间和下课时间');
  if (dayOf(start) !== day || dayOf(end) !== day || dayjs(end).isBefore(start)) throw new Refused('实际上课时间有误');
  return { actualStartTime: dayjs(start).toISOString(), actualEndTime: dayjs(end).toISOString() };
}

/** Lessons that did not go as planned, and what was said of them. */
export const exceptions: Endpoints = {
  'POST api/course/exception-records'(call: Call<ExceptionRecordsRequest & Place>) {
    const { type, studentGroupName = '', startTime, endTime } = call.body;
    const statusOf = lessonStates();
    const groups = new Map(call.world.school.timetable.groups.map((group) => [group.id, group]));
    const found = ownLessons(call)
      .filter(({ groupId }) => groups.get(groupId)!.name.includes(studentGroupName))
      .flatMap((lesson) => {
        const status = statusOf(lesson);
        const record = recordOf(call, lesson, status);
        return record?.kind === type ? [{ lesson, status, record }] : [];
      })
      .filter(({ record }) => isBetween(record.createdAt, startTime, endTime))
      .sort((one, other) => other.record.createdAt.localeCompare(one.record.createdAt));
    const { total, data } = pageOf(found, call.body);
    return {
      total,
      data: data.map(({ lesson, status, record }): ExceptionRecordRow => ({
        id: record.id,
        studentGroupName: groups.get(lesson.groupId)!.name,
        createdAt: record.createdAt,
        createdBy: nameOf(call, record.createdBy),
        outTime: status === AbnormalWaitEndClassLongTime,
      })),
    };
  },

  /** The id is that of a record or of its lesson. */
  'GET api/course/exception-record-details'(call: Call<unknown, { id: string }>): ExceptionRecord {
    const { id } = call.query;
    const lesson = ownLesson(call, ownLessons(call).find((one) => recordNumber(one) === id)?.id ?? id);
    const { sn, name, periodCardName, teacherName, scheduleTimes, status, studentNames, subject, schedulePerson } = detailOf(call, lesson);
    const record = recordOf(call, lesson, status);
    if (!record) throw new Refused('该异常记录不存在');
    const { createdBy, kind: _, ...said } = record;
    const { startedAt, endedAt } = sessionOf(call.world.school.sessions, lesson);
    return {
      ...said,
      ...{ status, startTime: startedAt, endTime: endedAt, submitStatus: 200 },
      createdBy: nameOf(call, createdBy),
      avatar: call.world.school.people.find(({ userId }) => userId === createdBy)?.avatar,
      scheduleInfo: {
        ...{ studentGroupSn: sn, studentGroupName: name, configPeriodCardBaseName: periodCardName, teacher: teacherName },
        ...{ studentNames, subject, schedulePerson },
        scheduleTimeInfo: scheduleTimes.map((time) => ({ date: lesson.day, ...time })),
      },
    };
  },

  'PUT api/course/exception-consume'(call: Call<ExceptionExplanation>) {
    const { scheduleId, reason, reasonType, work, consume: isCharged } = call.body;
    const lesson = ownLesson(call, scheduleId);
    requireState(lesson, Abnormal);
    if (reasonType !== 1 && reasonType !== 2) throw new Refused('请选择异常原因');
    const said = requireText(reason, '请输入具体原因');
    const times = work === 1 ? timesOf(lesson, call.body) : {};
    const unable = isCharged === 1 ? consume(call, lesson, AbnormalEndedClass, true) : [];
    if (isCharged !== 1) lesson.outcome = AbnormalWaitEndClass;
    sessionOf(call.world.school.sessions, lesson).explanation = {
      ...{ id: recordNumber(lesson), createdAt: new Date().toISOString(), createdBy: call.user.userId },
      kind: isCharged === 1 ? AbnormalCourseType.consumed : AbnormalCourseType.notConsumed,
      ...{ reasonType, reason: said, work, ...times },
    };
    tellOfLesson(call, 'settled', lesson, unable);
  },
};
