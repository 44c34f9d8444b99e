import { observer } from 'mobx-react';
import { DayBar } from '../../../crm/lessons/DayBar';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { CourseRecord } from '../../../services/timetables/CourseRecord';
import { CountLine, ListPage } from '../../../ui/paging';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { OnNewDay } from '../../../ui/views/OnNewDay';
import { chooseLibrary } from '../handouts/chooseLibrary';
import { previewHandout } from '../handouts/lectureFiles';
import { cardHeight, CourseCardView } from './CourseCardView';
import { DailyScheduleListStore } from './DailyScheduleListStore';

const Day = observer(({ store }: { store: DailyScheduleListStore }) => (
  <DayBar text={store.showDateString} onChange={store.setSelectedDate} onPrevDay={() => store.turn(-1)} onNextDay={() => store.turn(1)} />
));

/** The lessons of a day, with what their teachers have to do for each. */
export class DailyScheduleListScreen extends BaseScreen<{ date: string }> {
  static options = {
    title: '日课程列表',
    headerRight: () => (
      <AppHeaderButtons>
        <Item title="异常记录" onPress={() => navigate('AbnormalRecordsTopTab')} />
      </AppHeaderButtons>
    ),
  };

  store = new DailyScheduleListStore(this.params.date);

  componentDidMount() {
    void this.store.getExceptionValid();
  }

  renderRow = (row: CourseRecord) => (
    <CourseCardView
      data={row}
      goDetail={() => navigate('ClassDetailScreen', { classData: row, selectedDate: this.store.selectedDate })}
      onStudentPress={() => navigate('ClassStudentDetailScreen', { classData: row })}
      onBottomPress={() => void this.store.onBottomAction(row)}
      onRelationHandout={() => chooseLibrary((route) => navigate(route, { scheduleId: row.scheduleId }))}
      onModifyHandout={() => navigate('ModifyHandoutReasonScreen', { scheduleId: row.scheduleId, id: row.scheduleHandoutDto!.id })}
      onPreviewHandout={() => void previewHandout(row.scheduleHandoutDto!.handoutId)}
    />
  );

  render() {
    const { store } = this;
    return (
      <>
        <OnNewDay run={store.followDay} />
        <Day store={store} />
        <ListPage
          store={store}
          loadsOnFocus
          renderHead={() => <CountLine title="课程总数(次)：" count={store.total} />}
          rowHeight={cardHeight}
          renderRow={this.renderRow}
          renderEmpty={() => <EmptyView emptyType={EmptyType.EmptyTypeNoOrder} emptyText="暂无课程" />}
        />
      </>
    );
  }
}
