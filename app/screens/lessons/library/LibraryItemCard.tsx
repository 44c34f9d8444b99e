import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { isTimeNull } from '../../../ui/details/formatters';
import { Button } from '../../../ui/filter/Button';
import { Icon, type IconName } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import type { LibraryItem } from './api';
import { LibraryDegreeMap } from './choice';

export const CARD_HEIGHT = 300;
const GAP = 12;

/** The form behind an item need not be filled in completely. */
const Line = ({ icon, label, text }: { icon: IconName; label: string; text?: string | number }) => (
  <View style={styles.line}>
    <Icon name={icon} size={15} />
    <Text numberOfLines={1} style={styles.text}>
      {label}
      {text}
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
      <Line icon={titleIcon} label="上传人: " text={item.uploadName} />
      <Line icon="libraryName" label={`名称${colon}`} text={item.name} />
      <Line icon="studentCardGrade" label={`年级${colon}`} text={item.grade} />
      <Line icon="librarySubject" label={`科目${colon}`} text={item.subject} />
      <Line icon="libraryTextbook" label={`教材${colon}`} text={item.textbookVersion} />
      <Line icon="libraryStudent" label={`适用学生${colon}`} text={LibraryDegreeMap[item.applyDegree ?? 0]} />
      <Line icon="libraryYear" label={`年份${colon}`} text={item.applyYear} />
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
