import { StyleSheet, Text, View } from 'react-native';
import { RecordCard } from '../../../crm/CardPage';
import { OrderStatusChip } from '../../../crm/orders/orderParts';
import { StudentPicture } from '../../../crm/students/StudentPerson';
import { TagChip } from '../../../ui/filter/TagChip';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import type { OrderDetail } from '../api/OrderDetail';
import { StudentFact, TeamNames } from '../shared/StudentFact';

const signedTypes: Record<number, string> = { 1: '新签', 2: '续费' };

/** The names of the team open it: a line is as high as a finger needs. */
const LINE = 26;

interface OrderStudentCardProps {
  order: OrderDetail;
  gradeLabel: string;
  dutyPersons?: string[];
}

/** The student of an order, with the order's status. */
export function OrderStudentCard({ order, gradeLabel, dutyPersons }: OrderStudentCardProps) {
  const { status, studentId, stuAvatar, stuName, stuGender, signedType, ownerName, stuGrade } = order;
  return (
    <RecordCard style={styles.card}>
      <StudentPicture avatar={stuAvatar} size={54} />
      <View style={styles.texts}>
        <View style={styles.head}>
          <Text style={styles.name}>{stuName}</Text>
          <Icon name={stuGender === 0 ? 'studentGirl' : 'studentBoy'} width={13} height={18} />
          <OrderStatusChip status={status} fontSize={11} />
          {signedType in signedTypes && (
            <TagChip title={signedTypes[signedType]} fontSize={11} textColor="#6AC116" backgroundColor="#E5F3DC" style={styles.chip} />
          )}
        </View>
        <StudentFact icon="studentCardCharge" lineHeight={LINE}>
          签约负责人: {ownerName || '暂无'}
        </StudentFact>
        <StudentFact icon="studentCardGrade" lineHeight={LINE}>
          {gradeLabel}
          {stuGrade || '暂无'}
        </StudentFact>
        <StudentFact icon="studentCardTeachers" lineHeight={LINE}>
          助学团成员: {dutyPersons?.length ? <TeamNames studentId={studentId} names={dutyPersons} /> : dutyPersons ? '暂无' : '--'}
        </StudentFact>
      </View>
    </RecordCard>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 14, padding: theme.h_spacing_lg },
  texts: { flex: 1, gap: 2 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6, marginBottom: 4 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  chip: { height: 20 },
});
