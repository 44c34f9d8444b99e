import { HeaderBackButton } from '@react-navigation/elements';
import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { CalendarButton } from '../../../crm/lessons/CalendarButton';
import { BaseScreen } from '../../../navigation/BaseScreen';
import { goBack } from '../../../navigation/NavigationService';
import { DropChoiceMenu } from '../../../ui/filter/DropChoiceMenu';
import { Icon } from '../../../ui/icons';
import { HEADER_HEIGHT, theme } from '../../../ui/theme';
import { OnEvent } from '../../../ui/views/OnEvent';
import { ScheduleView } from '../week/ScheduleView';
import type { ClassGroupRecord } from './api';
import { ClassGroupTimetableStore } from './ScheduleClassStore';
import { ScheduleInfoSheet } from './ScheduleInfoSheet';

/** Plans the lessons of a class group: a tap on a free slot takes it. */
@observer
export class ScheduleClassScreen extends BaseScreen<{ classData: ClassGroupRecord }> {
  store = new ClassGroupTimetableStore(this.params.classData);

  componentDidMount() {
    void this.store.getScheduleData();
  }

  render() {
    const { store } = this;
    const { week, teachers, teacher } = store;
    return (
      <View style={styles.screen}>
        <OnEvent name="RefreshScheduleData" run={() => store.getScheduleData()} />
        <View style={styles.header}>
          <View style={styles.side}>
            <HeaderBackButton tintColor={theme.color_text_base} displayMode="minimal" accessibilityLabel="返回" onPress={goBack} />
          </View>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`教师 ${teacher.name}`}
            style={styles.teacher}
            onPress={store.toggleMenu}
          >
            <Text numberOfLines={1} style={styles.name}>
              {teacher.name}
            </Text>
            {teachers.length > 1 && <Icon name={store.showDropMenuFlag ? 'shangjiantou' : 'xialajiantou1'} size={14} />}
          </TouchableOpacity>
          <CalendarButton style={[styles.side, styles.end]} onChange={store.getScheduleData} />
        </View>
        <View style={styles.body}>
          {(!!week.data?.length || week.hasFailed) && (
            <ScheduleView store={week} onClickSchedule={store.onClickSchedule} onWeekChange={store.getScheduleData} />
          )}
        </View>
        <View style={styles.bar}>
          <Icon name="tishi" size={14} color={RED} />
          <Text style={styles.hours}>
            剩余可排课时: {store.hoursLeft}
            课时
          </Text>
        </View>
        <ScheduleInfoSheet visible={store.showClassDetailFlag} data={store.scheduleDetailShowData} onClose={store.closeDetail} />
        <DropChoiceMenu
          visible={store.showDropMenuFlag}
          data={teachers.map(({ name }) => name)}
          selectedIndex={store.sortIndex}
          onChoose={store.chooseTeacher}
          onClose={store.closeMenu}
        />
      </View>
    );
  }
}

const RED = '#FF3F56';

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: containerMarginTop, backgroundColor: theme.fill_base },
  header: { height: HEADER_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  side: { width: 64, height: HEADER_HEIGHT, justifyContent: 'center' },
  end: { alignItems: 'flex-end', paddingRight: theme.h_spacing_lg },
  teacher: { flex: 1, height: HEADER_HEIGHT, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 18, fontWeight: 'bold', color: theme.color_text_base },
  body: { flex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingTop: 12,
    paddingBottom: 12 + FooterHeight,
    backgroundColor: '#FFF9E5',
  },
  hours: { fontSize: 15, color: RED },
});
