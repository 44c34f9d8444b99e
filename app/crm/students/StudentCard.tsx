import { StyleSheet, Text } from 'react-native';
import { navigate } from '../../navigation/NavigationService';
import { type StudentRecord, StuSignedType } from '../../services/students/StudentRecord';
import { theme } from '../../ui/theme';
import { RecordCard } from '../CardPage';
import { CardAction, CardActions } from './CardActions';
import { StudentFacts, StudentPerson } from './StudentPerson';

interface StudentCardProps {
  student: StudentRecord;
  /** Whether the card has a button for a new order. */
  canAddOrder?: boolean;
  mayOrder: boolean;
}

/** A child of a parent, with the ways to their orders. */
export function StudentCard({ student, canAddOrder, mayOrder }: StudentCardProps) {
  const { id, sn, name, gender, grade, signedStatus, parentName, parentContact } = student;
  const hasOrders = signedStatus !== StuSignedType.unContract;
  const about = { name, gender, grade, id };
  return (
    <RecordCard>
      <Text style={styles.number}>学员编号： {sn}</Text>
      <StudentPerson student={student} style={styles.person} />
      <StudentFacts student={student} hasIcons style={styles.facts} />
      <CardActions style={styles.actions}>
        {hasOrders && <CardAction icon="check_order" title="查看订单" onPress={() => navigate('StuOrderListScreen', about)} />}
        {canAddOrder && (
          <CardAction
            icon="stu_add_order"
            title="添加订单"
            disabled={!mayOrder}
            onPress={() => navigate('CompleteInfoScreen', { ...about, parentName, parentContact })}
          />
        )}
      </CardActions>
    </RecordCard>
  );
}

const styles = StyleSheet.create({
  number: {
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_md,
    fontSize: 12,
    color: theme.color_text_caption,
    backgroundColor: '#F7FBFF',
  },
  person: { padding: theme.h_spacing_lg, paddingBottom: theme.v_spacing_md },
  facts: { paddingHorizontal: theme.h_spacing_lg },
  actions: { marginTop: theme.v_spacing_md },
});
