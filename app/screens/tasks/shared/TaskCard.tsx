import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { formatTime } from '../../../forms/record/formatters';
import { type GrowUserTask, TaskStatus, TaskType } from '../../../services/tasks/GrowthTask';
import { TagChip } from '../../../ui/filter/TagChip';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { AvatarView } from '../../../ui/views/AvatarView';
import { GradientProgressBar } from './GradientProgressBar';

/** With the gap above the card. */
export const TASK_ROW = 255;

const kinds = {
  growth: { name: '成长任务', color: '#17AAFF', tint: '#F3FAFF' },
  other: { name: '其他任务', color: '#8E5BFC', tint: '#F8F5FF' },
};

const stamps = { [TaskStatus.COMPLETED]: 'yiwancheng', [TaskStatus.EXPIRED]: 'yiguoqi', [TaskStatus.PADDING]: undefined } as const;

const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    {value ? (
      <TagChip title={value} backgroundColor="#FFF1DC" textColor="#FF8A00" style={styles.tag} />
    ) : (
      <Text style={styles.label}>暂无</Text>
    )}
  </View>
);

interface TaskCardProps {
  growUserTask: GrowUserTask;
  onItemOnClick: () => void;
}

export function TaskCard({ growUserTask, onItemOnClick }: TaskCardProps) {
  const { taskName, growType, growStatus, publisher, publisherAvatar, roleName, roleLevelName, endTime, progress = 0 } = growUserTask;
  const { name, color, tint } = growType === TaskType.GROWTYPE ? kinds.growth : kinds.other;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={taskName}
      activeOpacity={0.7}
      style={[styles.card, { backgroundColor: tint }]}
      onPress={onItemOnClick}
    >
      <Text style={[styles.kind, { backgroundColor: color }]}>{name}</Text>
      <View style={styles.publisher}>
        <AvatarView size={32} uri={publisherAvatar} name={publisher} />
        <Text numberOfLines={1} style={styles.person}>
          {publisher}
        </Text>
        <Text style={styles.label}>(发布者)</Text>
      </View>
      <Text numberOfLines={1} style={styles.name}>
        {taskName}
      </Text>
      <Fact label="适用角色 :" value={roleName} />
      <Fact label="适用角色等级 :" value={roleLevelName} />
      <Text style={styles.time}>截止时间 :{`   ${formatTime(endTime)}`}</Text>
      <GradientProgressBar process={Math.min(progress, 100)} />
      <Text style={styles.done}>已完成{progress}%</Text>
      {stamps[growStatus] && <Icon name={stamps[growStatus]} size={60} style={styles.stamp} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    height: TASK_ROW - 10,
    marginTop: 10,
    marginHorizontal: theme.h_spacing_lg,
    paddingHorizontal: 14,
    borderRadius: 10,
    overflow: 'hidden',
  },
  kind: {
    alignSelf: 'flex-start',
    marginLeft: -14,
    height: 24,
    lineHeight: 24,
    paddingHorizontal: 12,
    borderBottomRightRadius: 12,
    fontSize: 12,
    color: '#fff',
    overflow: 'hidden',
  },
  // The stamp stands at its end.
  publisher: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12, marginRight: 60 },
  person: { flexShrink: 1, fontSize: 14, color: theme.color_text_base },
  name: { marginTop: 10, marginBottom: 2, lineHeight: 26, fontSize: 16, fontWeight: 'bold', color: theme.color_text_base },
  fact: { height: 31, flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { flexShrink: 0, fontSize: 13, color: theme.color_text_caption },
  tag: { flexShrink: 1, height: 22 },
  time: { height: 36, lineHeight: 32, fontSize: 13, color: theme.color_text_caption },
  done: { marginTop: 8, lineHeight: 18, fontSize: 12, color: theme.color_text_caption },
  stamp: { position: 'absolute', top: 10, right: 12 },
});
