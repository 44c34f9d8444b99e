import { Button } from '@ant-design/react-native';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { Header } from '../../../navigation/ScreenFrame';
import type { ExamResult } from '../../../services/tasks/Exam';
import { ModalAlert } from '../../../ui/dialogs/ModalAlert';
import { theme } from '../../../ui/theme';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { AskToLeave } from '../../../ui/views/AskToLeave';
import { EmptyView } from '../../../ui/views/EmptyView';
import { Loaded } from '../../../ui/views/Loaded';
import { FooterSpacer } from '../shared/FooterSpacer';
import { AnswerFault } from './AnswerFault';
import { type ExamResultParams, ExamResultStore } from './ExamResultStore';
import { AnswerCard, ResultCard } from './ResultCard';

/** The result of an exam. Right after an exam, opening this screen hands the paper in. */
@observer
export class TaskExamResultScreen extends BaseScreen<ExamResultParams> {
  store = new ExamResultStore(this.params);

  componentDidMount() {
    if (this.store.isAfterExam) void this.store.submitExam();
  }

  seePaper = () => navigate('TaskExamAnalyzeScreen', { eventId: this.store.examResult!.businessId });

  reExam = () => this.screen.replaceBy('TaskExamScreen', { eventId: this.store.examResult!.businessId });

  /** A slip of the finger would cost an attempt, and the result that counts until then. */
  askForReExam = () => ModalAlert({ content: '考试一旦开始，中途退出视为提交试卷，确定重新考试吗？', onPress: this.reExam });

  renderButtons = () => (
    <AppHeaderButtons>
      <Item title="考试记录" onPress={() => navigate('TaskExamRecordScreen', { eventId: this.params.eventId! })} />
    </AppHeaderButtons>
  );

  renderUnsent = () => (
    <>
      <EmptyView emptyText="试卷没有提交成功" />
      <Button type="primary" style={styles.again} onPress={this.store.submitExam}>
        重新提交
      </Button>
    </>
  );

  renderResult = (result: ExamResult) => {
    const { isAfterExam, answerNumber } = this.store;
    const fault = this.params.answers?.fault;
    return (
      <ScrollView contentContainerStyle={styles.content}>
        {fault && (
          <View style={styles.fault}>
            <AnswerFault text={fault} />
          </View>
        )}
        <ResultCard result={result} isAfterExam={isAfterExam} {...answerNumber} />
        <AnswerCard answers={result.answerResults ?? []} />
        <View style={styles.buttons}>
          <Button style={styles.button} onPress={this.seePaper}>
            查看试卷
          </Button>
          {!!result.balance && (
            <Button type="primary" style={styles.button} onPress={this.askForReExam}>
              重新考试
            </Button>
          )}
        </View>
        <FooterSpacer />
      </ScrollView>
    );
  };

  render() {
    const { examResult, hasFailed, isAfterExam, isUnsent, submitExam } = this.store;
    return (
      <View style={styles.page}>
        <Header title={this.params.title} headerRight={isAfterExam ? undefined : this.renderButtons} />
        <AskToLeave when={() => isUnsent} title="试卷还没有提交，确定离开吗？" />
        {isUnsent ? (
          hasFailed && this.renderUnsent()
        ) : (
          <Loaded data={examResult} load={submitExam}>
            {this.renderResult}
          </Loaded>
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  again: { margin: theme.h_spacing_lg },
  content: { padding: theme.h_spacing_lg },
  fault: { marginBottom: 12 },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24, marginBottom: 12 },
  button: { flex: 1 },
});
