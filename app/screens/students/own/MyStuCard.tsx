import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CARD_ACTIONS_HEIGHT, CardAction, CardActions } from '../../../crm/students/CardActions';
import { StudentSummary, summaryHeight } from '../../../crm/students/StudentSummary';
import type { StudentRecord, StuSignedType } from '../../../services/students/StudentRecord';
import { theme } from '../../../ui/theme';

const HEAD = 36;
const GAP = 10;

export const rowHeightOf = (signedType: StuSignedType) => (student: StudentRecord) =>
  GAP + HEAD + summaryHeight({ student, signedType }) + CARD_ACTIONS_HEIGHT + GAP;

export enum CardButton {
  orders,
  addOrder,
}

interface MyStuCardProps {
  student: StudentRecord;
  signedType: StuSignedType;
  /** The user may create orders. */
  isAddOrder: boolean;
  onPress: () => void;
  onBottomBtnPress: (button: CardButton) => void;
}

/** One of the user's own students. */
export function MyStuCard({ student, signedType, isAddOrder, onPress, onBottomBtnPress }: MyStuCardProps) {
  const { sn, name, isContacts } = student;
  return (
    <View style={styles.card}>
      <TouchableOpacity accessibilityRole="button" accessibilityLabel={name} activeOpacity={0.6} style={styles.student} onPress={onPress}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.number}>
            学员编号：{sn}
          </Text>
          <Text style={[styles.contact, isContacts ? styles.contacted : styles.forgotten]}>{isContacts ? '本周已沟通' : '本周未沟通'}</Text>
        </View>
        <StudentSummary student={student} signedType={signedType} />
      </TouchableOpacity>
      <CardActions>
        <CardAction icon="check_order" title="查看订单" onPress={() => onBottomBtnPress(CardButton.orders)} />
        <CardAction icon="stu_add_order" title="添加订单" disabled={!isAddOrder} onPress={() => onBottomBtnPress(CardButton.addOrder)} />
      </CardActions>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginVertical: GAP,
    marginHorizontal: theme.h_spacing_lg,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: theme.fill_base,
  },
  student: { paddingHorizontal: theme.h_spacing_lg },
  head: { height: HEAD, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  number: { flexShrink: 1, fontSize: 12, color: theme.color_text_caption },
  contact: { flexShrink: 0, height: 20, lineHeight: 20, paddingHorizontal: 8, borderRadius: 4, overflow: 'hidden', fontSize: 11 },
  contacted: { color: '#6AC116', backgroundColor: '#E6F3DA' },
  forgotten: { color: '#FD8A00', backgroundColor: '#FFEFC9' },
});
