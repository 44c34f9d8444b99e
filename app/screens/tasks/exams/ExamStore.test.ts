import { control } from '../../../../sandbox/control';
import { connectSandbox } from '../../../../sandbox/inProcess';
import { emitAppEvent } from '../../../services/notices/appEvents';
import { setNotice } from '../../../services/notices/notice';
import { StorageHelper } from '../../../services/session/StorageHelper';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { AnswerOutbox } from './AnswerOutbox';
import { type ExamResultParams, ExamResultStore } from './ExamResultStore';
import { ExamStore } from './ExamStore';

jest.mock('../../../ui/dialogs/ModalAlert', () => ({ ModalAlert: jest.fn(() => () => {}), ModalType: {} }));

const { world, signIn } = connectSandbox();
const { tasks, attempts } = world.school.growth;
const EVENT = tasks.flatMap(({ stages }) => stages.flat()).find(({ name }) => name === '教师职业规范考试')!.id;
const answerRequest = globalThis.answerRequest;
const wait = () => new Promise((resolve) => setTimeout(resolve, 20));

const shown = { text: jest.fn(), fail: jest.fn(), loading: jest.fn(() => () => {}), alert: jest.fn() };
setNotice(shown);

let results: ExamResultParams[];

async function begin() {
  results = [];
  const store = new ExamStore(EVENT, (params) => results.push(params));
  await store.getExamInfo();
  const { answers } = attempts.at(-1)!;
  const tap = (question: number, option: number) => {
    const asked = store.questions[question];
    store.answerHandle(asked, asked.answerList![option].id);
  };
  /** Waits until no answer is on its way. */
  const settle = async () => {
    while (store.answers!.unsaved) await wait();
  };
  const saved = (question: number) => answers.get(store.questions[question].id)?.map((id) => id.split('-').at(-1));
  return { store, tap, saved, settle };
}

beforeEach(async () => {
  jest.clearAllMocks();
  jest.spyOn(Date, 'now').mockRestore();
  await signIn(1, 't1-o');
  attempts.length = 0;
  control(world).failures.length = 0;
  globalThis.answerRequest = answerRequest;
});

test('one answer leads on to the next question, and a second tap at the same place answers nothing there', async () => {
  const { store, tap, saved, settle } = await begin();
  tap(0, 1);
  await settle();
  expect([store.currentPage, saved(0)]).toEqual([2, ['2']]);
  tap(1, 1);
  expect(store.selected.size).toBe(1);
  const now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now + 1000);
  tap(1, 0);
  tap(1, 2);
  tap(1, 0);
  await settle();
  expect([store.currentPage, saved(1)]).toEqual([2, ['3']]);
  tap(1, 2);
  await settle();
  expect(saved(1)).toBeUndefined();
});

test('"下一题" that is tapped twice does not hand the paper in', async () => {
  const { store } = await begin();
  store.jumpQuestion(4);
  store.handInPaper();
  expect(results).toEqual([]);
  const now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now + 1000);
  store.handInPaper();
  expect(results).toHaveLength(1);
});

test('the time can run out while the way out is asked for: there is one submission', async () => {
  const { store } = await begin();
  store.onBackIntercept();
  store.timeoutTrigger();
  store.onBackIntercept();
  const asked = jest.mocked(ModalAlert).mock.calls.map(([options]) => options);
  expect(asked.map(({ content }) => content)).toEqual(['正在考试，是否提交试卷?', '考试时间到，已提交试卷']);
  for (const { onPress } of asked) onPress!();
  expect(results).toHaveLength(1);
});

