import { StyleSheet, View } from 'react-native';
import { RecordCard } from '../../../../crm/CardPage';
import { StudentName, StudentPicture } from '../../../../crm/students/StudentPerson';
import type { PeriodCardDetail } from '../../../../services/orders/PeriodCardRecord';
import { theme } from '../../../../ui/theme';
import { StudentFact, TeamNames } from '../../shared/StudentFact';

const LINE = 24;

/** The student to whom the card belongs. */
export function CardHeader({ card, dutyPersons }: { card: PeriodCardDetail; dutyPersons?: string[] }) {
  const { studentId, studentName: name, gender, ownerName, grade, school } = card;
  return (
    <View>
      <View style={styles.band} />
      <RecordCard style={styles.card}>
        <StudentPicture size={40} />
        <View style={styles.texts}>
          <View style={styles.head}>
            <StudentName student={{ name, gender }} />
          </View>
          <StudentFact icon="studentCardCharge" lineHeight={LINE}>
            学员负责人：{ownerName || '无'}
          </StudentFact>
          <StudentFact icon="studentCardGrade" lineHeight={LINE}>
            年级：{grade || '无'}
          </StudentFact>
          <StudentFact icon="studentCardSchool" lineHeight={LINE}>
            学校：{school || '无'}
          </StudentFact>
          <StudentFact icon="studentCardTeachers" lineHeight={LINE}>
            助学团成员：
            {dutyPersons?.length ? <TeamNames studentId={studentId} names={dutyPersons} /> : dutyPersons ? '暂无' : '暂无权限'}
          </StudentFact>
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
  texts: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 4 },
});
