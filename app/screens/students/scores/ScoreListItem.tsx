import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { navigate } from '../../../navigation/NavigationService';
import { isStrNull } from '../../../ui/details/formatters';
import { Icon, type IconName } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { ImageDefaultType, ImageView } from '../../../ui/views/ImageView';
import { isAbsent, type ListedScore, toPoints } from './ScoreRecord';

export const SCORE_ITEM_HEIGHT = 235;

const scoreText = ({ score, totalScore }: ListedScore) => (isAbsent(score ?? -1) ? '缺考' : `${toPoints(score)}/${toPoints(totalScore)}分`);

/** One score of the class score book. */
export function ScoreListItem({ score }: { score: ListedScore }) {
  const { id, examName, examDate, studentName, studentSn, studentAvatar, operator, subject, ranking, gradeRanking } = score;
  const facts: [IconName, label: string, text: string][] = [
    ['score_sn', '学员编号:', studentSn],
    ['score_source', '添加人员:', operator.name],
    ['score_subject', '科目:', subject],
    ['score_score', '分数:', scoreText(score)],
    ['score_rank', '班级名次:', isStrNull(ranking)],
    ['score_rank', '年级名次:', isStrNull(gradeRanking)],
  ];
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.card} onPress={() => navigate('ScoreDetailScreen', { id })}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.exam}>
          {examName}
        </Text>
        <Text style={styles.date}>{String(examDate)}</Text>
      </View>
      <View style={styles.body}>
        <ImageView source={{ uri: studentAvatar }} defaultSource={ImageDefaultType.DefaultStuUrl} style={styles.avatar} />
        <View style={styles.facts}>
          <Text numberOfLines={1} style={styles.name}>
            {studentName}
          </Text>
          {facts.map(([icon, label, text]) => (
            <View key={label} style={styles.fact}>
              <Icon name={icon} size={13} />
              <Text numberOfLines={1} style={styles.text}>
                {label}
                {text}
              </Text>
            </View>
          ))}
        </View>
      </View>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    height: SCORE_ITEM_HEIGHT - 10,
    marginHorizontal: theme.h_spacing_lg,
    paddingHorizontal: theme.h_spacing_lg,
    borderRadius: 10,
    backgroundColor: theme.fill_base,
  },
  head: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_md,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  exam: { flex: 1, fontSize: 16, fontWeight: 'bold', color: theme.color_text_base },
  date: { fontSize: 13, color: theme.color_text_caption },
  body: { flex: 1, flexDirection: 'row', gap: theme.h_spacing_lg, paddingVertical: theme.v_spacing_md },
  avatar: { width: 34, height: 34, borderRadius: 4 },
  facts: { flex: 1, justifyContent: 'space-between' },
  name: { fontSize: 15, fontWeight: 'bold', color: theme.color_text_paragraph },
  fact: { flexDirection: 'row', alignItems: 'center', gap: theme.h_spacing_sm },
  text: { flex: 1, fontSize: 13, color: theme.color_text_paragraph },
});
