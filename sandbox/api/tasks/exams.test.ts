import { ExamQuestionStatus, ExamResultType } from '../../../app/services/tasks/Exam';
import { TaskStatus } from '../../../app/services/tasks/GrowthTask';
import { openSchool } from '../openSchool';
import { tasks } from '.';

const EXAM = 'api/grow-user-task-event/paper-event';
const MINUTE = 60_000;

function open() {
  const school = openSchool(Object.assign({}, ...tasks));
  const eventOf = (name: string) => school.growth.tasks.flatMap(({ stages }) => stages.flat()).find((event) => event.name === name)!;
  const start = (person: number, id: string) => school.ask(person, `POST ${EXAM}/start`, { id });
  const submit = (person: number, { paperUserRecordId }: any) => school.ask(person, `POST ${EXAM}/submit`, { paperUserRecordId });
  const answer = (person: number, paper: any, question: number, ...options: number[]) => {
    const { id, answerList } = paper.questionList[question];
    const paperQuestionAnswerIds = options.map((at) => answerList[at].id);
    school.ask(person, `PUT ${EXAM}/answer`, { paperUserRecordId: paper.paperUserRecordId, paperQuestionId: id, paperQuestionAnswerIds });
  };
  return { ...school, eventOf, start, submit, answer };
}

afterEach(() => jest.useRealTimers());

test('a paper is marked by what was chosen last, once, and only for whoever sat it', () => {
  const { ask, eventOf, start, submit, answer } = open();
  const { id: eventId } = eventOf('教师职业规范考试');
  const paper = start(1, eventId);
  expect(JSON.stringify(paper)).not.toMatch(/isRight|"type":-1|hint/);
  answer(1, paper, 0, 0);
  answer(1, paper, 0, 1);
  answer(1, paper, 1, 0, 2);
  answer(1, paper, 2, 1);
  answer(1, paper, 2);
  expect(() => answer(2, paper, 0, 0)).toThrow('没有找到');
  expect(() => submit(2, paper)).toThrow('没有找到');

  const result = submit(1, paper);
  expect(result).toMatchObject({ score: 35, totalScore: 100, completeStatus: ExamResultType.Failed, balance: 2 });
  expect(result.answerResults).toEqual([true, false, false, false, false]);
  expect(() => answer(1, paper, 1, 0, 2, 3)).toThrow('试卷已提交');
  expect(submit(1, paper)).toEqual(result);

  const { questionList } = ask(1, `GET ${EXAM}/record/latest`, { eventId });
  const { Correct, Half, Error } = ExamQuestionStatus;
  expect(questionList.map(({ recordStatus }: any) => recordStatus)).toEqual([Correct, Half, Error, Error, Error]);
  expect(questionList[2].answers).toBeUndefined();
});

test('an exam that was left is handed in a minute after its time, or when the next one begins', () => {
  jest.useFakeTimers({ now: Date.now() });
  const { ask, eventOf, start, answer } = open();
  const { id: eventId } = eventOf('消防安全小测');
  const score = () => ask(1, `GET ${EXAM}/brief`, { eventId }).score;
  const left = start(1, eventId);
  answer(1, left, 0, 1);
  jest.setSystemTime(Date.now() + 1.5 * MINUTE);
  expect(score).toThrow('还没有参加');
  answer(1, left, 1, 1);
  jest.setSystemTime(Date.now() + MINUTE);
  expect(score()).toBe(100);
  expect(() => answer(1, left, 0, 0)).toThrow('试卷已提交');

  const next = start(1, eventId);
  answer(1, next, 0, 1);
  start(1, eventId);
  expect(score()).toBe(50);
});

test('a paper that got lost on its way to the phone costs no attempt, one that was looked at does', () => {
  jest.useFakeTimers({ now: Date.now() });
  const { eventOf, start } = open();
  const { id } = eventOf('《教师手册》开卷考试');
  const lost = start(1, id);
  jest.setSystemTime(Date.now() + MINUTE / 2);
  expect(start(1, id).paperUserRecordId).toBe(lost.paperUserRecordId);
  jest.setSystemTime(Date.now() + MINUTE);
  expect(() => start(1, id)).toThrow('考试次数已用完');
});

test('a paper that was left in time counts for its task, also when that has expired before anybody asks', () => {
  jest.useFakeTimers({ now: Date.now() });
  const { ask, growth, start, submit, answer } = open();
  const task = growth.tasks.find(({ name }) => name === '消防安全责任人培训')!;
  const { id } = task.stages[0][0];
  task.endTime = new Date(Date.now() + 2 * MINUTE).toISOString();
  const paper = start(2, id);
  [0, 1].forEach((question) => answer(2, paper, question, 1));
  jest.setSystemTime(Date.now() + 60 * MINUTE);
  const detail = () => ask(2, 'GET api/grow-user-task/detail', { id: task.id });
  expect(detail()).toMatchObject({ growStatus: TaskStatus.COMPLETED, progress: 100 });
  submit(2, start(2, id));
  expect(detail()).toMatchObject({ growStatus: TaskStatus.COMPLETED, progress: 100 });
});

test('nobody sits an exam once too often, before it is open, or when its task has expired', () => {
  const { eventOf, start, submit } = open();
  const { id } = eventOf('《教师手册》开卷考试');
  submit(1, start(1, id));
  expect(() => start(1, id)).toThrow('考试次数已用完');
  expect(() => start(1, eventOf('消防安全复测').id)).toThrow('请先完成');
  expect(() => start(1, eventOf('集训结业考试').id)).toThrow('任务已过期');
});

test('the last event of a task brings in its rewards, once, and its certificate', () => {
  const { ask, eventOf, growth, start, submit, answer } = open();
  const event = eventOf('消防安全小测');
  const task = growth.tasks.find(({ name }) => name === '消防安全责任人培训')!;
  const own = task.stages[0][0];
  const sit = () => {
    const paper = start(2, own.id);
    [0, 1].forEach((question) => answer(2, paper, question, 1));
    submit(2, paper);
  };
  const totals = () => ask(2, 'POST api/my-reward/app/count', { type: 1 });
  expect(own).not.toBe(event);
  expect([totals(), ask(2, 'GET api/user-work-certificate/my-honors')]).toEqual([{ num: 0, readyNum: 0 }, []]);
  sit();
  expect(ask(2, 'GET api/grow-user-task/detail', { id: task.id })).toMatchObject({ growStatus: TaskStatus.COMPLETED, progress: 100 });
  expect(totals()).toEqual({ num: 0, readyNum: 10000 });
  sit();
  expect(totals()).toEqual({ num: 0, readyNum: 10000 });
  const [{ userWorkCertificateDtos }] = ask(2, 'GET api/user-work-certificate/my-honors');
  expect(userWorkCertificateDtos).toMatchObject([{ name: '消防安全证书' }]);
});

test('the files of a task open for whoever has it, and for nobody else', () => {
  const { ask, eventOf } = open();
  const files = (person: number) => ask(person, 'GET api-hz/database/data-file', { id: eventOf('观摩公开课').fileId });
  expect(files(1)).toHaveLength(4);
  expect(files(9)).toEqual([]);
});
