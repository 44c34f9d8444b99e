import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { StudentSummary, summaryHeight } from '../../../crm/students/StudentSummary';
import type { StudentRecord, StuSignedType } from '../../../services/students/StudentRecord';
import { theme } from '../../../ui/theme';

const HEAD = 36;
const GAP = 7.5;

export const rowHeightOf = (signedType: StuSignedType) => (student: StudentRecord) =>
  GAP + HEAD + summaryHeight({ student, signedType }) + GAP;

interface OrderStuItemProps {
  data: StudentRecord;
  /** The signed state of all students in the list. */
  type: StuSignedType;
  onPress: () => void;
}

/** A student for whom an order can be made. */
export const OrderStuItem = ({ data, type, onPress }: OrderStuItemProps) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel={data.name} activeOpacity={0.6} style={styles.card} onPress={onPress}>
    <Text numberOfLines={1} style={styles.number}>
      学员编号：{data.sn}
    </Text>
    <StudentSummary student={data} signedType={type} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: {
    marginVertical: GAP,
    marginHorizontal: theme.h_spacing_lg,
    paddingHorizontal: theme.h_spacing_lg,
    borderRadius: 10,
    backgroundColor: theme.fill_base,
  },
  number: { height: HEAD, lineHeight: HEAD, fontSize: 12, color: theme.color_text_caption },
});
