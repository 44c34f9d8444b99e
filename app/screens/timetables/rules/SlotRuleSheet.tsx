import { observer } from 'mobx-react';
import { StyleSheet, Text, View } from 'react-native';
import { LockStatus } from '../../../services/timetables/WeekRecord';
import { weekdayOf } from '../../../services/timetables/weeks';
import { theme } from '../../../ui/theme';
import { ItemModalView } from '../sheets/ItemModalView';
import { SheetActions } from '../sheets/SheetActions';
import type { PreScheduleStore } from './PreScheduleStore';

/** The rule of a slot, and what can be done with it. */
export const SlotRuleSheet = observer(({ store }: { store: PreScheduleStore }) => {
  const { tempSchedule, detailVisible, closeDetail, onDelScheduleItem, onBatchDel, onBatchAdd } = store;
  if (!tempSchedule?.rule) return null;
  const { rule, date, startTime, endTime, visibleBtn } = tempSchedule;
  const lists: [string, string[] | undefined][] = [
    ['单人班组学员年级:', rule.grades],
    ['科目:', rule.subjects],
    ['班组人数范围:', rule.personCounts],
  ];
  const actions = [
    { title: '删除', color: theme.brand_error, onPress: onDelScheduleItem },
    { title: '批量删除', color: theme.brand_error, onPress: onBatchDel },
    { title: '批量设置', color: theme.brand_primary, onPress: onBatchAdd },
  ];
  return (
    <ItemModalView
      title="设置详情"
      visible={detailVisible}
      onRequestClose={closeDetail}
      footer={<SheetActions actions={visibleBtn ? actions : []} />}
    >
      <View style={styles.line}>
        <Text style={styles.text}>{`时段: ${weekdayOf(date)} ${startTime}-${endTime}`}</Text>
        {rule.status === LockStatus.lock && <Text style={styles.lock}>锁定</Text>}
      </View>
      {lists.map(
        ([label, names]) =>
          !!names?.length && (
            <View key={label} style={styles.list}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.text}>{names.join(';')}</Text>
            </View>
          ),
      )}
    </ItemModalView>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  list: { gap: 4 },
  label: { fontSize: 14, color: theme.color_text_caption },
  text: { flexShrink: 1, fontSize: 15, lineHeight: 22, color: theme.color_text_paragraph },
  lock: {
    overflow: 'hidden',
    borderRadius: 11,
    paddingHorizontal: 12,
    backgroundColor: theme.brand_primary,
    color: '#ffffff',
    fontSize: 12,
    lineHeight: 22,
  },
});
