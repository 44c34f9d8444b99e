import { StyleSheet, Text, View } from 'react-native';
import { formatTime } from '../../../forms/record/formatters';
import { type CloudDiskItem, CloudDiskScreenType } from '../../../services/cloud-disk/cloudDisk';
import { useNeedWrap } from '../../../ui/window/windowSize';
import { detailStyle } from '../FileRow';

/** What a space tells of its items. */
export function RowDetail({ item, type }: { item: CloudDiskItem; type: CloudDiskScreenType }) {
  const isNarrow = useNeedWrap();
  if (type === CloudDiskScreenType.Trash) return <Text style={detailStyle}>剩余时间{item.remain ?? 0}天</Text>;
  if (type !== CloudDiskScreenType.Share) return <Text style={detailStyle}>{formatTime(item.updatedAt)}</Text>;
  return (
    <View style={[styles.line, { flexWrap: isNarrow ? 'wrap' : 'nowrap' }]}>
      <Text numberOfLines={1} style={[detailStyle, styles.owner]}>
        所有者：{item.owner}
      </Text>
      <Text style={detailStyle}>{formatTime(item.shareTime)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', columnGap: 12 },
  owner: { flexShrink: 1 },
});
