import { action, observable } from 'mobx';
import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { AnalysedQuestion } from '../../../services/tasks/Exam';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { LazyRequest } from '../../../ui/loading';
import { ReloadView } from '../../../ui/views/ReloadView';
import { ExamAnalyzeQuestionView } from './ExamAnalyzeQuestionView';
import { PagesStore } from './PagesStore';
import { QuestionPages } from './QuestionPages';

class AnalysisStore extends PagesStore<AnalysedQuestion> {
  @observable accessor hasFailed = false;

  constructor(private readonly eventId: string) {
    super();
  }

  getExamAnalyze = () => {
    this.setFailed(false);
    return LazyRequest(
      async () => this.setQuestions((await GrowthTaskApi.GetExamAnalyze(this.eventId)).questionList),
      undefined,
      () => this.setFailed(true),
    );
  };

  @action private setQuestions(questions: AnalysedQuestion[]) {
    this.questions = questions;
  }

  @action private setFailed(failed: boolean) {
    this.hasFailed = failed;
  }
}

const renderQuestion = (question: AnalysedQuestion) => <ExamAnalyzeQuestionView item={question} />;

/** The latest paper of an exam, marked. */
@observer
export class TaskExamAnalyzeScreen extends BaseScreen<{ eventId: string }> {
  static options = { title: '' };

  store = new AnalysisStore(this.params.eventId!);

  componentDidMount() {
    void this.store.getExamAnalyze();
  }

  render() {
    const { store } = this;
    if (store.hasFailed) return <ReloadView text="试卷没有加载出来" onReload={store.getExamAnalyze} />;
    return <QuestionPages store={store} renderQuestion={renderQuestion} />;
  }
}
