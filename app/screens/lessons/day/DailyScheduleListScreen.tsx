import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CalendarButton } from '../../../crm/lessons/CalendarButton';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { navigate } from '../../../navigation/NavigationService';
import type { CourseRecord } from '../../../services/timetables/CourseRecord';
import { Icon } from '../../../ui/icons';
import { CountLine, ListPage } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { AppHeaderButtons, Item } from '../../../ui/views/AppHeaderButtons';
import { EmptyType, EmptyView } from '../../../ui/views/EmptyView';
import { chooseLibrary } from '../handouts/chooseLibrary';
import { previewHandout } from '../handouts/lectureFiles';
import { cardHeight, CourseCardView } from './CourseCardView';
import { DailyScheduleListStore } from './DailyScheduleListStore';

const DayButton = ({ title, onPress }: { title: string; onPress: () => unknown }) => (
  <TouchableOpacity accessibilityRole="button" style={styles.turn} onPress={() => void onPress()}>
    <Text style={styles.turnText}>{title}</Text>
  </TouchableOpacity>
);

const DayBar = observer(({ store }: { store: DailyScheduleListStore }) => (
  <View style={styles.bar}>
    <DayButton title="前一天" onPress={() => store.turn(-1)} />
    <CalendarButton style={styles.day} onChange={store.setSelectedDate}>
      <Text style={styles.date}>{store.showDateString}</Text>
      <Icon name="rili1" size={16} />
    </CalendarButton>
    <DayButton title="后一天" onPress={() => store.turn(1)} />
  </View>
));

/** Where teachers work through the lessons of a day. */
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
      goDetail={() => navigate('ClassDetailScreen', { classData: row })}
      onStudentPress={() => navigate('ClassStudentDetailScreen', { classData: row })}
      onBottomPress={() => void this.store.onBottomAction(row)}
      onRelationHandout={() => chooseLibrary((route) => navigate(route, { scheduleId: row.scheduleId }))}
      onModifyHandout={() => navigate('ModifyHandoutReasonScreen', { id: row.scheduleHandoutDto!.id })}
      onPreviewHandout={() => void previewHandout(row.scheduleHandoutDto!.handoutId)}
    />
  );

  render() {
    const { store } = this;
    return (
      <>
        <DayBar store={store} />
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

const styles = StyleSheet.create({
  bar: { height: 46, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', backgroundColor: theme.fill_base },
  turn: { height: 46, justifyContent: 'center', paddingHorizontal: theme.h_spacing_lg },
  turnText: { fontSize: 14, color: theme.brand_primary },
  day: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  date: { fontSize: 15, color: theme.color_text_base },
});
