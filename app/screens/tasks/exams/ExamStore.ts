import { action, observable } from 'mobx';
import { screenInFront } from '../../../navigation/NavigationService';
import { TenantEnv } from '../../../services/session/TenantEnv';
import { type ExamPaper, type ExamQuestion, ExamQuestionType } from '../../../services/tasks/Exam';
import { type ExamPlace, GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { ModalAlert, ModalType } from '../../../ui/dialogs/ModalAlert';
import { attempt } from '../../../ui/loading/attempt';
import { AnswerOutbox } from './AnswerOutbox';
import type { ExamResultParams } from './ExamResultStore';
import { PagesStore } from './PagesStore';

const isMultiple = ({ type }: ExamQuestion) => type === ExamQuestionType.MultipleChoice;

/** An exam from its beginning until its paper is handed in. */
export class ExamStore extends PagesStore<ExamQuestion> {
  /** In seconds; 0 without a limit. */
  @observable accessor timeTotal = 0;
  @observable.ref accessor answers: AnswerOutbox | undefined;
  /** Ids of the chosen options, by question. */
  readonly selected = observable.map<string, string[]>({}, { deep: false });
  private examInfo?: Omit<ExamPaper, 'questionList'>;
  private timeout = false;
  private isHandedIn = false;
  private closeQuestion?: () => void;

  constructor(
    private readonly eventId: string,
    /** Shows the result in place of the exam. */
    private readonly showResult: (params: ExamResultParams) => void,
  ) {
    super();
  }

  /** The paper would be lost with the screen. */
  get isRunning() {
    return !!this.examInfo && !this.isHandedIn;
  }

  /** Beginning uses up an attempt, so the user cannot leave before the paper has loaded. */
  getExamInfo = async () => {
    const screen = screenInFront();
    const hasBegun = await attempt('数据加载中', async () => {
      const place = await TenantEnv.getHeaders();
      this.begin(await GrowthTaskApi.ExamStart(this.eventId, place), place);
    });
    if (!hasBegun) screen.goBack();
  };

  answerHandle = (question: ExamQuestion, optionId: string) => {
    if (this.hasJustTurned) return;
    const { id } = question;
    const before = this.selected.get(id) ?? [];
    const others = before.filter((chosen) => chosen !== optionId);
    const toggled = others.length < before.length ? others : [...before, optionId];
    this.choose(id, isMultiple(question) ? toggled : [optionId]);
  };

  /** This button appears where "下一题" was: the second tap of a double tap there must not hand in the paper. */
  handInPaper = () => {
    if (!this.hasJustTurned) this.submitPaper();
  };

  submitPaper = () => {
    if (!this.isRunning) return;
    this.isHandedIn = true;
    const { paperUserRecordId, name } = this.examInfo!;
    this.showResult({ type: 1, paperUserRecordId, title: name, answers: this.answers });
  };

  /** Asks before the exam is left, unless its time is over. */
  onBackIntercept = () => {
    if (!this.timeout) this.closeQuestion = ModalAlert({ content: '正在考试，是否提交试卷?', onPress: this.submitPaper });
  };

  timeoutTrigger = () => {
    if (!this.isRunning) return;
    this.timeout = true;
    this.closeQuestion?.();
    ModalAlert({ type: ModalType.onlyOne, content: '考试时间到，已提交试卷', mustAnswer: true, onPress: this.submitPaper });
  };

  @action private begin({ questionList = [], ...examInfo }: ExamPaper, place: ExamPlace) {
    const { paperUserRecordId, id: paperId, maxTime } = examInfo;
    this.examInfo = examInfo;
    this.questions = questionList;
    this.timeTotal = 60 * (maxTime || 0);
    this.answers = new AnswerOutbox(
      { paperUserRecordId, paperId },
      place,
      this.goOn,
      questionList.map(({ id }) => id),
    );
  }

  @action private choose(questionId: string, optionIds: string[]) {
    this.selected.set(questionId, optionIds);
    this.answers!.save(questionId, optionIds);
  }

  /** Turns to the next question after one that takes a single answer, unless the user has turned the page since. */
  private goOn = (questionId: string) => {
    const shown = this.questions[this.currentPage - 1];
    if (shown.id === questionId && !isMultiple(shown)) this.jumpQuestion(this.currentPage);
  };
}
