import { screenInFront } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notice';
import { CourseApi } from '../../../services/timetables/CourseApi';
import type { CourseRecord, SignStatistics } from '../../../services/timetables/CourseRecord';
import { attempt } from '../../../ui/attempt';
import { ModalAlert } from '../../../ui/ModalAlert';
import { SignType, Util } from './lessonDialogs';

interface Flow {
  lesson: CourseRecord;
  /** Shows what has become of the lesson, also after a failure: a colleague may have been quicker, or only the reply got lost. */
  load: () => Promise<unknown>;
}

/**
 * Counts who was called, which decides how a lesson goes on. The screen is covered meanwhile, so that nobody turns to another day below the
 * question that follows. Gives nothing if the screen was left all the same, for a notice.
 */
async function countCalled({ scheduleId }: CourseRecord, screen: ReturnType<typeof screenInFront>) {
  let statistics: SignStatistics | undefined;
  const load = async () => void (statistics = await CourseApi.getSignStatusStatic(scheduleId));
  return (await attempt('数据加载中', load)) && screen.isInFront() ? statistics : undefined;
}

/** `onBegun` follows a lesson that was started. */
export async function beginLesson({ lesson, load, onBegun }: Flow & { onBegun: () => unknown }) {
  const screen = screenInFront();
  const statistics = await countCalled(lesson, screen);
  if (!statistics) return;
  const isCalled = statistics.leave + statistics.signIn + statistics.truant >= 1;
  const choice = isCalled ? SignType.ADHERE_BEGIN_CLASS : await Util.alertSign().catch(() => undefined);
  if (choice === SignType.GO_TO_SIGN) screen.navigate('ClassStudentDetailScreen', { classData: lesson });
  if (choice !== SignType.ADHERE_BEGIN_CLASS) return;
  const isBegun = await attempt('提交中...', () => CourseApi.attendClass(lesson.scheduleId));
  await (isBegun ? onBegun() : load());
}

/** Hours are charged only when every child was called. */
export async function chargeLesson({ lesson, load }: Flow) {
  const screen = screenInFront();
  const statistics = await countCalled(lesson, screen);
  if (!statistics || !(await Util.alertConsume(statistics).catch(() => undefined))) return;
  if (statistics.unSignIn) return screen.navigate('ClassStudentDetailScreen', { classData: lesson });
  if (await attempt('提交中...', () => CourseApi.consumeClass(lesson.scheduleId))) notice.text('消课成功');
  await load();
}

export const endLesson = ({ lesson, load }: Flow) =>
  ModalAlert({
    content: '现在要下课吗？',
    confirmStr: '是的',
    onPress: () => void attempt('提交中...', () => CourseApi.endClass(lesson.scheduleId)).then(() => load()),
  });
