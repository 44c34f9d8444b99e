import NetInfo from '@react-native-community/netinfo';
import { isAxiosError } from 'axios';
import { action, observable } from 'mobx';
import type { ExamAnswer } from '../../../services/tasks/Exam';
import { type ExamPlace, GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';

const SOON = 3000;
const LATEST = 30_000;

const BROKEN = 500;

const statusOf = (error: unknown) => (isAxiosError(error) ? error.response?.status : undefined);

/**
 * Brings what is chosen in an exam to the platform: one answer after the other, of each question the newest. What got lost on the
 * way goes out again, also when the exam has been left; what was refused does not.
 */
export class AnswerOutbox {
  /** Answers are on their way, or wait for the network. */
  @observable accessor isBusy = false;
  private readonly waiting = new Map<string, ExamAnswer>();
  private turn = Promise.resolve(true);
  private next?: Promise<boolean>;
  private timer?: ReturnType<typeof setTimeout>;
  private pause = SOON;

  constructor(
    private readonly attempt: Pick<ExamAnswer, 'paperUserRecordId' | 'paperId'>,
    /** The organisation for which the exam began. */
    private readonly place: ExamPlace,
    private readonly onSaved: (questionId: string) => void,
  ) {}

  save(paperQuestionId: string, paperQuestionAnswerIds: string[]) {
    this.waiting.set(paperQuestionId, { ...this.attempt, paperQuestionId, paperQuestionAnswerIds });
    this.setBusy(true);
    void this.flush();
  }

  /** Hands the paper in, with everything that was chosen before. */
  async handIn() {
    if (!(await this.flush())) throw new Error('The platform has not got all answers');
    return GrowthTaskApi.ExamAnswerSubmit(this.attempt.paperUserRecordId, this.place);
  }

  /** Whether nothing waits any more. Whatever is asked for while answers go out waits for them. */
  private flush() {
    return (this.next ??= this.turn.then(() => {
      this.next = undefined;
      return (this.turn = this.sendAll());
    }));
  }

  private async sendAll(): Promise<boolean> {
    clearTimeout(this.timer);
    for (const [id, answer] of this.waiting) {
      try {
        await GrowthTaskApi.ExamAnswerSave(answer, this.place);
      } catch (error) {
        const status = statusOf(error);
        if (status && status < BROKEN) {
          if (this.isNewest(answer)) this.waiting.delete(id);
          continue;
        }
        // A broken server says so each time: it is asked again with the next answer.
        if (!status) this.tryLater();
        return false;
      }
      this.pause = SOON;
      if (!this.isNewest(answer)) continue;
      this.waiting.delete(id);
      this.onSaved(id);
    }
    // Of a question whose answer was under way something else was chosen.
    if (this.waiting.size) return this.sendAll();
    this.setBusy(false);
    return true;
  }

  private isNewest = (answer: ExamAnswer) => this.waiting.get(answer.paperQuestionId) === answer;

  private tryLater() {
    clearTimeout(this.timer);
    this.timer = setTimeout(async () => {
      const { isConnected } = await NetInfo.fetch();
      if (isConnected === false) return this.tryLater();
      this.pause = Math.min(2 * this.pause, LATEST);
      void this.flush();
    }, this.pause);
  }

  @action private setBusy(busy: boolean) {
    this.isBusy = busy;
  }
}
