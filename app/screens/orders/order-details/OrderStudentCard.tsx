import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RecordCard } from '../../../crm/CardPage';
import { navigate } from '../../../navigation/NavigationService';
import { TagChip } from '../../../ui/filter/TagChip';
import { Icon, type IconName } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { ImageDefaultType, ImageView } from '../../../ui/views/ImageView';
import type { OrderDetail } from '../api/OrderDetail';
import { shortDutyText } from '../shared/dutyNames';

const signedTypes: Record<number, string> = { 1: '新签', 2: '续费' };

const Fact = ({ icon, label, children }: { icon: IconName; label: string; children?: ReactNode }) => (
  <View style={styles.fact}>
    <Icon name={icon} size={14} />
    <Text numberOfLines={1} style={styles.text}>
      {label}
      {children || '暂无'}
    </Text>
  </View>
);

interface OrderStudentCardProps {
  order: OrderDetail;
  /** The name of the order's status. */
  status?: string;
  gradeLabel: string;
  dutyPersons?: string[];
}

/** The student of an order, with the order's status. */
export function OrderStudentCard({ order, status, gradeLabel, dutyPersons }: OrderStudentCardProps) {
  const { studentId, stuAvatar, stuName, stuGender, signedType, ownerName, stuGrade } = order;
  const openTeam = () => navigate('HelpStuGroupDetailScreen', { studentId });
  return (
    <RecordCard style={styles.card}>
      <ImageView source={{ uri: stuAvatar }} defaultSource={ImageDefaultType.DefaultStuUrl} style={styles.avatar} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text style={styles.name}>{stuName}</Text>
          <Icon name={stuGender === 0 ? 'studentGirl' : 'studentBoy'} width={13} height={18} />
          <TagChip title={status} fontSize={11} textColor="#FF781B" backgroundColor="#fff" style={[styles.chip, styles.status]} />
          {signedType in signedTypes && (
            <TagChip title={signedTypes[signedType]} fontSize={11} textColor="#6AC116" backgroundColor="#E5F3DC" style={styles.chip} />
          )}
        </View>
        <Fact icon="studentCardCharge" label="签约负责人: ">
          {ownerName || '暂无'}
        </Fact>
        <Fact icon="studentCardGrade" label={gradeLabel}>
          {stuGrade}
        </Fact>
        <Fact icon="studentCardTeachers" label="助学团成员: ">
          {!!dutyPersons?.length && (
            <Text accessibilityRole="link" style={styles.link} onPress={openTeam}>
              {shortDutyText(dutyPersons)}
            </Text>
          )}
        </Fact>
      </View>
    </RecordCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 14, padding: theme.h_spacing_lg },
  avatar: { width: 54, height: 54, borderRadius: 27 },
  texts: { flex: 1, gap: 2 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6, marginBottom: 4 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  chip: { height: 20 },
  status: { borderWidth: 1, borderColor: '#FF781B' },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  // The names open the team: a line is as high as a finger needs.
  text: { flex: 1, fontSize: 13, lineHeight: 26, color: theme.color_text_paragraph },
  link: { color: theme.color_link },
});
