import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { type GrowUserTask, RewardEnum, TaskStatus } from '../../../services/tasks/GrowthTask';
import { ModalAlert, ModalType } from '../../../ui/dialogs/ModalAlert';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { REWARDS, TaskDetailsSwitchAward } from './switches';

function Line({ type, name, amount }: { type: RewardEnum; name: string; amount: number }) {
  const award = TaskDetailsSwitchAward({ type, key: name });
  return (
    <View style={styles.line}>
      <Icon name={award.icon} size={28} />
      <Text style={styles.lineName}>{`${award.name}${award.suffix ?? ''}：`}</Text>
      <Text style={styles.lineAmount}>{amount}</Text>
    </View>
  );
}

const showRewards = (task: Partial<GrowUserTask>) =>
  ModalAlert({
    type: ModalType.onlyOne,
    content: (
      <ScrollView nestedScrollEnabled style={styles.list}>
        {REWARDS.map(({ type, key }) => (
          <Line key={key} type={type} name={key} amount={task[key] ?? 0} />
        ))}
        {task.certificates?.map((name, index) => (
          <Line key={index} type={RewardEnum.CERTIFICATE} name={name} amount={1} />
        ))}
      </ScrollView>
    ),
  });

/** What a task brings in. Certificates are listed when it is tapped. */
export function RewardRow({ task, isLoaded }: { task: Partial<GrowUserTask>; isLoaded: boolean }) {
  const isExpired = task.growStatus === TaskStatus.EXPIRED;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="奖励"
      disabled={isExpired || !isLoaded}
      style={[styles.row, isExpired && styles.lost]}
      onPress={() => showRewards(task)}
    >
      {REWARDS.map((reward) => {
        const { icon, name } = TaskDetailsSwitchAward(reward);
        return (
          <View key={reward.key} style={styles.reward}>
            <Icon name={icon} size={40} />
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.amount}>
              {task[reward.key] ?? '-'}
            </Text>
            <Text style={styles.name}>{name}</Text>
          </View>
        );
      })}
      <Icon name="youjiantou" size={14} color={theme.color_text_caption} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  lost: { opacity: 0.5 },
  reward: { flex: 1, alignItems: 'center' },
  amount: { marginTop: 4, fontSize: 15, lineHeight: 20, fontWeight: 'bold', color: theme.color_text_base },
  name: { fontSize: 12, lineHeight: 18, color: theme.color_text_caption },
  list: { width: 240, maxHeight: 300 },
  line: { minHeight: 40, flexDirection: 'row', alignItems: 'center' },
  lineName: { flex: 1, marginLeft: 10, fontSize: 14, color: theme.color_text_paragraph },
  lineAmount: { fontSize: 15, fontWeight: 'bold', color: '#FF8A00' },
});
