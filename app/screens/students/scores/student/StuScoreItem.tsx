import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { navigate } from '../../../../navigation/NavigationService';
import { Icon } from '../../../../ui/icons';
import { theme } from '../../../../ui/theme';
import { type StudentScore, toPoints } from '../ScoreRecord';

export const STU_SCORE_HEIGHT = 65;

/** One score of a student. An absent student has 0 points. */
export function StuScoreItem({ data }: { data: StudentScore }) {
  const { id, examName, examDate, subject, score, totalScore, operator } = data;
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={() => navigate('MyStuScoreDetailScreen', { id })}>
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text numberOfLines={1} style={styles.exam}>
            {examName}
          </Text>
          <Text style={styles.detail}>{dayjs(examDate).format('YYYY/MM/DD')}</Text>
        </View>
        <View style={styles.line}>
          <Text numberOfLines={1} style={[styles.strong, styles.subject]}>
            {subject}
          </Text>
          <Text style={[styles.detail, styles.points]}>
            <Text style={styles.strong}>{toPoints(Math.max(score ?? 0, 0))}</Text>/{toPoints(totalScore)}分
          </Text>
          <Text numberOfLines={1} style={[styles.detail, styles.adder]}>
            添加人员：{operator.name}
          </Text>
        </View>
      </View>
      <Icon name="youjiantou" size={14} color={theme.color_icon_base} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    height: STU_SCORE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_md,
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  texts: { flex: 1, gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: theme.h_spacing_md },
  exam: { flex: 1, fontSize: 15, color: theme.color_text_base },
  detail: { fontSize: 12, color: theme.color_text_caption },
  strong: { fontSize: 13, color: '#FF8A00' },
  subject: { flexShrink: 0, maxWidth: '35%' },
  points: { flexShrink: 0 },
  adder: { flexShrink: 1 },
});
