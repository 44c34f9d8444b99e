import { screenInFront } from '../../../navigation/NavigationService';
import { isRefused } from '../../../services/http/refusal';
import { notice } from '../../../services/notices/notice';
import { CourseApi } from '../../../services/timetables/CourseApi';
import type { CourseRecord, SignStatistics } from '../../../services/timetables/CourseRecord';
import { CourseStatus } from '../../../services/timetables/CourseStatus';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { attempt } from '../../../ui/loading/attempt';
import { SignType, Util } from './lessonDialogs';
import { requireState } from './requireState';

interface Flow {
  lesson: CourseRecord;
  /** Loads what the screen shows. */
  load: () => Promise<unknown>;
}

/**
 * Counts who was called, which decides how a lesson goes on. The screen is covered meanwhile, so that nobody turns to another day below the
 * question that follows. Gives nothing if the screen was left all the same, for a notice.
 */
async function countCalled({ lesson, load }: Flow, screen: ReturnType<typeof screenInFront>) {
  let statistics: SignStatistics | undefined;
  const count = async () => {
    try {
      statistics = await CourseApi.getSignStatusStatic(lesson.scheduleId);
    } catch (error) {
      // A colleague has deleted the lesson, or given it to somebody else.
      if (isRefused(error)) await load();
      throw error;
    }
  };
  return (await attempt('数据加载中', count)) && screen.isInFront() ? statistics : undefined;
}

/**
 * Covers the screen until it shows what has become of the lesson, also after a failure: a colleague may have been quicker, or only the reply
 * got lost.
 */
const change = (from: CourseStatus, send: (scheduleId: string) => Promise<unknown>, { lesson, load }: Flow) =>
  attempt('提交中...', () =>
    requireState(lesson, from)
      .then(() => send(lesson.scheduleId))
      .finally(load),
  );

export async function beginLesson(flow: Flow) {
  const screen = screenInFront();
  const statistics = await countCalled(flow, screen);
  if (!statistics) return;
  const isCalled = statistics.leave + statistics.signIn + statistics.truant >= 1;
  const choice = isCalled ? SignType.ADHERE_BEGIN_CLASS : await Util.alertSign().catch(() => undefined);
  if (choice === SignType.GO_TO_SIGN) screen.navigate('ClassStudentDetailScreen', { classData: flow.lesson });
  if (choice === SignType.ADHERE_BEGIN_CLASS) await change(CourseStatus.WaitClass, CourseApi.attendClass, flow);
}

/** Hours are charged only when every child was called. */
export async function chargeLesson(flow: Flow) {
  const screen = screenInFront();
  const statistics = await countCalled(flow, screen);
  if (!statistics || !(await Util.alertConsume(statistics).catch(() => undefined))) return;
  if (statistics.unSignIn) screen.navigate('ClassStudentDetailScreen', { classData: flow.lesson });
  else if (await change(CourseStatus.WaitEndClass, CourseApi.consumeClass, flow)) notice.text('消课成功');
}

export const endLesson = (flow: Flow) =>
  ModalAlert({
    content: '现在要下课吗？',
    confirmStr: '是的',
    onPress: () => void change(CourseStatus.AttendingClass, CourseApi.endClass, flow),
  });
