import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { AvatarView } from '../../../ui/views/AvatarView';
import { OnFocus } from '../../../ui/views/OnFocus';
import { Asked } from '../Asked';
import type { AttendanceCalendarStore } from './AttendanceCalendarStore';
import { DayPunchDetailView } from './DayPunchDetailView';
import { GRID_HEIGHT, MonthGrid } from './MonthGrid';

interface DateTitleViewProps {
  userName?: string;
  url?: string;
  selectedTime: string;
}

const DateTitleView = ({ userName, url, selectedTime }: DateTitleViewProps) => (
  <View style={styles.title}>
    <AvatarView size={50} name={userName} uri={url} color="#3c9ffa" />
    <Text numberOfLines={1} style={styles.name}>
      {userName}
    </Text>
    <Text style={styles.date}>{dayjs(selectedTime).format('YYYY/MM/DD dddd')}</Text>
  </View>
);

/** From January of last year to December of the next one, as far as days can be picked elsewhere. */
function monthsAround(day: string) {
  const first = dayjs().subtract(1, 'year').startOf('year');
  const start = dayjs(day).isBefore(first) ? dayjs(day).startOf('month') : first;
  const end = dayjs().add(1, 'year').endOf('year');
  return Array.from({ length: end.diff(start, 'month') + 1 }, (_, index) => start.add(index, 'month').format('YYYY-MM'));
}

/** A month of somebody's attendance, with the punches of the selected day. */
export const AttendanceCalendarView = observer(function AttendanceCalendarView({ store }: { store: AttendanceCalendarStore }) {
  const { nowTime, person, month, detail, marks } = store;
  const [months] = useState(() => monthsAround(nowTime));
  const current = months.indexOf(nowTime.slice(0, 7));
  return (
    <ScrollView style={styles.page}>
      <OnFocus run={store.load} />
      <DateTitleView {...person} selectedTime={nowTime} />
      <View style={styles.months}>
        <SwipeTabs
          renderTabBar={null}
          page={current}
          onChangeTab={(index) => store.turnMonths(index - months.indexOf(store.nowTime.slice(0, 7)))}
        >
          {months.map((shown, index) => (
            <View key={shown}>
              {Math.abs(index - current) < 2 && (
                <MonthGrid month={shown} marks={index === current ? marks : undefined} onSelect={store.selectDay} />
              )}
            </View>
          ))}
        </SwipeTabs>
      </View>
      {month.hasFailed && (
        <TouchableOpacity accessibilityRole="button" style={styles.missing} onPress={() => void month.load()}>
          <Text style={styles.missingText}>本月记录没有加载出来，点击重新加载</Text>
        </TouchableOpacity>
      )}
      <Asked store={detail} inCard>
        {(signData) => <DayPunchDetailView signDetailData={signData} selectedTime={nowTime} />}
      </Asked>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  title: {
    height: 70,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#D8D8D8',
  },
  name: { flex: 1, marginHorizontal: 12, fontSize: 16, color: '#262626' },
  date: { fontSize: 15, color: '#4A4A4A' },
  months: { height: GRID_HEIGHT },
  missing: { paddingVertical: 12, backgroundColor: '#FFF8EC' },
  missingText: { fontSize: 13, color: '#F5A623', textAlign: 'center' },
});
