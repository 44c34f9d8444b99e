import type { ReactNode } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { formatTime } from '../../../forms/record/formatters';
import { type GrowUserTask, TaskStatus, TaskType } from '../../../services/tasks/GrowthTask';
import { TagChip } from '../../../ui/filter/TagChip';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { GradientProgressBar } from '../shared/GradientProgressBar';
import { RewardRow } from './RewardRow';
import { TaskDetailsSwitchMsg } from './switches';

const FACTS = 133;
const REWARDS = 160;

interface TaskSummaryProps {
  task: Partial<GrowUserTask>;
  isLoaded: boolean;
  /** 1 for an open card, 0 for a folded one. */
  openness: Animated.Value;
}

const Fact = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.fact}>
    <Text style={styles.text}>{label}</Text>
    <Text numberOfLines={1} style={[styles.text, styles.value]}>
      {value}
    </Text>
  </View>
);

const RoleFact = ({ label, value, isLoaded }: { label: string; value?: string; isLoaded: boolean }) =>
  value ? (
    <View style={styles.fact}>
      <Text style={styles.text}>{label}</Text>
      <TagChip title={value} backgroundColor="#FFF1DC" textColor="#FF8A00" style={styles.tag} />
    </View>
  ) : (
    <Fact label={label} value={isLoaded ? '暂无' : ''} />
  );

/** A line like a tear in the paper, above the rewards. */
const Divider = () => (
  <View style={styles.divider}>
    <View style={styles.notch} />
    <View style={styles.dashes} />
    <View style={styles.notch} />
  </View>
);

const Fold = ({ height, openness, children }: { height: number; openness: Animated.Value; children: ReactNode }) => (
  <Animated.View style={{ height: Animated.multiply(openness, height), opacity: openness, overflow: 'hidden' }}>
    <View style={{ height }}>{children}</View>
  </Animated.View>
);

/** The card with all that concerns the task as a whole. */
export function TaskSummary({ task, isLoaded, openness }: TaskSummaryProps) {
  const { taskName, growType, growStatus = TaskStatus.PADDING, endTime, publisher = '', progress = 0, totalCount } = task;
  const { icon, text } = TaskDetailsSwitchMsg(growStatus);
  return (
    <View style={styles.card}>
      <Text style={styles.kind}>{growType === TaskType.GROWTYPE ? '成长任务' : '其他任务'}</Text>
      <Text numberOfLines={2} style={styles.name}>
        {taskName}
      </Text>
      <Fold height={FACTS} openness={openness}>
        <Fact label="截止时间：" value={formatTime(endTime)} />
        <Fact label="任务发布者：" value={publisher} />
        <RoleFact label="适用角色：" value={task.roleName} isLoaded={isLoaded} />
        <RoleFact label="适用角色等级：" value={task.roleLevelName} isLoaded={isLoaded} />
      </Fold>
      <GradientProgressBar process={Math.min(progress, 100)} />
      <Text style={styles.progress}>
        目前已完成{progress}%，共计{totalCount ?? '-'}个任务，加油啊！
      </Text>
      <Divider />
      <Fold height={REWARDS} openness={openness}>
        <Text style={styles.promise}>{text}</Text>
        <RewardRow task={task} isLoaded={isLoaded} />
      </Fold>
      {icon && <Icon name={icon} size={62} style={styles.stamp} />}
    </View>
  );
}

const BACKGROUND = '#2C6CFE';
const PADDING = 16;

const styles = StyleSheet.create({
  card: { marginHorizontal: 12, paddingHorizontal: PADDING, borderRadius: 10, backgroundColor: theme.fill_base, overflow: 'hidden' },
  kind: {
    alignSelf: 'flex-start',
    marginLeft: -PADDING,
    height: 24,
    lineHeight: 24,
    paddingHorizontal: 12,
    borderBottomRightRadius: 12,
    fontSize: 12,
    color: '#fff',
    backgroundColor: '#17AAFF',
    overflow: 'hidden',
  },
  name: { marginVertical: 10, marginRight: 56, fontSize: 17, lineHeight: 24, fontWeight: 'bold', color: theme.color_text_base },
  fact: { height: 31, flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 0, fontSize: 14, color: theme.color_text_caption },
  value: { flex: 1, flexShrink: 1 },
  tag: { flexShrink: 1, height: 22 },
  progress: { marginTop: 8, fontSize: 13, lineHeight: 18, color: theme.color_text_caption },
  divider: { height: 20, marginTop: 6, marginHorizontal: -PADDING, flexDirection: 'row', alignItems: 'center' },
  notch: { width: 20, height: 20, marginHorizontal: -10, borderRadius: 10, backgroundColor: BACKGROUND },
  dashes: {
    flex: 1,
    height: 0,
    marginHorizontal: 20,
    borderTopWidth: 1,
    borderStyle: 'dashed',
    borderColor: theme.border_color_base,
  },
  promise: { marginTop: 12, marginBottom: 18, fontSize: 14, lineHeight: 20, color: theme.color_text_paragraph },
  stamp: { position: 'absolute', top: 8, right: 12 },
});
