import { action, computed, observable } from 'mobx';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { RecordStore } from '../../../ui/loading/RecordStore';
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
  @observable accessor hasFailed = false;
  private readonly record = new RecordStore('数据加载中', () => this.ask());

  constructor(private readonly params: ExamResultParams) {}

  get examResult() {
    return this.record.data;
  }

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

  submitExam = async () => {
    this.setFailed(false);
    const outcome = await this.record.load();
    this.setFailed(!this.examResult);
    return outcome;
  };

  private ask() {
    const { paperUserRecordId, answers } = this.params;
    if (!this.isAfterExam) return GrowthTaskApi.GetExamFinishBrief(paperUserRecordId);
    return answers ? answers.handIn() : GrowthTaskApi.ExamAnswerSubmit(paperUserRecordId);
  }

  @action private setFailed(failed: boolean) {
    this.hasFailed = failed;
  }
}
