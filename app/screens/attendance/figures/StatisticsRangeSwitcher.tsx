import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { notice } from '../../../services/notices/notice';
import { Icon } from '../../../ui/icons';
import type { RangeType } from '../records';
import { type AttendanceRange, getTimeInterval, getTimeInterValString, stepFrom } from './ranges';

interface StatisticsRangeSwitcherProps {
  /** The first range; without it the current week. */
  timeInterval?: AttendanceRange;
  height?: number;
  /** Called with every accepted change, and with the shown range when it is chosen again. */
  onFilterClick: (range: AttendanceRange) => void;
}

const types: [RangeType, string][] = [
  ['week', '周'],
  ['month', '月'],
];

/** Steps through whole weeks or months, up to the current one. */
export function StatisticsRangeSwitcher({ timeInterval, height = 60, onFilterClick }: StatisticsRangeSwitcherProps) {
  const [range, setRange] = useState(timeInterval ?? (() => getTimeInterval('week')));
  const choose = (next: AttendanceRange) => {
    setRange(next);
    onFilterClick(next);
  };
  const step = (operation: 'subtract' | 'add') => {
    const next = stepFrom(range, operation);
    if (next) choose(next);
    else notice.text('不能选择未来的日子');
  };
  return (
    <View style={[styles.bar, { height }]}>
      <View style={[styles.types, { height: height * 0.45 }]}>
        {types.map(([type, label]) => {
          const isShown = type === range.dateType;
          return (
            <TouchableOpacity
              key={type}
              accessibilityRole="button"
              aria-selected={isShown}
              style={[styles.type, isShown && styles.shown]}
              onPress={() => choose(isShown ? range : getTimeInterval(type))}
            >
              <Text style={[styles.label, isShown && styles.shownLabel]}>{label}</Text>
            </TouchableOpacity>
          );
        })}
      </View>
      <View style={styles.range}>
        <TouchableOpacity accessibilityRole="button" accessibilityLabel="往前" hitSlop={10} onPress={() => step('subtract')}>
          <Icon name="zuojiantou" size={16} />
        </TouchableOpacity>
        <Text style={styles.time}>{getTimeInterValString(range.dateType, range.startTime, range.endTime)}</Text>
        <TouchableOpacity accessibilityRole="button" accessibilityLabel="往后" hitSlop={10} onPress={() => step('add')}>
          <Icon name="youjiantou" size={16} color="#4A4A4A" />
        </TouchableOpacity>
      </View>
    </View>
  );
}

const BLUE = '#20A0FF';

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 15, backgroundColor: '#fff' },
  types: { flexDirection: 'row', borderWidth: 1, borderColor: BLUE, borderRadius: 5, overflow: 'hidden' },
  type: { width: 50, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  shown: { backgroundColor: BLUE },
  label: { fontSize: 14, color: BLUE },
  shownLabel: { color: '#fff' },
  range: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  time: { minWidth: 92, fontSize: 16, color: '#262626', textAlign: 'center' },
});
