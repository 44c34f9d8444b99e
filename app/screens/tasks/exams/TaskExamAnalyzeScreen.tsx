import { action, observable } from 'mobx';
import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { AnalysedQuestion } from '../../../services/tasks/Exam';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { LazyRequest } from '../../../ui/loading/attempt';
import { Loaded } from '../../../ui/views/Loaded';
import { ExamAnalyzeQuestionView } from './ExamAnalyzeQuestionView';
import { PagesStore } from './PagesStore';
import { QuestionPages } from './QuestionPages';

class AnalysisStore extends PagesStore<AnalysedQuestion> {
  @observable accessor isLoaded = false;

  constructor(private readonly eventId: string) {
    super();
  }

  getExamAnalyze = () => LazyRequest(async () => this.setQuestions((await GrowthTaskApi.GetExamAnalyze(this.eventId)).questionList ?? []));

  @action private setQuestions(questions: AnalysedQuestion[]) {
    this.questions = questions;
    this.isLoaded = true;
  }
}

const renderQuestion = (question: AnalysedQuestion) => <ExamAnalyzeQuestionView item={question} />;

/** The latest paper of an exam, marked. */
@observer
export class TaskExamAnalyzeScreen extends BaseScreen<{ eventId: string }> {
  static options = { title: '' };

  store = new AnalysisStore(this.params.eventId);

  render() {
    const { store } = this;
    return (
      <Loaded data={store.isLoaded || undefined} load={store.getExamAnalyze}>
        {() => <QuestionPages store={store} renderQuestion={renderQuestion} />}
      </Loaded>
    );
  }
}
