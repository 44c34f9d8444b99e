import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { type ExamResult, ExamResultType } from '../../../services/tasks/Exam';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';

interface ResultCardProps {
  result: ExamResult;
  isAfterExam: boolean;
  /** How many questions were answered rightly, and how many were not. */
  correct: number;
  error: number;
}

export function ResultCard({ result, isAfterExam, correct, error }: ResultCardProps) {
  const { score = 0, totalScore, passingScore = 0, submitter, submitTime, completeStatus } = result;
  const isPassed = completeStatus === ExamResultType.Pass;
  const facts = [
    `试卷满分：${totalScore}分`,
    `合格分数：${passingScore}分`,
    `试卷提交人：${submitter}`,
    `交卷时间：${submitTime ? dayjs(submitTime).format('YYYY年MM月DD日 HH:mm') : ''}`,
  ];
  return (
    <View style={styles.card}>
      <Text style={styles.headline}>{isAfterExam ? '提交成功！' : '您的试卷已完成'}</Text>
      <Text style={styles.line}>
        {isAfterExam ? '您的得分' : '最终得分'}
        {'是 '}
        <Text style={styles.score}>{score}</Text>
        {' 分！'}
      </Text>
      {facts.map((fact) => (
        <Text key={fact} style={styles.fact}>
          {fact}
        </Text>
      ))}
      <View style={styles.counts}>
        <Icon name="tongguo" size={16} color={GREEN} />
        <Text style={styles.count}>正确数：{correct}</Text>
        <Icon name="cuo" size={16} color={RED} />
        <Text style={styles.count}>错误数：{error}</Text>
      </View>
      {!!completeStatus && (
        <Text style={[styles.verdict, isPassed && styles.passed]}>{isPassed ? '恭喜！成绩合格！' : '很遗憾！成绩不合格。'}</Text>
      )}
    </View>
  );
}

/** One answer for each question: whether it was right. */
export const AnswerCard = ({ answers }: { answers: boolean[] }) => (
  <>
    <Text style={styles.heading}>答题卡</Text>
    <View style={styles.marks}>
      {answers.map((isRight, index) => (
        <View
          key={index}
          accessibilityLabel={`第${index + 1}题${isRight ? '正确' : '错误'}`}
          style={[styles.mark, isRight && styles.right]}
        >
          <Text style={[styles.number, isRight && styles.rightNumber]}>{index + 1}</Text>
        </View>
      ))}
    </View>
  </>
);

const GREEN = '#5FC329';
const RED = '#FD4056';
const AMBER = '#FF8A00';

const styles = StyleSheet.create({
  card: { padding: 20, borderRadius: 10, backgroundColor: '#F5F9FF' },
  headline: { fontSize: 20, fontWeight: 'bold', color: theme.color_text_base },
  line: { marginVertical: 6, fontSize: 16, lineHeight: 48, color: theme.color_text_base },
  score: { fontSize: 36, fontWeight: 'bold', color: AMBER },
  fact: { fontSize: 14, lineHeight: 28, color: theme.color_text_paragraph },
  counts: { flexDirection: 'row', alignItems: 'center', marginTop: 8 },
  count: { marginLeft: 6, marginRight: 28, fontSize: 14, lineHeight: 22, color: theme.color_text_paragraph },
  verdict: { marginTop: 16, fontSize: 17, fontWeight: 'bold', color: RED },
  passed: { color: AMBER },
  heading: { marginTop: 24, fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  marks: { flexDirection: 'row', flexWrap: 'wrap', gap: 14, marginTop: 14 },
  mark: { width: 36, height: 36, borderRadius: 18, alignItems: 'center', justifyContent: 'center', backgroundColor: '#FFE3E7' },
  right: { backgroundColor: '#DFF3D4' },
  number: { fontSize: 14, color: RED },
  rightNumber: { color: '#3E9A12' },
});
