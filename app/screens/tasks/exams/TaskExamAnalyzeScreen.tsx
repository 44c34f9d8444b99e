import { observer } from 'mobx-react';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { AnalysedQuestion } from '../../../services/tasks/Exam';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { Loaded } from '../../../ui/views/Loaded';
import { ExamAnalyzeQuestionView } from './ExamAnalyzeQuestionView';
import { PagesStore } from './PagesStore';
import { QuestionPages } from './QuestionPages';

const renderQuestion = (question: AnalysedQuestion) => <ExamAnalyzeQuestionView item={question} />;

/** The latest paper of an exam, marked. */
@observer
export class TaskExamAnalyzeScreen extends BaseScreen<{ eventId: string }> {
  record = new RecordStore('数据加载中', async () => {
    const { questionList } = await GrowthTaskApi.GetExamAnalyze(this.params.eventId);
    return new PagesStore(questionList);
  });

  render() {
    return (
      <Loaded data={this.record.data} load={this.record.load}>
        {(store) => <QuestionPages store={store} renderQuestion={renderQuestion} />}
      </Loaded>
    );
  }
}
