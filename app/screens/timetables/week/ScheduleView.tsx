import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { calendarRange, weekStart } from '../../../services/timetables/weeks';
import { theme } from '../../../ui/theme';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { ReloadView } from '../../../ui/views/ReloadView';
import { groupColors } from './colors';
import type { DatedSlot, ScheduleCell } from './mergeWeek';
import { ScheduleCellView } from './ScheduleCellView';
import { ScheduleHeader } from './ScheduleHeader';
import type { ScheduleViewStore } from './ScheduleViewStore';
import { useWeekSizes } from './sizes';
import { SlotWheel } from './SlotWheel';
import { WeekPager } from './WeekPager';

interface ScheduleViewProps {
  store: ScheduleViewStore;
  /** Gets the Monday that the user has turned to, and loads it. It tells of failures itself. */
  onWeekChange: (date: Date) => Promise<unknown>;
  /** Gets what was tapped, empty slots too. */
  onClickSchedule: (cell: ScheduleCell) => void;
  /** With it a lesson of several slots asks first which one is meant. */
  onPickerChange?: (slot: DatedSlot) => void;
  /** Is shown when there is no week. */
  emptyText?: string;
}

/** A week timetable, to be swiped from week to week. */
export const ScheduleView = observer(({ store, onWeekChange, onClickSchedule, onPickerChange, emptyText }: ScheduleViewProps) => {
  const { column, slotHeight } = useWeekSizes();
  const [asked, ask] = useState({ times: 0, slots: [] as DatedSlot[] });
  useEffect(() => () => groupColors.reset(), []);

  const turn = async (step: -1 | 1) => {
    const target = dayjs(store.date).add(step, 'week').toDate();
    const { minDate, maxDate } = calendarRange();
    if (target >= weekStart(minDate) && target <= weekStart(maxDate)) await onWeekChange(target);
  };
  const press = useCallback(
    (cell: ScheduleCell) => {
      if (onPickerChange && cell.extraInfo.length > 1) ask(({ times }) => ({ times: times + 1, slots: cell.extraInfo }));
      else onClickSchedule(cell);
    },
    [onClickSchedule, onPickerChange],
  );

  if (store.hasFailed) return <ReloadView text="课表加载失败" onReload={() => onWeekChange(store.wanted)} />;
  if (!store.data)
    return <EmptyView loading={store.isLoading || !emptyText} emptyType={EmptyType.EmptyTypeNoOrder} emptyText={emptyText} />;
  return (
    <>
      <WeekPager onTurn={turn}>
        <ScheduleHeader store={store} onWeekChange={onWeekChange} />
        {store.periodData.length ? (
          <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.grid}>
            <View>
              {store.periodData.map(({ sequence, startTime, endTime }) => (
                <View key={sequence} style={[styles.period, { width: column, height: slotHeight }]}>
                  {[sequence, startTime, endTime].map((text, index) => (
                    <Text key={index} numberOfLines={1} style={styles.time}>
                      {text}
                    </Text>
                  ))}
                </View>
              ))}
            </View>
            {store.scheduleData.map((cells, day) => (
              <View key={day}>
                {cells.map((cell) => (
                  <ScheduleCellView key={cell.sequence} cell={cell} width={column} height={slotHeight} onPress={press} />
                ))}
              </View>
            ))}
          </ScrollView>
        ) : (
          <EmptyView emptyType={EmptyType.EmptyTypeNoOrder} emptyText="该日期暂未创建课表!" />
        )}
      </WeekPager>
      {asked.times > 0 && <SlotWheel key={asked.times} slots={asked.slots} onChoose={onPickerChange!} />}
    </>
  );
});

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', paddingBottom: FooterHeight, backgroundColor: theme.fill_base },
  period: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#ededed',
  },
  time: { alignSelf: 'stretch', textAlign: 'center', fontSize: 11, color: '#9b9b9b' },
});
