import { StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { Header } from '../../../navigation/ScreenFrame';
import { ListPage, PlainListStore } from '../../../ui/paging';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { AttendanceStatisticsApi, type PersonRange, type RangeField } from '../AttendanceStatisticsApi';
import { type AttendanceRange, getTimeInterValString, toHours, toRequest } from '../figures/ranges';
import { AttendancePersonRow, ROW_HEIGHT } from './AttendancePersonRow';

/** A person's figures of one type, the second under the first. */
const typeFigures: Record<RangeField, (person: PersonRange) => [first: string, second?: string]> = {
  aveWorkTime: ({ aveWorkTime, haveAttendance = 0 }) => [`${toHours(aveWorkTime)}小时`, `出勤${haveAttendance}天`],
  late: ({ late = 0, lateTime = 0 }) => [`${late}次`, `${lateTime}分钟`],
  leaveEarly: ({ leaveEarly = 0, leaveEarlyTime = 0 }) => [`${leaveEarly}次`, `${leaveEarlyTime}分钟`],
  lackCard: ({ lackCard = 0 }) => [`${lackCard}次`],
  absenteeism: ({ absenteeism = 0 }) => [`${absenteeism}次`],
  field: ({ field = 0 }) => [`${field}次`],
};

interface SignTypeParams extends AttendanceRange {
  typeKey?: string;
  typeValue: number;
  unit: string;
  dataIndex: RangeField;
  orgId: string;
}

/** The people behind one figure of a week or month. */
export class SignTypeStaticsScreen extends BaseScreen<SignTypeParams> {
  store = new PlainListStore(
    AttendanceStatisticsApi.getTypeStatistics,
    { cardType: this.params.dataIndex, orgId: this.params.orgId, ...toRequest(this.params) },
    { idOf: ({ userId }) => userId },
  );

  private renderHead = () => {
    const { typeKey, typeValue, unit, dataIndex, dateType, startTime, endTime } = this.params;
    const time = getTimeInterValString(dateType, startTime, endTime);
    const isAverage = dataIndex === 'aveWorkTime';
    return (
      <View style={styles.hint}>
        <Text style={styles.hintText}>{`${time} ${isAverage ? '以下人员' : ''}${typeKey}${typeValue}${unit}`}</Text>
        {isAverage && <Text style={styles.hintText}>平均工时=员工打卡工时总和/员工打卡天数总和</Text>}
      </View>
    );
  };

  private renderRow = (person: PersonRange) => {
    const { dateType, startTime, endTime, dataIndex } = this.params;
    const [timeOrCount, timeOrDays] = typeFigures[dataIndex](person);
    const open = () => navigate('PersonStaticsScreen', { userId: person.userId, dateType, startTime, endTime, dataIndex });
    return <AttendancePersonRow name={person.userName} url={person.url} {...{ timeOrCount, timeOrDays }} onPress={open} />;
  };

  private renderEmpty = () => <EmptyView emptyType={EmptyType.EmptyTypeNoData} />;

  render() {
    return (
      <>
        <Header title={this.params.typeKey ?? '类型统计'} />
        <ListPage
          store={this.store}
          rowHeight={ROW_HEIGHT}
          renderHead={this.renderHead}
          renderRow={this.renderRow}
          renderEmpty={this.renderEmpty}
        />
      </>
    );
  }
}

const styles = StyleSheet.create({
  hint: { paddingHorizontal: 15, paddingVertical: 8, backgroundColor: '#f2f2f2' },
  hintText: { fontSize: 13, lineHeight: 20, color: '#848484' },
});
