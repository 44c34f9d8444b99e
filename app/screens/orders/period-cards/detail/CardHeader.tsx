import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RecordCard } from '../../../../crm/CardPage';
import { navigate } from '../../../../navigation/NavigationService';
import type { PeriodCardDetail } from '../../../../services/orders/PeriodCardRecord';
import { Icon, type IconName } from '../../../../ui/icons';
import { theme } from '../../../../ui/theme';
import { ImageDefaultType, ImageView } from '../../../../ui/views/ImageView';
import { shortDutyText } from '../../shared/dutyNames';

const Fact = ({ icon, label, children }: { icon: IconName; label: string; children: ReactNode }) => (
  <View style={styles.fact}>
    <Icon name={icon} size={14} />
    <Text numberOfLines={1} style={styles.text}>
      {label}
      {children}
    </Text>
  </View>
);

/** The student to whom the card belongs. */
export function CardHeader({ card, dutyPersons }: { card: PeriodCardDetail; dutyPersons?: string[] }) {
  const { studentId, studentName, gender, ownerName, grade, school } = card;
  const openTeam = () => navigate('HelpStuGroupDetailScreen', { studentId });
  return (
    <View>
      <View style={styles.band} />
      <RecordCard style={styles.card}>
        <ImageView defaultSource={ImageDefaultType.DefaultStuUrl} style={styles.avatar} />
        <View style={styles.texts}>
          <View style={styles.head}>
            <Text numberOfLines={1} style={styles.name}>
              {studentName}
            </Text>
            <Icon name={gender === 0 ? 'studentGirl' : 'studentBoy'} width={13} height={18} />
          </View>
          <Fact icon="studentCardCharge" label="学员负责人：">
            {ownerName || '无'}
          </Fact>
          <Fact icon="studentCardGrade" label="年级：">
            {grade || '无'}
          </Fact>
          <Fact icon="studentCardSchool" label="学校：">
            {school || '无'}
          </Fact>
          <Fact icon="studentCardTeachers" label="助学团成员：">
            {dutyPersons?.length ? (
              <Text accessibilityRole="link" style={styles.link} onPress={openTeam}>
                {shortDutyText(dutyPersons)}
              </Text>
            ) : dutyPersons ? (
              '暂无'
            ) : (
              '暂无权限'
            )}
          </Fact>
        </View>
      </RecordCard>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, left: 0, right: 0, height: 100, backgroundColor: theme.brand_primary },
  card: {
    flexDirection: 'row',
    gap: 14,
    marginTop: 6,
    marginHorizontal: theme.h_spacing_lg,
    marginBottom: theme.v_spacing_md,
    padding: theme.h_spacing_lg,
  },
  avatar: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 4 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flex: 1, fontSize: 13, lineHeight: 24, color: theme.color_text_paragraph },
  link: { color: '#17AAFF' },
});
