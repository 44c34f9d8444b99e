import { memo } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { LockStatus, type SlotRule } from '../../../services/timetables/WeekRecord';
import type { ScheduleCell } from './mergeWeek';

const ON_LEAVE = 1;

/** There is room for one list only. Those that were not set are missing or empty. */
const ruleText = ({ status, grades, subjects, personCounts }: SlotRule) =>
  status === LockStatus.lock ? '锁定' : [grades, subjects, personCounts].find((names) => names?.length)?.join(',');

interface ScheduleCellViewProps {
  cell: ScheduleCell;
  /** Of one slot. */
  width: number;
  height: number;
  onPress: (cell: ScheduleCell) => void;
}

/** A slot of a day, or the block of a lesson. */
export const ScheduleCellView = memo(function ScheduleCellView({ cell, width, height, onPress }: ScheduleCellViewProps) {
  const { rule, group, bgColor, day, startTime } = cell;
  const isOnLeave = group?.status === ON_LEAVE;
  const text = group ? group.name : rule && ruleText(rule);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={[day, startTime, text, isOnLeave && '请假'].filter(Boolean).join(' ')}
      style={[
        styles.cell,
        { width, height: height * (group?.length ?? 1), backgroundColor: isOnLeave ? '#D8D8D8' : bgColor },
        (group || rule) && styles.taken,
      ]}
      onPress={() => onPress(cell)}
    >
      {!!text && (
        <Text numberOfLines={group ? 1 : 2} style={styles.text}>
          {text}
        </Text>
      )}
      {isOnLeave && <Text style={styles.leave}>【请假】</Text>}
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#ededed',
  },
  taken: { borderRadius: 5, borderColor: '#ffffff' },
  text: { alignSelf: 'stretch', textAlign: 'center', color: '#ffffff', fontSize: 13 },
  // Wider than a column: the brackets bring empty space of their own.
  leave: { marginHorizontal: -6, color: '#ffffff', fontSize: 11, fontWeight: 'bold' },
});
