import { observer } from 'mobx-react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { type TaskEvent, TaskLockType } from '../../../services/tasks/GrowthTask';
import { TagChip } from '../../../ui/filter/TagChip';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { EventRow } from './EventRow';
import { TaskDetailsSwitchStageStatus } from './switches';
import type { LoadedTask, TaskDetailStore } from './TaskDetailStore';

interface StageCardProps {
  store: TaskDetailStore;
  stage: LoadedTask['stages'][number];
  /** Nothing of it can be worked on any more. */
  isExpired: boolean;
}

export const StageCard = observer(({ store, stage, isExpired }: StageCardProps) => {
  const isFolded = store.folded.has(stage.id);
  const tag = TaskDetailsSwitchStageStatus(stage.status);
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <Text style={styles.title}>阶段{stage.stage}</Text>
        {stage.lockStatus === TaskLockType.UNAVAILABLE && <Icon name="suo" size={19} color={theme.color_text_caption} />}
        {tag && <TagChip {...tag} fontSize={14} />}
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${isFolded ? '展开' : '收起'}阶段${stage.stage}`}
          hitSlop={14}
          style={isFolded && styles.turned}
          onPress={() => store.rotation(stage)}
        >
          <Icon name="shangjiantou" size={12} color={theme.color_text_caption} />
        </TouchableOpacity>
      </View>
      {!isFolded && stage.taskEvents.map((event: TaskEvent) => <EventRow key={event.id} event={event} isExpired={isExpired} />)}
    </View>
  );
});

const styles = StyleSheet.create({
  card: { marginTop: 12, marginHorizontal: 12, paddingHorizontal: 16, borderRadius: 10, backgroundColor: theme.fill_base },
  head: { height: 48, flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold', color: theme.color_text_base },
  turned: { transform: [{ rotate: '180deg' }] },
});
