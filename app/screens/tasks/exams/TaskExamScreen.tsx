import { Button } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { ExamQuestion } from '../../../services/tasks/Exam';
import { theme } from '../../../ui/theme';
import { OnLeaving } from '../../../ui/views/AskToLeave';
import { AnswerFault } from './AnswerFault';
import { ExamCountdown } from './ExamCountdown';
import { ExamQuestionView } from './ExamQuestionView';
import { ExamStore } from './ExamStore';
import { QuestionPages } from './QuestionPages';

const PATIENCE = 300;

/**
 * Says that answers are still being saved, or did not arrive. It covers no question, and waits a moment, because most answers are saved at
 * once.
 */
const SavingSign = observer(({ store }: { store: ExamStore }) => {
  const { unsaved = 0, fault } = store.answers ?? {};
  const isSaving = unsaved > 0;
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    if (!isSaving) return;
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [isSaving]);
  if (fault) return <AnswerFault text={fault} />;
  return <Text style={styles.saving}>{isLate && '答案保存中'}</Text>;
});

@observer
export class TaskExamScreen extends BaseScreen<{ eventId: string }> {
  store = new ExamStore(this.params.eventId, (result) => this.screen.replaceBy('TaskExamResultScreen', result));

  componentDidMount() {
    void this.store.getExamInfo();
  }

  renderQuestion = (question: ExamQuestion) => <ExamQuestionView item={question} store={this.store} />;

  handIn = (
    <Button type="primary" style={styles.button} onPress={this.store.handInPaper}>
      提交答案
    </Button>
  );

  render() {
    const { store } = this;
    return (
      <View style={styles.page}>
        <OnLeaving when={() => store.isRunning} run={store.onBackIntercept} />
        <View style={styles.line}>
          <SavingSign store={store} />
          {store.timeTotal > 0 && <ExamCountdown timeTotal={store.timeTotal} timeoutTrigger={store.timeoutTrigger} />}
        </View>
        <QuestionPages store={store} renderQuestion={this.renderQuestion} lastButton={this.handIn} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  line: { height: 36, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: theme.h_spacing_lg },
  saving: { fontSize: 13, color: theme.color_text_caption },
  button: { flex: 1 },
});
