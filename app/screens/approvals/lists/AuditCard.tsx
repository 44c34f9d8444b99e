import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { formatTime } from '../../../forms/record/formatters';
import type { AuditListItem } from '../../../services/approvals/AuditApi';
import { AuditStatus } from '../../../services/approvals/AuditDetailInterFace';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { AuditStatusLabel, formIdType } from './auditLists';

export const CARD_HEIGHT = 65;

const RED = ['#FF822F', '#FF3370'] as const;

const timeOf = (list: `${formIdType}`, item: AuditListItem) => {
  const [label, time] = {
    [formIdType.MyPending]: ['发起', item.dateTime],
    [formIdType.MyApproved]: ['审批', item.claimEndTime],
    [formIdType.MyApplication]: ['发起', item.startTime],
    [formIdType.CopyMe]: ['抄送', item.copyOrShareTime],
    [formIdType.ShareMe]: ['分享', item.copyOrShareTime],
  }[list];
  return `${label}时间:${formatTime(time)}`;
};

function personOf(list: `${formIdType}`, { status, initiator = '', shareUserName = '' }: AuditListItem) {
  if (list === formIdType.ShareMe) return `分享人:${shareUserName}`;
  return list === formIdType.MyApplication && status === AuditStatus.PENDING ? undefined : `发起人:${initiator}`;
}

interface AuditCardProps {
  list: `${formIdType}`;
  item: AuditListItem;
  onPress: () => void;
}

export function AuditCard({ list, item, onPress }: AuditCardProps) {
  const isShown = list === formIdType.CopyMe || list === formIdType.ShareMe;
  const person = personOf(list, item);
  const state = AuditStatusLabel[list === formIdType.MyPending ? AuditStatus.PENDING : (item.status as AuditStatus)];
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.card} onPress={onPress}>
      {isShown && !item.isRead && <LinearGradient accessibilityLabel="未读" colors={RED} style={styles.dot} />}
      <View style={styles.left}>
        <Text numberOfLines={1} style={styles.name}>
          {item.name}
        </Text>
        <Text numberOfLines={1} style={styles.detail}>
          {timeOf(list, item)}
        </Text>
      </View>
      <View style={styles.right}>
        {person && (
          <Text numberOfLines={1} style={styles.detail}>
            {person}
          </Text>
        )}
        {state && <Text style={[styles.state, { color: state.color }]}>{state.text}</Text>}
      </View>
      <Icon name="youjiantou" size={15} color="#9A9A9A" />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    height: CARD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: theme.h_spacing_lg,
    paddingRight: theme.h_spacing_md,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
  dot: { position: 'absolute', left: 4, width: 8, height: 8, borderRadius: 4 },
  left: { width: '50.5%' },
  name: { fontSize: 15, lineHeight: 21, fontWeight: 'bold', color: theme.color_text_base },
  detail: { fontSize: 12, lineHeight: 18, color: '#9B9B9B' },
  right: { flex: 1, alignItems: 'flex-end', paddingHorizontal: 8 },
  state: { fontSize: 13, lineHeight: 20 },
});
