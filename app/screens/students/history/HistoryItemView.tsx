import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { OperationHistoryEntry } from '../../../services/students/OperationHistoryEntry';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { SvgView } from '../../../ui/views/SvgView';
import { changedValues } from './changedValues';

interface HistoryItemViewProps {
  recordItem: OperationHistoryEntry;
  isFirst: boolean;
  isLast: boolean;
  /** Whether the changed values are shown. */
  checked?: boolean;
  /** Without this the entry cannot be unfolded. */
  setDescriptionAction?: (entry: OperationHistoryEntry) => void;
}

/** A change to a student, on a line through time. */
export function HistoryItemView({ recordItem, isFirst, isLast, checked, setDescriptionAction }: HistoryItemViewProps) {
  const { title, description, content, createdAt, createdBy } = recordItem;
  const unfold = setDescriptionAction && content ? () => setDescriptionAction(recordItem) : undefined;
  return (
    <View style={styles.item}>
      <View style={styles.moment}>
        <Text style={styles.day}>{dayjs(createdAt).format('YYYY/MM/DD')}</Text>
        <Text style={styles.time}>{dayjs(createdAt).format('HH:mm')}</Text>
      </View>
      <View style={styles.track}>
        {!isLast && <View style={[styles.line, isFirst && styles.firstLine]} />}
        <View style={isFirst ? styles.firstDot : styles.dot}>{isFirst && <View style={styles.firstCentre} />}</View>
      </View>
      <View style={styles.content}>
        <Text style={styles.title}>{title}</Text>
        {!!description && (
          <TouchableOpacity
            accessibilityRole={unfold && 'button'}
            aria-expanded={unfold && !!checked}
            disabled={!unfold}
            hitSlop={6}
            style={styles.description}
            onPress={unfold}
          >
            <Text style={styles.text}>{description}</Text>
            {unfold && <SvgView checked={checked} name={['shangjiantou', 'xialajiantou1']} color={[GREY, GREY]} size={12} />}
          </TouchableOpacity>
        )}
        {checked &&
          changedValues(content).map(([before, after], index) => (
            <View key={index} style={styles.change}>
              <Text style={[styles.value, after && before.length < after.length && styles.shorter]}>{before}</Text>
              {!!after && <Icon name="youjiantou1" size={11} />}
              {!!after && <Text style={[styles.value, after.length < before.length && styles.shorter]}>{after}</Text>}
            </View>
          ))}
        <Text numberOfLines={2} style={styles.text}>
          操作人：{createdBy}
        </Text>
      </View>
    </View>
  );
}

const GREY = theme.color_text_caption;
const DOT_TOP = 4;

const styles = StyleSheet.create({
  item: { flexDirection: 'row', paddingRight: theme.h_spacing_lg },
  moment: { width: 90, alignItems: 'center', gap: 2 },
  day: { fontSize: 12, color: theme.color_text_paragraph },
  time: { fontSize: 12, color: GREY },
  track: { width: 14, alignItems: 'center' },
  line: { position: 'absolute', top: DOT_TOP, bottom: -DOT_TOP, width: 1, backgroundColor: theme.border_color_base },
  firstLine: { backgroundColor: theme.brand_primary },
  dot: { marginTop: DOT_TOP, width: 8, height: 8, borderRadius: 4, backgroundColor: '#D8D8D8' },
  firstDot: {
    marginTop: DOT_TOP - 3,
    width: 14,
    height: 14,
    borderRadius: 7,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#C5E9FF',
  },
  firstCentre: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme.brand_primary },
  content: { flex: 1, gap: 6, paddingLeft: 10, paddingBottom: 20 },
  title: { fontSize: 15, color: theme.color_text_base },
  description: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1, fontSize: 13, color: theme.color_text_paragraph },
  change: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  value: { flexShrink: 1, fontSize: 11, color: GREY },
  // A long value beside the label must not squeeze it.
  shorter: { flexShrink: 0, maxWidth: '45%' },
});