test('an answer that got lost is handed in with the paper, for the organisation in which the exam began', async () => {
  const { tap, saved, store } = await begin();
  globalThis.answerRequest = async (config) => {
    throw Object.assign(new Error('Network Error'), { isAxiosError: true, code: 'ERR_NETWORK', config });
  };
  tap(0, 1);
  await wait();
  expect([store.currentPage, saved(0)]).toEqual([1, undefined]);
  store.submitPaper();
  const result = new ExamResultStore(results[0]);
  await result.submitExam();
  expect([result.hasFailed, result.isUnsent]).toEqual([true, true]);

  // A notice has led to another organisation meanwhile.
  await StorageHelper.setMany({ tenantId: 't2', orgId: 't2-o' });
  globalThis.answerRequest = answerRequest;
  await result.submitExam();
  expect(result.examResult).toMatchObject({ score: 20 });
  expect([result.hasFailed, result.answerNumber]).toEqual([false, { correct: 1, error: 4 }]);
});

test('a refused answer is not sent again', async () => {
  const { tap, saved, store, settle } = await begin();
  control(world).failures.push({ path: 'paper-event/answer', status: 400, body: { code: 1, message: '题目已作废' }, times: 1 });
  tap(0, 1);
  await settle();
  tap(1, 0);
  await settle();
  expect([saved(0), saved(1), store.answers!.unsaved]).toEqual([undefined, ['1'], 0]);
  expect(store.answers!.fault).toBe('第1题答案没有保存：题目已作废');
  tap(0, 1);
  await settle();
  expect([saved(0), store.answers!.fault]).toEqual([['2'], undefined]);
});

test('a broken platform covers no question: the exam tells what is not saved, and it goes out again by itself', async () => {
  const { tap, saved, store, settle } = await begin();
  const { setTimeout: later } = globalThis;
  jest.spyOn(globalThis, 'setTimeout').mockImplementation(((run: () => void, time = 0) => later(run, time / 20)) as typeof setTimeout);
  control(world).failures.push({ path: 'paper-event/answer', status: 500, body: {}, times: 3 });
  tap(0, 1);
  while (!store.answers!.hasFailed) await wait();
  tap(1, 0);
  while (store.answers!.fault !== '2题答案未保存，正在重试') await wait();
  await settle();
  expect([saved(0), saved(1), store.answers!.fault]).toEqual([['2'], ['1'], undefined]);
  for (const show of Object.values(shown)) expect(show).not.toHaveBeenCalled();
  jest.mocked(setTimeout).mockRestore();
});

test.each([502, 503, 504])('a paper is not handed in over an answer that only a gateway has seen (%s)', async (status) => {
  const { tap, store } = await begin();
  control(world).failures.push({ path: 'paper-event/answer', status, body: {}, times: Infinity });
  tap(0, 1);
  store.submitPaper();
  const result = new ExamResultStore(results[0]);
  await result.submitExam();
  expect([result.hasFailed, result.isUnsent]).toEqual([true, true]);
  control(world).failures.length = 0;
  await result.submitExam();
  expect(result.examResult).toMatchObject({ score: 20 });
});

test('a paper is handed in without an answer that the platform cannot save, and its result names the question', async () => {
  const { tap, saved, store, settle } = await begin();
  tap(0, 1);
  await settle();
  control(world).failures.push({ path: 'paper-event/answer', status: 500, body: {}, times: 9 });
  const now = Date.now();
  jest.spyOn(Date, 'now').mockImplementation(() => now + 1000);
  tap(1, 0);
  store.submitPaper();
  const result = new ExamResultStore(results[0]);
  await result.submitExam();
  expect([saved(0), saved(1), result.examResult?.score]).toEqual([['2'], undefined, 20]);
  expect(store.answers!.fault).toBe('第2题答案没有保存：系统异常');
});

test('answers that did not get through are forgotten with the session', async () => {
  jest.useFakeTimers();
  const save = jest.spyOn(GrowthTaskApi, 'ExamAnswerSave').mockRejectedValue(new Error('offline'));
  const answers = new AnswerOutbox({ paperUserRecordId: 'r1', paperId: 'p1' }, { VKTT: 't1', VKTO: 't1-o' }, () => {}, ['q1']);
  answers.save('q1', ['a1']);
  await jest.advanceTimersByTimeAsync(3000);
  expect(save).toHaveBeenCalledTimes(2);
  emitAppEvent('SessionEnded');
  await jest.advanceTimersByTimeAsync(60_000);
  expect(save).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
});
