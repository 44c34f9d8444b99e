import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';
import { sendAndClose } from '../../navigation/sendAndClose';
import { TaskFinishStatus } from '../../services/tasks/GrowthTask';
import { GrowthTaskApi } from '../../services/tasks/GrowthTaskApi';
import { BLUE_GRADIENT } from '../../ui/views/LGButton';

interface TaskLearnedButtonProps {
  /** Id of the task's event. */
  taskId: string;
  completeStatus: TaskFinishStatus | string;
  style?: StyleProp<ViewStyle>;
}

/** Tells the platform that a task's study files are learnt, and leads back to the task. */
export function TaskLearnedButton({ taskId, completeStatus, style }: TaskLearnedButtonProps) {
  const isFinished = Number(completeStatus) === TaskFinishStatus.FINISHED;
  const report = () =>
    sendAndClose({
      working: '请求中',
      send: () => GrowthTaskApi.TaskLearned(taskId),
      // Below a film lies the list of the event's files, which would still ask for the mark.
      close: ({ endAt }) => endAt('TaskDetailsScreen'),
    });
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel="学会了"
      disabled={isFinished}
      hitSlop={10}
      style={[styles.button, isFinished && styles.finished, style]}
      onPress={report}
    >
      <LinearGradient colors={BLUE_GRADIENT} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.pill}>
        <Text style={styles.text}>学会了</Text>
      </LinearGradient>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: { marginRight: 12 },
  finished: { opacity: 0.4 },
  pill: { height: 26, borderRadius: 13, paddingHorizontal: 12, justifyContent: 'center' },
  text: { fontSize: 13, color: '#fff' },
});
