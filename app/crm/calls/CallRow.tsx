import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { PhoneCallRecord } from '../../services/calls/PhoneCallRecord';
import { Time } from '../../services/utils/Time';
import { isStrNull } from '../../ui/details/formatters';
import { theme } from '../../ui/theme';
import { SvgView } from '../../ui/views/SvgView';

interface CallRowProps extends Pick<PhoneCallRecord, 'createdAt' | 'operator'> {
  /** The number of the parent or contact at the other end. */
  phone?: string;
  isIncoming?: boolean;
  /** The label before the name of the colleague who made or took the call. */
  operatorLabel?: string;
  /** Missing when nobody answered. */
  seconds?: number;
  iconSize?: number;
  /** Draws a line under the row, for lists that draw none between their rows. */
  hasLine?: boolean;
  onPress: () => void;
}

export const CALL_ROW_HEIGHT = 65;

/** A telephone call, in a list or in a person's detail. */
export const CallRow = ({
  phone,
  isIncoming = false,
  createdAt,
  operator,
  operatorLabel = '操作人',
  seconds,
  iconSize = 16,
  hasLine,
  onPress,
}: CallRowProps) => (
  <TouchableOpacity accessibilityRole="button" style={[styles.row, hasLine && styles.lined]} onPress={onPress}>
    <View style={styles.line}>
      <SvgView checked={!isIncoming} name={['huchu', 'huru']} color={['#5FC329', '#3296FA']} size={iconSize} />
      <Text numberOfLines={1} style={styles.number}>
        {phone}
      </Text>
      {!!createdAt && <Text style={styles.detail}>{Time.getRelativeTime(createdAt)}</Text>}
    </View>
    <View style={styles.line}>
      <Text numberOfLines={1} style={[styles.detail, styles.operator]}>
        {operatorLabel}：{isStrNull(operator)}
      </Text>
      <Text style={styles.detail}>时长：{seconds ? Time.getTimeStr(seconds) : '0'}</Text>
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    height: CALL_ROW_HEIGHT,
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: theme.h_spacing_lg,
  },
  lined: { backgroundColor: theme.fill_base, borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: theme.border_color_base },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  number: { flex: 1, fontSize: 15, color: theme.color_text_base },
  operator: { flex: 1 },
  detail: { fontSize: 12, color: theme.color_text_caption },
});
