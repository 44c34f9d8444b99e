import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { TagChip } from '../../../ui/filter/TagChip';
import { PillTabBar } from '../../../ui/tabs/PillTabBar';
import { SwipeTabs } from '../../../ui/tabs/SwipeTabs';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { AttendanceStatusKey } from '../statuses';
import { PersonDayList } from './PersonDayList';
import { type StaffDayParams, StaffDayStore } from './StaffDayStore';

interface ListProps {
  tabLabel: string;
  store: StaffDayStore;
}

const StatusChips = observer(({ store: { statusLabels, onChangeLabel } }: { store: StaffDayStore }) => (
  <View style={statusLabels.length > 0 && styles.chips}>
    {statusLabels.map(({ status, name, checked }) => (
      <TagChip
        key={status}
        title={name}
        data={status}
        checked={checked}
        textColor="#9B9B9B"
        backgroundColor="#F2F2F2"
        checkedTextColor="#17AAFF"
        checkedBackgroundColor="#DBF2FF"
        onPress={onChangeLabel}
      />
    ))}
  </View>
));

const nobodyYet = () => <EmptyView emptyType={EmptyType.EmptyTypeNoStudent} imageWidth={103} imageHeight={78} emptyText="还没有人打卡哟" />;

const nobodyMissing = () => <EmptyView emptyType={EmptyType.EmptyTypeCard} imageWidth={106} imageHeight={103} emptyText="无应出勤人员" />;

/** Those who have come, narrowed to a state. */
const AlreadyPunchCardView = ({ store }: ListProps) => (
  <PersonDayList store={store} day={store.day.dateTime} renderHead={() => <StatusChips store={store} />} renderEmpty={nobodyYet} />
);

const NotPunchCardView = ({ store }: ListProps) => (
  <PersonDayList
    store={store}
    day={store.day.dateTime}
    renderHead={() => <Text style={styles.note}>当日应打卡但未打卡的人，不包含全天请假，休息或未排班</Text>}
    renderEmpty={nobodyMissing}
  />
);

/** Who has come on a day, and who should have. */
@observer
export class PunchCardDetailScreen extends BaseScreen<StaffDayParams> {
  present = new StaffDayStore(this.params, AttendanceStatusKey.haveAttendanceCount);
  missing = new StaffDayStore(this.params, AttendanceStatusKey.noAttendance);

  render() {
    const { haveAttendanceCount } = this.present.cardRecordData;
    const { noAttendance } = this.missing.cardRecordData;
    return (
      <SwipeTabs isEager renderTabBar={(pages) => <PillTabBar {...pages} />}>
        <AlreadyPunchCardView tabLabel={`已出勤(${haveAttendanceCount})`} store={this.present} />
        <NotPunchCardView tabLabel={`应出勤但未出勤(${noAttendance})`} store={this.missing} />
      </SwipeTabs>
    );
  }
}

const head = { backgroundColor: '#fff', borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#D8D8D8' };

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 15, paddingVertical: 10, ...head },
  note: { paddingHorizontal: 15, paddingVertical: 10, fontSize: 12, lineHeight: 18, color: '#9B9B9B', ...head },
});
