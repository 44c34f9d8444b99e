import dayjs from 'dayjs';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Icon } from '../../../ui/icons';
import type { StatisticDetails, StatisticType } from '../records';

const StatisticTypeLabel: Record<StatisticType, string> = {
  aveWorkTime: '平均工时',
  haveAttendance: '出勤天数',
  rest: '休息天数',
  late: '迟到',
  leaveEarly: '早退',
  lackCard: '缺卡',
  absenteeism: '旷工',
  field: '外勤',
};

export interface StatisticSection {
  type: StatisticType;
  timeInfo: NonNullable<StatisticDetails['cardRecordDataDetailsDto']>;
  statisticInfo: string;
  checked: boolean;
}

const withClock: StatisticType[] = ['late', 'leaveEarly', 'lackCard', 'field'];

const isBad = ({ type, statisticInfo }: StatisticSection) => (type === 'late' || type === 'leaveEarly') && statisticInfo !== '0次';

const Days = ({ type, timeInfo }: StatisticSection) => (
  <View style={styles.days}>
    {type === 'aveWorkTime' && <Text style={styles.note}>平均工时=打卡工时/打卡天数</Text>}
    {timeInfo.map(({ dateTime, timeDay }, index) => (
      <View key={dateTime + index} style={styles.day}>
        <Text style={styles.date}>{dayjs(dateTime).format(`YYYY-MM-DD (dddd)${withClock.includes(type) ? ' HH:mm' : ''}`)}</Text>
        <Text style={styles.amount}>{timeDay}</Text>
      </View>
    ))}
  </View>
);

interface StatisticRecordListProps {
  stasisData: StatisticSection[];
  onCheck: (section: StatisticSection) => void;
}

export const StatisticRecordList = ({ stasisData, onCheck }: StatisticRecordListProps) =>
  stasisData.map((section) => (
    <View key={section.type}>
      <TouchableOpacity accessibilityRole="button" aria-expanded={section.checked} style={styles.head} onPress={() => onCheck(section)}>
        <Text style={styles.label}>{StatisticTypeLabel[section.type]}</Text>
        <Text style={[styles.figure, isBad(section) && styles.bad]}>{section.statisticInfo}</Text>
        <Icon name={section.checked ? 'shangjiantou' : 'xialajiantou1'} size={14} color="#9B9B9B" />
      </TouchableOpacity>
      {section.checked && <Days {...section} />}
    </View>
  ));

const line = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#d8d8d8' };

const styles = StyleSheet.create({
  head: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15, ...line },
  label: { flex: 1, fontSize: 16, color: '#262626' },
  figure: { fontSize: 16, color: '#848484' },
  bad: { color: '#FF3F56' },
  days: { paddingHorizontal: 15, backgroundColor: '#f9f9f9' },
  note: { fontSize: 13, lineHeight: 35, color: '#848484', ...line },
  day: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', ...line },
  date: { fontSize: 14, color: '#4A4A4A' },
  amount: { fontSize: 14, color: '#848484' },
});
