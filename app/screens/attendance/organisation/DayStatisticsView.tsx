import dayjs from 'dayjs';
import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { navigate } from '../../../navigation/NavigationService';
import { calendarRange } from '../../../services/timetables/weeks';
import { TagChip } from '../../../ui/filter/TagChip';
import { Icon } from '../../../ui/icons';
import { useDateWheel } from '../../../ui/wheels/useDateWheel';
import { Asked } from '../Asked';
import type { DayCounts } from '../AttendanceStatisticsApi';
import { CircleProgress } from './CircleProgress';
import type { DayQuestion, DepartmentStore } from './DepartmentStore';

/** The share of those who have come, at most all of them. */
export const getPercentage = (expected = 0, attended = 0) => (expected ? Math.min(1, attended / expected) : 0);

function DayPicker({ date, onChange }: { date: Date; onChange: (date: Date) => void }) {
  const { wheels, open } = useDateWheel({ ...calendarRange(), value: date, onChange });
  return (
    <>
      {wheels}
      <TouchableOpacity accessibilityRole="button" accessibilityLabel="选择日期" hitSlop={10} style={styles.day} onPress={open}>
        <Text style={styles.date}>{dayjs(date).format('YYYY/MM/DD')}</Text>
        <Icon name="xialajiantou1" size={12} color={BLUE} />
      </TouchableOpacity>
    </>
  );
}

const Chip = ({ title }: { title: string }) => <TagChip title={title} textColor="#848484" backgroundColor="#f2f2f2" fontSize={13} />;

const states: [keyof DayCounts, string][] = [
  ['noAttendance', '未出勤'],
  ['late', '迟到'],
  ['field', '外勤'],
  ['leaveEarly', '早退'],
];

function Counts({ counts, question }: { counts: DayCounts; question: DayQuestion }) {
  const { shouldHaveAttendanceCount = 0, haveAttendanceCount = 0 } = counts;
  const share = `${haveAttendanceCount} / ${shouldHaveAttendanceCount}`;
  const openDetail = () =>
    navigate('PunchCardDetailScreen', { orgId: question.orgId, dateTime: question.date.toISOString(), cardRecordDetail: counts });
  return (
    <>
      <View style={styles.ring}>
        <CircleProgress
          size={180}
          ringWidth={10}
          percentage={getPercentage(shouldHaveAttendanceCount, haveAttendanceCount)}
          linearGradientColor={['#2e93fb', '#17bbff']}
          startDirection="top"
          useAnimation={false}
        >
          <Text style={styles.caption}>出勤人数/应出勤人数</Text>
          <Text style={[styles.share, { fontSize: Math.min(40, ROOM / share.length) }]}>{share}</Text>
          <TouchableOpacity accessibilityRole="button" hitSlop={10} style={styles.link} onPress={openDetail}>
            <Text style={styles.linkText}>出勤明细</Text>
            <Icon name="youjiantou" size={12} color={BLUE} />
          </TouchableOpacity>
        </CircleProgress>
      </View>
      <Text style={styles.about}>当日应出勤人员出勤情况：</Text>
      <View style={styles.states}>
        {states.map(([key, label]) => (
          <View key={key} style={styles.state}>
            <Text style={[styles.count, !counts[key] && styles.none]}>{`${counts[key] ?? 0}人`}</Text>
            <Text style={[styles.label, !counts[key] && styles.none]}>{label}</Text>
          </View>
        ))}
      </View>
    </>
  );
}

/** One day of the chosen department. */
export const DayStatisticsView = observer(function DayStatisticsView({ store }: { tabLabel: string; store: DepartmentStore }) {
  const day = store.day!;
  const countOf = (state: 'noPlanCount' | 'rest') => (day.data ? (day.data[state] ?? 0) : '--');
  return (
    <ScrollView style={styles.page}>
      <View style={styles.head}>
        <DayPicker date={day.question.date} onChange={store.chooseDate} />
        <Chip title={`未排班(${countOf('noPlanCount')})`} />
        <Chip title={`休息(${countOf('rest')})`} />
      </View>
      <Asked store={day} loadsOnFocus inCard>
        {(counts) => <Counts counts={counts} question={day.question} />}
      </Asked>
    </ScrollView>
  );
});

const BLUE = '#17AAFF';

/** Divided by the number of characters, this gives the font size of the figures in the ring. */
const ROOM = 230;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15, paddingVertical: 10 },
  day: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 5 },
  date: { fontSize: 16, color: BLUE },
  ring: { alignItems: 'center', paddingVertical: 24 },
  caption: { fontSize: 13, color: '#848484' },
  share: { marginVertical: 4, fontWeight: 'bold', color: BLUE },
  link: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  linkText: { fontSize: 14, color: BLUE },
  about: { paddingHorizontal: 15, fontSize: 14, color: '#848484' },
  states: { flexDirection: 'row', paddingVertical: 20 },
  state: { flex: 1, gap: 6 },
  count: { fontSize: 20, color: '#262626', textAlign: 'center' },
  label: { fontSize: 14, color: '#4A4A4A', textAlign: 'center' },
  none: { color: '#B2B2B2' },
});
