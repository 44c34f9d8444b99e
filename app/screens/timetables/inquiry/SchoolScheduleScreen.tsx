import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { Header } from '../../../navigation/ScreenFrame';
import type { TeacherDaySchedule } from '../../../services/timetables/mergeSchoolSchedule';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { Icon } from '../../../ui/icons';
import { CountLine, ListPage } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { CalendarButton } from '../../../crm/lessons/CalendarButton';
import { statusColors } from '../../../crm/lessons/CourseStatusColors';
import { TeacherLessonDetailSheet } from './LessonSheet';
import { SchoolScheduleStore } from './SchoolScheduleStore';
import { GridHeader, SLOT, TeacherDayRow } from './TeacherDayRow';

const DayButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.turn} onPress={onPress}>
    <Text style={styles.turnText}>{title}</Text>
  </TouchableOpacity>
);

const DayBar = observer(({ store }: { store: SchoolScheduleStore }) => (
  <View style={styles.bar}>
    <DayButton title="前一天" onPress={store.onPrevDay} />
    <CalendarButton value={store.date} style={styles.day} onChange={store.onCalendarChange}>
      <Text style={styles.date}>{store.dateDisplay}</Text>
      <Icon name="rili1" size={16} />
    </CalendarButton>
    <DayButton title="后一天" onPress={store.onNextDay} />
  </View>
));

const DetailSheet = observer(({ store }: { store: SchoolScheduleStore }) => (
  <TeacherLessonDetailSheet
    visible={store.isShowDetailModalView}
    data={store.courseDetail}
    statusColor={statusColors(store.courseDetail?.status).color}
    onRequestClose={store.onCloseDetailModalView}
    onViewerMoreStudent={store.onViewerMoreStudent}
  />
));

const heightOf = ({ timeCount }: TeacherDaySchedule) => SLOT * timeCount;

/** All lessons of a day. */
export class SchoolScheduleScreen extends BaseScreen<{ date: Date }> {
  store = new SchoolScheduleStore(this.params.date);

  openSearch = () =>
    navigate('SchoolScheduleSearchScreen', { initialSearch: this.store.searchString, callBack: this.store.setSearchString });

  openFilter = () =>
    navigate('SchoolScheduleFilterScreen', {
      filterParams: this.store.params,
      date: this.store.date,
      callBack: this.store.setFilterParams,
    });

  renderButtons = () => (
    <AppHeaderButtons>
      <Item title="搜索" iconName="search" color="#333" onPress={this.openSearch} />
      <FilterButton isActive={() => this.store.hasFilters} onPress={this.openFilter} />
    </AppHeaderButtons>
  );

  renderHead = () => (
    <>
      <CountLine title="课程总数(次):" count={this.store.totalCourse} />
      <GridHeader />
    </>
  );

  renderRow = (teacher: TeacherDaySchedule) => <TeacherDayRow teacher={teacher} onPress={this.store.onClickColorGrid} />;

  render() {
    const { store } = this;
    return (
      <>
        <Header headerRight={this.renderButtons} />
        <DayBar store={store} />
        <ListPage<any>
          store={store}
          renderHead={this.renderHead}
          rowHeight={heightOf}
          renderRow={this.renderRow}
          renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeInvite} emptyText="暂无课程~" />}
        />
        <DetailSheet store={store} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  bar: { height: 46, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', backgroundColor: theme.fill_base },
  turn: { height: 46, justifyContent: 'center', paddingHorizontal: theme.h_spacing_lg },
  turnText: { fontSize: 14, color: theme.brand_primary },
  day: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  date: { fontSize: 15, color: theme.color_text_base },
});
