import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, Text, TouchableOpacity } from 'react-native';
import { navigate } from '../../../navigation/NavigationService';
import { Icon } from '../../../ui/icons';
import { Asked } from '../Asked';
import type { RangeField, RangeTotals } from '../AttendanceStatisticsApi';
import { toHours } from '../figures/ranges';
import { StatisticsRangeSwitcher } from '../figures/StatisticsRangeSwitcher';
import type { DepartmentStore, RangeQuestion } from './DepartmentStore';

const rows: { typeKey: string; unit: string; dataIndex: RangeField }[] = [
  { typeKey: '平均工时', unit: '小时', dataIndex: 'aveWorkTime' },
  { typeKey: '迟到', unit: '人', dataIndex: 'late' },
  { typeKey: '早退', unit: '人', dataIndex: 'leaveEarly' },
  { typeKey: '缺卡', unit: '人', dataIndex: 'lackCard' },
  { typeKey: '旷工', unit: '人', dataIndex: 'absenteeism' },
  { typeKey: '外勤', unit: '人', dataIndex: 'field' },
];

const Totals = ({ totals, question }: { totals: RangeTotals; question: RangeQuestion }) => (
  <>
    <Text style={styles.attendance}>{`${totals.haveAttendance ?? 0}人出勤`}</Text>
    {rows.map(({ typeKey, unit, dataIndex }) => {
      const total = totals[dataIndex] ?? 0;
      const typeValue = dataIndex === 'aveWorkTime' ? toHours(total) : total;
      return (
        <TouchableOpacity
          key={typeKey}
          accessibilityRole="button"
          disabled={!typeValue}
          style={styles.row}
          onPress={() => navigate('SignTypeStaticsScreen', { typeKey, typeValue, unit, dataIndex, ...question })}
        >
          <Text style={styles.type}>{typeKey}</Text>
          <Text style={styles.value}>{typeValue + unit}</Text>
          <Icon name="youjiantou" size={14} />
        </TouchableOpacity>
      );
    })}
  </>
);

/** A week or month of the chosen department. */
export const RangeStatisticsView = observer(function RangeStatisticsView({ store }: { tabLabel: string; store: DepartmentStore }) {
  const range = store.range!;
  return (
    <ScrollView style={styles.page}>
      <StatisticsRangeSwitcher onFilterClick={store.chooseRange} />
      <Asked store={range} inCard>
        {(totals) => <Totals totals={totals} question={range.question} />}
      </Asked>
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  attendance: { paddingHorizontal: 15, fontSize: 14, lineHeight: 36, color: '#848484', backgroundColor: '#f2f2f2' },
  row: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#d8d8d8',
  },
  type: { flex: 1, fontSize: 16, color: '#262626' },
  value: { fontSize: 16, color: '#848484' },
});
