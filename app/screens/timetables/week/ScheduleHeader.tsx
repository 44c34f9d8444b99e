import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { weekStart } from '../../../services/timetables/weeks';
import { theme } from '../../../ui/theme';
import type { ScheduleViewStore } from './ScheduleViewStore';
import { useWeekSizes } from './sizes';

interface ScheduleHeaderProps {
  store: ScheduleViewStore;
  onWeekChange: (date: Date) => unknown;
}

/** The days of the week, and the way back to the current one. */
export const ScheduleHeader = observer(({ store, onWeekChange }: ScheduleHeaderProps) => {
  const { headerData } = store;
  const { column, headerHeight } = useWeekSizes();
  if (!headerData.length) return null;
  const isCurrent = weekStart(headerData[0].date).getTime() === weekStart().getTime();
  return (
    <View style={[styles.header, { height: headerHeight }]}>
      <View style={styles.cell}>
        <Text style={styles.year}>{headerData[0].year}</Text>
        {!isCurrent && (
          <TouchableOpacity accessibilityRole="button" accessibilityLabel="回到本周" hitSlop={10} onPress={() => onWeekChange(weekStart())}>
            <Text style={[styles.back, { width: column - 15 }]}>本周</Text>
          </TouchableOpacity>
        )}
      </View>
      {headerData.map(({ date, renderDate, day }) => {
        const color = dayjs(date).isSame(dayjs(), 'day') ? '#17aaff' : '#4A4A4A';
        return (
          <View key={date} style={styles.cell}>
            <Text style={[styles.day, { color }]}>{day}</Text>
            <Text style={[styles.date, { color }]}>{renderDate}</Text>
          </View>
        );
      })}
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
  year: { alignSelf: 'stretch', textAlign: 'center', fontSize: 12, color: '#4A4A4A' },
  back: {
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: theme.brand_primary,
    color: '#ffffff',
    fontSize: 10,
    lineHeight: 16,
    textAlign: 'center',
  },
  // As wide as the column: a width of its own can be a hair too small for the last character.
  day: { alignSelf: 'stretch', textAlign: 'center', fontSize: 13 },
  date: { alignSelf: 'stretch', textAlign: 'center', fontSize: 11 },
});
