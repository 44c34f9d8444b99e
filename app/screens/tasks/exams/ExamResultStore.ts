import { action, computed, observable } from 'mobx';
import type { ExamResult } from '../../../services/tasks/Exam';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { LazyRequest } from '../../../ui/loading/attempt';
import type { AnswerOutbox } from './AnswerOutbox';

export interface ExamResultParams {
  /** 1 right after an exam, whose paper is handed in here; 2 for one that was taken before. */
  type: 1 | 2;
  /** The attempt; for an earlier exam its event. */
  paperUserRecordId: string;
  title: string;
  eventId?: string;
  answers?: AnswerOutbox;
}

export class ExamResultStore {
  @observable.ref accessor examResult: ExamResult | undefined;
  @observable accessor hasFailed = false;

  constructor(private readonly params: ExamResultParams) {}

  get isAfterExam() {
    return this.params.type === 1;
  }

  /** The paper has not reached the platform yet. */
  get isUnsent() {
    return this.isAfterExam && !this.examResult;
  }

  @computed get answerNumber() {
    const answers = this.examResult?.answerResults ?? [];
    const correct = answers.filter(Boolean).length;
    return { correct, error: answers.length - correct };
  }

  submitExam = () => {
    this.setFailed(false);
    return LazyRequest(
      async () => this.setResult(await this.ask()),
      undefined,
      () => this.setFailed(true),
    );
  };

  private ask() {
    const { paperUserRecordId, answers } = this.params;
    if (!this.isAfterExam) return GrowthTaskApi.GetExamFinishBrief(paperUserRecordId);
    return answers ? answers.handIn() : GrowthTaskApi.ExamAnswerSubmit(paperUserRecordId);
  }

  @action private setResult(result: ExamResult) {
    this.examResult = result;
  }

  @action private setFailed(failed: boolean) {
    this.hasFailed = failed;
  }
}
