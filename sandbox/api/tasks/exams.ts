import { randomUUID } from 'node:crypto';
import {
  type AnalysedQuestion,
  type ExamAnswer,
  ExamAnswerType,
  type ExamAttempt,
  type ExamPaper,
  type ExamPaperInfo,
  type ExamResult,
  UNLIMITED,
} from '../../../app/services/tasks/Exam';
import type { PaperQuestion } from '../../school/tasks/papers';
import type { Attempt, GrowEvent } from '../../school/tasks/records';
import { type Call, type Endpoints, pageOf, type Place, Refused } from '../endpoint';
import { nameOf } from '../names';
import { openEvent, ownEvent } from './growthTasks';
import { mark, paperOf, totalOf } from './marking';
import { attemptsAt, latestAttempt, workOn } from './progress';

type EventCall = Call<unknown, { eventId: string }>;

const LETTERS = 'ABCDEFGH';

function examOf(call: Call, eventId: string) {
  const { task, event } = ownEvent(call, eventId);
  if (!event.paperId) throw new Refused('该事件不是考试');
  return { task, event, paper: paperOf(event) };
}

const MINUTE = 60_000;

/** Begun just now, without any answer: the paper may have got lost on its way to the phone, so it can be asked for again. */
const isUnseen = ({ submittedAt, answers, startedAt }: Attempt) => !submittedAt && !answers.size && Date.now() - startedAt < MINUTE;

const attemptsLeft = ({ world }: Call, event: GrowEvent) => {
  const { attempts } = paperOf(event);
  const used = attemptsAt(world, event).filter((attempt) => !isUnseen(attempt));
  return attempts === UNLIMITED ? UNLIMITED : Math.max(0, attempts - used.length);
};

/** An attempt of the caller's own. Nobody else may see it. */
function ownAttempt(call: Call, id: string) {
  const attempt = call.world.school.growth.attempts.find((one) => one.id === id && one.userId === call.user.userId);
  if (!attempt) throw new Refused('没有找到您的考试记录');
  return { attempt, ...examOf(call, attempt.eventId) };
}

const optionsOf = ({ options }: PaperQuestion) => options.map(({ id, answer }, index) => ({ id, answer, answerIndex: LETTERS[index] }));

function resultOf(call: Call, event: GrowEvent, attempt: Attempt): ExamResult {
  const { passingScore, questions } = paperOf(event);
  const { statuses, ...result } = mark(paperOf(event), attempt);
  return {
    ...result,
    passingScore,
    submitter: nameOf(call, attempt.userId),
    submitTime: new Date(attempt.submittedAt!).toISOString(),
    answerResults: questions.map((_, index) => statuses[index] > 5),
    balance: attemptsLeft(call, event),
    businessId: event.id,
  };
}

function latestOf(call: EventCall) {
  const { event, paper } = examOf(call, call.query.eventId);
  const attempt = latestAttempt(call.world, event);
  if (!attempt) throw new Refused('您还没有参加过该考试');
  return { event, paper, attempt };
}

export const exams: Endpoints = {
  'GET api/grow-user-task-event/paper-event/details'(call: EventCall): ExamPaperInfo {
    const { event, paper } = examOf(call, call.query.eventId);
    const { name, maxTime, passingScore, description } = paper;
    return {
      eventId: event.id,
      paperName: name,
      maxTime,
      totalScore: totalOf(paper),
      passingScore,
      retestCount: attemptsLeft(call, event),
      description,
    };
  },

  'POST api/grow-user-task-event/paper-event/start'(call: Call<{ id: string }>): ExamPaper {
    const { world, user, body } = call;
    openEvent(call, body.id);
    const { task, event, paper } = examOf(call, body.id);
    if (!attemptsLeft(call, event)) throw new Refused('考试次数已用完');
    const unseen = attemptsAt(world, event).find(isUnseen);
    // Whatever else was left open is handed in as it is.
    for (const left of attemptsAt(world, event)) if (left !== unseen) left.submittedAt ??= Date.now();
    const attempt: Attempt = unseen ?? {
      id: randomUUID(),
      eventId: event.id,
      paperId: paper.id,
      userId: user.userId,
      startedAt: 0,
      answers: new Map(),
    };
    attempt.startedAt = Date.now();
    if (!unseen) world.school.growth.attempts.push(attempt);
    workOn(world, task);
    return {
      id: paper.id,
      name: paper.name,
      paperUserRecordId: attempt.id,
      maxTime: paper.maxTime,
      questionList: paper.questions.map((question) => ({
        id: question.id,
        type: question.type,
        score: question.score,
        question: question.question,
        answerList: optionsOf(question),
      })),
    };
  },

  'PUT api/grow-user-task-event/paper-event/answer'(call: Call<ExamAnswer>) {
    const { paperUserRecordId, paperQuestionId, paperQuestionAnswerIds } = call.body;
    const { attempt, paper } = ownAttempt(call, paperUserRecordId);
    if (attempt.submittedAt) throw new Refused('试卷已提交');
    const question = paper.questions.find(({ id }) => id === paperQuestionId);
    if (!question || !paperQuestionAnswerIds.every((id) => question.options.some((option) => option.id === id)))
      throw new Refused('题目不存在');
    if (paperQuestionAnswerIds.length) attempt.answers.set(paperQuestionId, [...new Set(paperQuestionAnswerIds)]);
    else attempt.answers.delete(paperQuestionId);
  },

  /** Handed in twice, it counts as it was the first time. */
  'POST api/grow-user-task-event/paper-event/submit'(call: Call<unknown, { paperUserRecordId: string }>): ExamResult {
    const { attempt, task, event } = ownAttempt(call, call.query.paperUserRecordId);
    if (!attempt.submittedAt) {
      attempt.submittedAt = Date.now();
      workOn(call.world, task);
    }
    return resultOf(call, event, attempt);
  },

  'GET api/grow-user-task-event/paper-event/brief'(call: EventCall): ExamResult {
    const { event, attempt } = latestOf(call);
    return resultOf(call, event, attempt);
  },

  'GET api/grow-user-task-event/paper-event/record/latest'(call: EventCall): { questionList: AnalysedQuestion[] } {
    const { paper, attempt } = latestOf(call);
    const { statuses } = mark(paper, attempt);
    return {
      questionList: paper.questions.map((question, index) => ({
        type: question.type,
        question: question.question,
        answerList: optionsOf(question).map((option, at) => ({
          ...option,
          type: question.options[at].isRight ? ExamAnswerType.Correct : ExamAnswerType.Error,
        })),
        answers: attempt.answers.get(question.id),
        disableHint: !!question.isWithheld,
        recordStatus: statuses[index],
        hint: { answerHint: question.hint },
      })),
    };
  },

  'GET api/grow-user-task-event/paper-event/history-records'(call: Call<unknown, { id: string } & Place>) {
    const { event, paper } = examOf(call, call.query.id);
    const done = attemptsAt(call.world, event).filter(({ submittedAt }) => submittedAt);
    const { total, data } = pageOf(done.reverse(), call.query);
    return {
      total,
      data: data.map((attempt): ExamAttempt => {
        const { score, totalScore, completeStatus } = mark(paper, attempt);
        return { paperName: paper.name, submitTime: new Date(attempt.submittedAt!).toISOString(), score, totalScore, completeStatus };
      }),
    };
  },
};
