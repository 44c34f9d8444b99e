import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import type { InfoChangeRecord } from '../../../../services/parents/InfoLibApi';
import { Icon } from '../../../../ui/icons';
import { theme } from '../../../../ui/theme';

export const CHANGE_ROW_HEIGHT = 100;

interface ChangeRowProps {
  change: InfoChangeRecord;
  isFirst: boolean;
  /** Counted over the whole list, not over the loaded part. */
  isLast: boolean;
}

function connector(isFirst: boolean, isLast: boolean) {
  if (isFirst) return isLast ? 'info_change_record_d' : 'info_change_record_s';
  return isLast ? 'info_change_record_e' : 'info_change_record_m';
}

/** One change, with the line that joins it to its neighbours. */
export const ChangeRow = ({ change: { createdAt, action, count = 0, name }, isFirst, isLast }: ChangeRowProps) => (
  <View style={styles.row}>
    <Text style={styles.time}>{dayjs(createdAt).format('YYYY-MM-DD\nHH:mm')}</Text>
    <Icon name={connector(isFirst, isLast)} width={12} height={CHANGE_ROW_HEIGHT} />
    <View style={styles.change}>
      <Text style={styles.action}>{action}</Text>
      <Text style={styles.detail}>
        记录<Text style={styles.count}>{count}</Text>条
      </Text>
      <Text numberOfLines={1} style={styles.detail}>
        操作人:{name}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { height: CHANGE_ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', paddingLeft: 8, backgroundColor: theme.fill_base },
  time: { width: 80, fontSize: 12, lineHeight: 18, textAlign: 'center', color: theme.color_text_caption },
  change: { flex: 1, gap: 6, paddingHorizontal: theme.h_spacing_lg },
  action: { fontSize: 16, color: theme.color_text_base },
  detail: { fontSize: 13, color: theme.color_text_caption },
  count: { color: theme.color_link },
});
