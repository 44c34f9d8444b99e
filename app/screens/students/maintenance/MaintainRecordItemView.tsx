import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { navigate } from '../../../navigation/NavigationService';
import { CALL_BACK, type MaintainRecord } from '../../../services/students/MaintainRecord';
import { Time } from '../../../services/utils/Time';
import { isTimeNull } from '../../../ui/details/formatters';
import { Icon, type IconName } from '../../../ui/icons';
import { shorten } from '../../../ui/rows/RouteSelectField';
import { theme } from '../../../ui/theme';

const pictures: Record<string, IconName> = { 家长会: 'parentMeet', 教讨会: 'teacherMeet' };

export const maintainRecordHeight = ({ name }: MaintainRecord) => (name === CALL_BACK ? 90 : 100);

const Detail = ({ label, text }: { label: string; text?: string }) => (
  <Text numberOfLines={1} style={styles.detail}>
    {label}：{text}
  </Text>
);

interface MaintainRecordItemViewProps {
  recordItem: MaintainRecord;
  style?: StyleProp<ViewStyle>;
}

export function MaintainRecordItemView({ recordItem, style }: MaintainRecordItemViewProps) {
  const { name, familyName, partakeUsers, username, time, duration } = recordItem;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.row, { height: maintainRecordHeight(recordItem) }, style]}
      onPress={() => navigate('StuMaintainMeetRecordDetailScreen', { data: recordItem, title: `${name}详情` })}
    >
      <View style={styles.left}>
        <View style={styles.title}>
          <Icon name={pictures[name] ?? 'returnVisit'} size={15} />
          <Text style={styles.name}>{name}</Text>
        </View>
        <Detail label="维护对象" text={familyName} />
        {name !== CALL_BACK && <Detail label="参与员工" text={shorten(partakeUsers?.join('、'), 1) || '无'} />}
        <Detail label="操作人" text={username} />
      </View>
      <View style={styles.right}>
        <Text style={styles.detail}>{isTimeNull(time)}</Text>
        <Text style={styles.detail}>时长：{Time.getTimeStr(duration)}</Text>
      </View>
      <Icon name="youjiantou" size={14} color={theme.color_icon_base} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_md,
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
  },
  left: { flex: 1, gap: 4 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { fontSize: 15, fontWeight: 'bold', color: theme.color_text_base },
  right: { alignItems: 'flex-end', gap: 8 },
  detail: { fontSize: 12, color: theme.color_text_caption },
});
