import { StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { isTimeNull } from '../../../ui/details/formatters';
import { theme } from '../../../ui/theme';
import type { HandoutRecord } from './api';

const FIRST = 1;
const STUDENTS = 1;

const SIZE = 13;
const LINE = 20;
const GAP = 10;
const PADDING = 12;
const HEAD = 2 * PADDING + 30 + 24;

const reasonText = ({ replaceType, replaceReason }: HandoutRecord) =>
  `更换理由:${replaceType === STUDENTS ? '学生原因' : '教师原因'};${replaceReason ?? ''}`;

/** The lines that the reason needs if all of its letters are wide. */
function linesOf(record: HandoutRecord, windowWidth: number) {
  const width = windowWidth - 2 * theme.h_spacing_lg - 4 * PADDING;
  const perLine = Math.floor(width / SIZE);
  return reasonText(record)
    .split('\n')
    .reduce((lines, text) => lines + Math.max(1, Math.ceil(text.length / perLine)), 0);
}

export const recordHeight = (record: HandoutRecord, windowWidth: number) =>
  GAP + HEAD + (record.first === FIRST ? 0 : linesOf(record, windowWidth) * LINE + 2 * PADDING);

/** A file that a lesson was linked to, and why it replaced the one before. */
export const HandoutRecordCard = ({ record, onPreview }: { record: HandoutRecord; onPreview: () => void }) => {
  const { width } = useWindowDimensions();
  const isFirst = record.first === FIRST;
  return (
    <View style={[styles.card, { height: recordHeight(record, width) - GAP }]}>
      <View style={styles.line}>
        <Text numberOfLines={1} ellipsizeMode="middle" style={styles.name}>
          【{isFirst ? '首次' : '更换'}】{record.name}
        </Text>
        <TouchableOpacity accessibilityRole="button" hitSlop={8} style={styles.button} onPress={onPreview}>
          <Text style={styles.buttonText}>预览讲义</Text>
        </TouchableOpacity>
      </View>
      <Text style={styles.time}>关联时间:{isTimeNull(record.createdAt)}</Text>
      {!isFirst && (
        <View style={styles.box}>
          <Text numberOfLines={linesOf(record, width)} style={styles.reason}>
            {reasonText(record)}
          </Text>
        </View>
      )}
    </View>
  );
};

const GREEN = '#5FC329';

const styles = StyleSheet.create({
  card: { marginHorizontal: theme.h_spacing_lg, padding: PADDING, borderRadius: 8, backgroundColor: theme.fill_base },
  line: { height: 30, flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flex: 1, marginLeft: -6, fontSize: 15, fontWeight: 'bold', color: theme.color_text_base },
  time: { fontSize: SIZE, lineHeight: 24, color: theme.color_text_caption },
  button: { height: 26, justifyContent: 'center', paddingHorizontal: 10, borderRadius: 13, borderWidth: 1, borderColor: GREEN },
  buttonText: { fontSize: 12, color: GREEN },
  box: { marginTop: 6, paddingHorizontal: PADDING, paddingVertical: 6, borderRadius: 6, backgroundColor: '#F2F9FF' },
  reason: { fontSize: SIZE, lineHeight: LINE, color: theme.color_text_paragraph },
});
