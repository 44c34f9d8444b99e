import { isAxiosError } from 'axios';
import { action, observable } from 'mobx';
import { isRefused } from '../../../services/http/refusal';
import { onAppEvent } from '../../../services/notices/appEvents';
import type { ExamAnswer } from '../../../services/tasks/Exam';
import { type ExamPlace, GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';

/** Between two tries. */
const SOON = 2000;
const LATEST = 30_000;

/** A gateway says these in the platform's place, which has heard nothing. */
const UNREACHED = [502, 503, 504];

/**
 * Sends the answers of an exam to the platform, one after the other, and of each question only the newest. Answers that did not arrive are
 * sent again until the user logs out, even after they have left the exam; refused ones are not. Failures show no dialog over the exam,
 * because its time runs on.
 */
export class AnswerOutbox {
  /** The last try did not get through. */
  @observable accessor hasFailed = false;
  /** Why an answer was not taken, by question. */
  private readonly refusals = observable.map<string, string>();
  private readonly waiting = observable.map<string, ExamAnswer>({}, { deep: false });
  private turn = Promise.resolve(true);
  private next?: Promise<boolean>;
  private timer?: ReturnType<typeof setTimeout>;
  private pause = SOON;
  private isOver = false;

  constructor(
    private readonly attempt: Pick<ExamAnswer, 'paperUserRecordId' | 'paperId'>,
    /** The organisation for which the exam began. */
    private readonly place: ExamPlace,
    private readonly onSaved: (questionId: string) => void,
    /** In the order of the paper. */
    private readonly questionIds: string[],
  ) {
    const stopListening = onAppEvent('SessionEnded', () => {
      stopListening();
      this.stop();
    });
  }

  /** For how many questions the platform lacks the newest answer. */
  get unsaved() {
    return this.waiting.size;
  }

  /** Which answers are missing, and why. */
  get fault() {
    if (this.hasFailed && this.unsaved && !this.isOver) return `${this.unsaved}题答案未保存，正在重试`;
    const isMissing = (id: string) => this.refusals.has(id) || (this.isOver && this.waiting.has(id));
    const missing = this.questionIds.flatMap((id, index) => (isMissing(id) ? [index + 1] : []));
    const [reason = '系统异常'] = this.refusals.values();
    return missing.length ? `第${missing.join('、')}题答案没有保存：${reason}` : undefined;
  }

  @action save(paperQuestionId: string, paperQuestionAnswerIds: string[]) {
    this.pause = SOON;
    this.refusals.delete(paperQuestionId);
    this.waiting.set(paperQuestionId, { ...this.attempt, paperQuestionId, paperQuestionAnswerIds });
    void this.flush();
  }

  /** Hands the paper in, with everything that was chosen before. An answer that the platform cannot take holds up no paper. */
  async handIn() {
    if (!(await this.flush())) throw new Error('The platform has not got all answers');
    const result = await GrowthTaskApi.ExamAnswerSubmit(this.attempt.paperUserRecordId, this.place);
    this.stop();
    return result;
  }

  private stop() {
    this.isOver = true;
    clearTimeout(this.timer);
  }

  /**
   * Sends all waiting answers, and resolves with whether the platform has answered to each. Calls that come while answers are being sent share one more round
   * after that.
   */
  private flush() {
    return (this.next ??= this.turn.then(() => {
      this.next = undefined;
      return (this.turn = this.sendAll());
    }));
  }

  private async sendAll() {
    clearTimeout(this.timer);
    const tried = new Set<ExamAnswer>();
    let isReached = true;
    while (isReached && !this.isOver) {
      const [answer] = this.waiting.values();
      if (!answer || tried.has(answer)) break;
      tried.add(answer);
      try {
        await GrowthTaskApi.ExamAnswerSave(answer, this.place);
        if (this.remove(answer)) this.onSaved(answer.paperQuestionId);
      } catch (error) {
        if (!isRefused(error)) {
          this.putBack(answer);
          isReached = isAxiosError(error) && !!error.response && !UNREACHED.includes(error.response.status);
        } else if (this.remove(answer)) this.setRefusal(answer, error.response.data.message || '请重新作答');
      }
    }
    this.setFailed(this.waiting.size > 0);
    if (this.hasFailed && !this.isOver) this.tryLater();
    return isReached;
  }

  /** False if something else was chosen while the answer was under way. */
  @action private remove(answer: ExamAnswer) {
    return this.waiting.get(answer.paperQuestionId) === answer && this.waiting.delete(answer.paperQuestionId);
  }

  /** Puts the answer at the end, so that one which the platform cannot handle does not hold up the others. */
  @action private putBack({ paperQuestionId }: ExamAnswer) {
    const newest = this.waiting.get(paperQuestionId)!;
    this.waiting.delete(paperQuestionId);
    this.waiting.set(paperQuestionId, newest);
  }

  private tryLater() {
    this.timer = setTimeout(() => void this.flush(), this.pause);
    this.pause = Math.min(2 * this.pause, LATEST);
  }

  @action private setRefusal({ paperQuestionId }: ExamAnswer, refusal: string) {
    this.refusals.set(paperQuestionId, refusal);
  }

  @action private setFailed(hasFailed: boolean) {
    this.hasFailed = hasFailed;
  }
}
