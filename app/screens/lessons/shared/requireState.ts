import type { screenOf } from '../../../navigation/NavigationService';
import { ToldAlready, unlessRefused } from '../../../services/http/refusal';
import { movedOn } from '../../../services/notices/movedOn';
import { CourseApi } from '../../../services/timetables/CourseApi';
import type { CourseRecord } from '../../../services/timetables/CourseRecord';
import { type CourseStatus, courseStatusLabels } from '../../../services/timetables/CourseStatus';

/** What the platform finds a lesson by. */
export type LessonKey = Pick<CourseRecord, 'scheduleId' | 'studentGroupId'>;

/**
 * To be called before a lesson moves on. What the screen shows may be old: a colleague has charged the lesson meanwhile, or an earlier try whose
 * reply got lost. A lesson that began a second time could be charged a second time, and nobody shall pay twice. The platform does not tell
 * everybody every lesson's state: then it decides alone.
 */
export async function requireState({ scheduleId, studentGroupId }: LessonKey, ...wanted: CourseStatus[]) {
  const detail = await unlessRefused(CourseApi.getClassDetail(scheduleId, studentGroupId, 'refused'), undefined);
  const status = detail?.scheduleInfo?.status;
  if (!status || wanted.includes(status)) return;
  movedOn('课程', courseStatusLabels[status]);
}

/** The same for a form about a lesson. If the lesson has moved on, nothing is left to send, and the lessons of the day show its state. */
export async function requireStateOrLeave(form: ReturnType<typeof screenOf>, lesson: LessonKey, ...wanted: CourseStatus[]) {
  try {
    await requireState(lesson, ...wanted);
  } catch (error) {
    if (error instanceof ToldAlready) form.endAt('DailyScheduleListScreen');
    throw error;
  }
}
