import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type AnalysedQuestion, ExamAnswerType, ExamQuestionStatus, ExamQuestionType } from '../../../services/tasks/Exam';
import { theme } from '../../../ui/theme';
import { CHOSEN, OptionRow, QuestionBox } from './QuestionBox';

const judgements = {
  [ExamQuestionStatus.Correct]: { text: '回答正确', color: '#5FC329', chosen: CHOSEN },
  [ExamQuestionStatus.Error]: { text: '回答错误', color: '#FD4056', chosen: { color: '#FD4056', backgroundColor: '#FFEDEF' } },
  [ExamQuestionStatus.Half]: { text: '答案不全', color: '#FF8A00', chosen: { color: '#FF8A00', backgroundColor: '#FFF3E2' } },
};

const LIST = '、';

/** A question as it was answered, with what would have been right unless that is withheld. */
export const ExamAnalyzeQuestionView = memo(function ExamAnalyzeQuestionView({ item }: { item: AnalysedQuestion }) {
  const { type, question, answerList = [], answers = [], disableHint, recordStatus, hint } = item;
  const judgement = disableHint ? undefined : judgements[recordStatus];
  const right = answerList.filter((option) => option.type === ExamAnswerType.Correct).map(({ answerIndex }) => answerIndex);
  const own = answers.map((id) => answerList.find((option) => option.id === id)?.answerIndex);
  return (
    <>
      <QuestionBox
        type={type}
        question={question}
        status={judgement && <Text style={[styles.status, { color: judgement.color }]}>{judgement.text}</Text>}
      >
        {answerList.map((option) => (
          <OptionRow
            key={option.id}
            option={option}
            isChosen={answers.includes(option.id)}
            colors={answers.includes(option.id) ? judgement?.chosen : undefined}
            isMultiple={type === ExamQuestionType.MultipleChoice}
          />
        ))}
      </QuestionBox>
      <View style={styles.hint}>
        {!disableHint && (
          <View style={styles.solution}>
            <Text style={styles.tag}>解析</Text>
            <Text style={[styles.text, styles.rest]}>
              正确答案：<Text style={styles.right}>{right.join(LIST)}</Text>
            </Text>
          </View>
        )}
        <Text style={styles.text}>你的答案是 {own.join(LIST) || '（未作答）'}</Text>
        {!!hint?.answerHint && <Text style={styles.text}>{hint.answerHint}</Text>}
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  status: { fontSize: 14, fontWeight: 'bold' },
  hint: { gap: 8, marginTop: 12, padding: 14, borderRadius: 8, backgroundColor: theme.fill_base },
  solution: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  tag: {
    paddingHorizontal: 8,
    lineHeight: 20,
    borderRadius: 4,
    overflow: 'hidden',
    fontSize: 12,
    color: '#fff',
    backgroundColor: '#FFB02E',
  },
  text: { fontSize: 15, lineHeight: 24, color: theme.color_text_paragraph },
  rest: { flex: 1 },
  right: { fontWeight: 'bold', color: '#5FC329' },
});
