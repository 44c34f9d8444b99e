import { StyleSheet, Text, View } from 'react-native';
import { navigate } from '../../navigation/NavigationService';
import { type StudentRecord, StuSignedType } from '../../services/students/StudentRecord';
import { Icon, type IconName } from '../../ui/icons';
import { theme } from '../../ui/theme';
import { ImageDefaultType, ImageView } from '../../ui/views/ImageView';
import { RecordCard } from '../CardPage';
import { CardAction, CardActions } from './CardActions';

interface StudentCardProps {
  student: StudentRecord;
  /** Whether the card has a button for a new order. */
  canAddOrder?: boolean;
  mayOrder: boolean;
}

const Fact = ({ icon, label, text }: { icon: IconName; label: string; text?: string }) => (
  <View style={styles.fact}>
    <Icon name={icon} size={15} />
    <Text numberOfLines={1} style={styles.text}>
      {label}
      {text || '暂无'}
    </Text>
  </View>
);

/** A child of a parent, with the ways to their orders. */
export function StudentCard({ student, canAddOrder, mayOrder }: StudentCardProps) {
  const { id, sn, name, avatar, gender, owner, grade, school, signedStatus, parentName, parentContact } = student;
  const hasOrders = signedStatus !== StuSignedType.unContract;
  const about = { name, gender, grade, id };
  return (
    <RecordCard>
      <Text style={styles.number}>学员编号： {sn}</Text>
      <View style={styles.person}>
        <ImageView source={{ uri: avatar }} defaultSource={ImageDefaultType.DefaultStuUrl} style={styles.avatar} />
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Icon name={gender === 0 ? 'studentGirl' : 'studentBoy'} width={13} height={18} />
      </View>
      <Fact icon="studentCardCharge" label="学员负责人：" text={owner} />
      <Fact icon="studentCardGrade" label="年级：" text={grade} />
      <Fact icon="studentCardSchool" label="学校：" text={school} />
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
  person: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: theme.h_spacing_lg, paddingBottom: theme.v_spacing_md },
  avatar: { width: 44, height: 44, borderRadius: 22 },
  name: { flexShrink: 1, fontSize: 17, fontWeight: 'bold', color: theme.color_text_base },
  fact: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 26, paddingHorizontal: theme.h_spacing_lg },
  text: { flex: 1, fontSize: 13, color: theme.color_text_paragraph },
  actions: { marginTop: theme.v_spacing_md },
});
