import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isTimeNull } from '../../../ui/details/formatters';
import { Button } from '../../../ui/filter/Button';
import { Icon, type IconName } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import type { LibraryItem } from './api';
import { LibraryDegreeMap } from './choice';

export const CARD_HEIGHT = 300;
const GAP = 12;

const Line = ({ icon, children }: { icon: IconName; children: string }) => (
  <View style={styles.line}>
    <Icon name={icon} size={15} />
    <Text numberOfLines={1} style={styles.text}>
      {children}
    </Text>
  </View>
);

interface LibraryItemCardProps {
  item: LibraryItem;
  /** Stands between a label and its value. */
  colon: string;
  titleIcon: IconName;
  /** Only where an item can be linked to a lesson. */
  onPress?: () => void;
  onPreview: () => void;
}

/** An item of a teaching library. */
export const LibraryItemCard = ({ item, colon, titleIcon, onPress, onPreview }: LibraryItemCardProps) => (
  <View style={styles.card}>
    <Text style={styles.time}>{isTimeNull(item.uploadTime)}</Text>
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={onPress && `关联 ${item.name}`}
      disabled={!onPress}
      style={styles.body}
      onPress={onPress}
    >
      <Line icon={titleIcon}>{`上传人: ${item.uploadName}`}</Line>
      <Line icon="libraryName">{`名称${colon}${item.name}`}</Line>
      <Line icon="studentCardGrade">{`年级${colon}${item.grade}`}</Line>
      <Line icon="librarySubject">{`科目${colon}${item.subject}`}</Line>
      <Line icon="libraryTextbook">{`教材${colon}${item.textbookVersion}`}</Line>
      <Line icon="libraryStudent">{`适用学生${colon}${LibraryDegreeMap[item.applyDegree ?? 0] ?? ''}`}</Line>
      <Line icon="libraryYear">{`年份${colon}${item.applyYear}`}</Line>
    </TouchableOpacity>
    <Button title="预览" colors={GREEN} wrapperStyle={styles.preview} style={styles.pill} textStyle={styles.pillText} onPress={onPreview} />
  </View>
);

const GREEN = ['#8ADB63', '#4FB82B'] as const;

const styles = StyleSheet.create({
  card: {
    height: CARD_HEIGHT - GAP,
    marginHorizontal: theme.h_spacing_lg,
    padding: 14,
    borderRadius: 10,
    backgroundColor: theme.fill_base,
  },
  time: {
    paddingBottom: 8,
    fontSize: 13,
    lineHeight: 18,
    color: theme.color_text_caption,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  body: { flex: 1, justifyContent: 'space-evenly' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_paragraph },
  preview: { alignSelf: 'flex-end' },
  pill: { width: 72, height: 28 },
  pillText: { fontSize: 14 },
});
