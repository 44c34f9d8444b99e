import { observer } from 'mobx-react';
import { statusColors } from '../../../crm/lessons/CourseStatusColors';
import { DayBar } from '../../../crm/lessons/DayBar';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import { Header } from '../../../navigation/ScreenFrame';
import type { TeacherDaySchedule } from '../../../services/timetables/mergeSchoolSchedule';
import { FilterButton } from '../../../ui/filter/FilterButton';
import { CountLine, ListPage } from '../../../ui/paging';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { TeacherLessonDetailSheet } from './LessonSheet';
import { SchoolScheduleStore } from './SchoolScheduleStore';
import { GridHeader, SLOT, TeacherDayRow } from './TeacherDayRow';

const Day = observer(({ store }: { store: SchoolScheduleStore }) => (
  <DayBar
    text={store.dateDisplay}
    value={store.date}
    onChange={store.onCalendarChange}
    onPrevDay={store.onPrevDay}
    onNextDay={store.onNextDay}
  />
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
        <Day store={store} />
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
