import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { PhoneCallRecord } from '../../services/calls/PhoneCallRecord';
import { Time } from '../../services/utils/Time';
import { theme } from '../../ui/theme';
import { SvgView } from '../../ui/views/SvgView';

interface CallRowProps extends Pick<PhoneCallRecord, 'createdAt' | 'operator'> {
  /** The number of the parent or contact at the other end. */
  phone?: string;
  isIncoming?: boolean;
  /** Missing when nobody answered. */
  seconds?: number;
  onPress: () => void;
}

/** A telephone call, in a person's detail. */
export const CallRow = ({ phone, isIncoming = false, createdAt, operator, seconds, onPress }: CallRowProps) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <View style={styles.line}>
      <SvgView checked={!isIncoming} name={['huchu', 'huru']} color={['#5FC329', '#3296FA']} size={16} />
      <Text style={styles.number}>{phone}</Text>
      {!!createdAt && <Text style={styles.detail}>{Time.getRelativeTime(createdAt)}</Text>}
    </View>
    <View style={styles.line}>
      <Text numberOfLines={1} style={[styles.detail, styles.operator]}>
        操作人：{operator}
      </Text>
      <Text style={styles.detail}>时长：{seconds ? Time.getTimeStr(seconds) : '0'}</Text>
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: theme.h_spacing_lg, paddingVertical: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  number: { flex: 1, fontSize: 15, color: theme.color_text_base },
  operator: { flex: 1 },
  detail: { fontSize: 12, color: theme.color_text_caption },
});
