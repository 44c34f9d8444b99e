import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { type ExamOption, ExamQuestionType } from '../../../services/tasks/Exam';
import { theme } from '../../../ui/theme';

const labels: Partial<Record<ExamQuestionType, string>> = {
  [ExamQuestionType.SingleChoice]: '单项选择',
  [ExamQuestionType.MultipleChoice]: '多项选择',
  [ExamQuestionType.Judgment]: '判断',
};

export const questionFormatType = (type: ExamQuestionType) => labels[type];

interface QuestionBoxProps {
  type: ExamQuestionType;
  question: string;
  /** Right after the kind of the question. */
  score?: string;
  /** At the right end of its line. */
  status?: ReactNode;
  children: ReactNode;
}

/** The frame of a question, in an exam and in a paper that was marked. */
export const QuestionBox = ({ type, question, score, status, children }: QuestionBoxProps) => (
  <View style={styles.box}>
    <View style={styles.head}>
      <View style={styles.bar} />
      <Text style={styles.type}>
        {questionFormatType(type)}
        {score}
      </Text>
      {status}
    </View>
    <Text style={styles.question}>{question}</Text>
    {children}
  </View>
);

export interface OptionColors {
  color: string;
  backgroundColor: string;
}

export const CHOSEN: OptionColors = { color: '#3296FA', backgroundColor: '#EAF4FF' };

interface OptionRowProps {
  option: ExamOption;
  /** The colours once the option is chosen. */
  colors?: OptionColors;
  isChosen?: boolean;
  isMultiple?: boolean;
  onPress?: () => void;
}

export const OptionRow = ({ option, colors, isChosen = !!colors, isMultiple, onPress }: OptionRowProps) => (
  <TouchableOpacity
    accessibilityRole={isMultiple ? 'checkbox' : 'radio'}
    accessibilityLabel={`${option.answerIndex} ${option.answer}`}
    aria-checked={isChosen}
    activeOpacity={0.7}
    disabled={!onPress}
    style={[styles.option, colors && { backgroundColor: colors.backgroundColor }]}
    onPress={onPress}
  >
    <View style={[styles.letter, colors && { borderColor: colors.color }]}>
      <Text style={[styles.index, colors && { color: colors.color }]}>{option.answerIndex}</Text>
    </View>
    <Text style={[styles.answer, colors && { color: colors.color }]}>{option.answer}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  box: { paddingHorizontal: 14, paddingVertical: 16, borderRadius: 8, backgroundColor: theme.fill_base },
  head: { flexDirection: 'row', alignItems: 'center' },
  bar: { width: 3, height: 15, marginRight: 8, borderRadius: 2, backgroundColor: theme.brand_primary },
  type: { flex: 1, fontSize: 15, fontWeight: 'bold', color: theme.color_text_base },
  question: { marginVertical: 14, fontSize: 16, lineHeight: 25, color: theme.color_text_base },
  option: {
    minHeight: 46,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 8,
    paddingHorizontal: 10,
    paddingVertical: 9,
    borderRadius: 6,
    backgroundColor: '#F8F8F9',
  },
  letter: {
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 13,
    borderColor: '#D8D8D8',
    backgroundColor: theme.fill_base,
  },
  index: { fontSize: 13, color: theme.color_text_paragraph },
  answer: { flex: 1, fontSize: 15, lineHeight: 22, color: theme.color_text_paragraph },
});
