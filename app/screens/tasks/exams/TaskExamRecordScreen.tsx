import { StyleSheet, Text, View } from 'react-native';
import { formatTime } from '../../../forms/record/formatters';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { type ExamAttempt, ExamResultType } from '../../../services/tasks/Exam';
import { GrowthTaskApi } from '../../../services/tasks/GrowthTaskApi';
import { CountLine, ListPage, PlainListStore } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';

const [FREE, LINE, SIGN, BESIDE] = [54, 21, 18, 210];

/** A long name takes several lines. */
const rowHeight = ({ paperName = '' }: ExamAttempt, width: number) => FREE + LINE * Math.ceil((SIGN * paperName.length) / (width - BESIDE));

function renderAttempt({ paperName, submitTime, score = 0, totalScore, completeStatus }: ExamAttempt) {
  const isPassed = completeStatus === ExamResultType.Pass;
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Text style={styles.name}>{paperName}</Text>
        <Text style={styles.time}>{formatTime(submitTime)}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.result}>
          得分/总分：<Text style={styles.score}>{score}</Text>
          {` /${totalScore}`}
        </Text>
        <Text style={[styles.tag, isPassed && styles.passed]}>{isPassed ? '合格' : '不合格'}</Text>
      </View>
    </View>
  );
}

/** All attempts at an exam. */
export class TaskExamRecordScreen extends BaseScreen<{ eventId: string }> {
  store = new PlainListStore(GrowthTaskApi.GetExamRecord, { id: this.params.eventId });

  render() {
    const { store } = this;
    return (
      <ListPage
        store={store}
        renderHead={() => (store.pageData.length ? <CountLine title="记录总数（条）:" count={store.total} /> : null)}
        rowHeight={rowHeight}
        renderRow={renderAttempt}
        renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoRecord} emptyText="暂时没有信息哦~" />}
      />
    );
  }
}

const styles = StyleSheet.create({
  row: {
    flex: 1,
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: theme.h_spacing_lg,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
    backgroundColor: theme.fill_base,
  },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  name: { flex: 1, fontSize: 16, lineHeight: LINE, fontWeight: 'bold', color: theme.color_text_base },
  time: { fontSize: 13, color: theme.color_text_caption },
  result: { fontSize: 14, lineHeight: 20, color: theme.color_text_paragraph },
  score: { fontWeight: 'bold', color: theme.brand_primary },
  tag: {
    paddingHorizontal: 8,
    lineHeight: 20,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    color: '#FD4056',
    backgroundColor: '#FFE3E7',
  },
  passed: { color: '#5FC329', backgroundColor: '#DFF3D4' },
});
