import { screenInFront } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notice';
import { tellRefusal } from '../../../services/tellRefusal';
import { CourseApi } from '../../../services/timetables/CourseApi';
import type { CourseRecord, SignStatistics } from '../../../services/timetables/CourseRecord';
import { showLoading, showLoadingLate } from '../../../ui/loading';
import { ModalAlert } from '../../../ui/ModalAlert';
import { DialogClosed, SignType, Util } from './lessonDialogs';

const during = <Result>(removeToast: () => void, work: () => Promise<Result>) => work().finally(removeToast);

/** Asks for a change of a lesson, and shows what has become of it: a colleague may have been quicker, or only the reply was lost. */
async function changeLesson(change: () => Promise<unknown>, load: () => Promise<unknown>) {
  try {
    await during(showLoading('提交中...'), change);
  } catch (error) {
    await load();
    throw error;
  }
}

/** A flow ends without a word when its dialog is closed, and when the client has told of a failure. */
async function run(flow: () => Promise<unknown>) {
  try {
    await flow();
  } catch (error) {
    if (!(error instanceof DialogClosed)) tellRefusal(error);
  }
}

interface Flow {
  lesson: CourseRecord;
  load: () => Promise<unknown>;
}

/** Who was called decides whether the lesson goes on at once. Whoever has left the screen meanwhile is asked nothing. */
const withStatistics = ({ lesson }: Flow, goOn: (statistics: SignStatistics, callRoll: () => void) => Promise<unknown>) =>
  run(async () => {
    const screen = screenInFront();
    const statistics = await during(showLoadingLate(), () => CourseApi.getSignStatusStatic(lesson.scheduleId));
    if (screen.isInFront()) await goOn(statistics, () => screen.navigate('ClassStudentDetailScreen', { classData: lesson }));
  });

/** `onBegun` follows a lesson that was started. */
export const beginLesson = (flow: Flow & { onBegun: () => unknown }) =>
  withStatistics(flow, async ({ leave, signIn, truant }, callRoll) => {
    const isCalled = leave + signIn + truant >= 1;
    if (!isCalled && (await Util.alertSign()) === SignType.GO_TO_SIGN) return callRoll();
    await changeLesson(() => CourseApi.attendClass(flow.lesson.scheduleId), flow.load);
    await flow.onBegun();
  });

/** Hours are charged only when every child was called. */
export const chargeLesson = (flow: Flow) =>
  withStatistics(flow, async (statistics, callRoll) => {
    await Util.alertConsume(statistics);
    if (statistics.unSignIn) return callRoll();
    await changeLesson(() => CourseApi.consumeClass(flow.lesson.scheduleId), flow.load);
    notice.text('消课成功');
    await flow.load();
  });

export const endLesson = (scheduleId: string, load: () => Promise<unknown>) =>
  ModalAlert({
    content: '现在要下课吗？',
    confirmStr: '是的',
    onPress: () =>
      void run(async () => {
        await changeLesson(() => CourseApi.endClass(scheduleId), load);
        await load();
      }),
  });
