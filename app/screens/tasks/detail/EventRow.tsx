import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { type TaskEvent, TaskFinishStatus, TaskLockType } from '../../../services/tasks/GrowthTask';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { TaskDetailsSwitchEvents } from './switches';

const FLIP = 500;

const renderPass = (isPassed: boolean) => (
  <>
    {'  '}
    <Text style={[styles.pass, isPassed ? styles.passed : styles.failed]}>{isPassed ? ' 合格 ' : ' 不合格 '}</Text>
  </>
);

/** One thing to do. What is locked or too late does not react. */
export function EventRow({ event, isExpired }: { event: TaskEvent; isExpired: boolean }) {
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => Animated.timing(turn, { toValue: 1, duration: FLIP, useNativeDriver: true }).start(), [turn]);
  const rotateX = turn.interpolate({ inputRange: [0, 1], outputRange: ['90deg', '0deg'] });

  const { icon, description, onPress } = TaskDetailsSwitchEvents(event, renderPass);
  const isLocked = event.lockStatus === TaskLockType.UNAVAILABLE;
  return (
    <Animated.View style={{ opacity: turn, transform: [{ perspective: 800 }, { rotateX }] }}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={event.name}
        disabled={isLocked || isExpired}
        style={styles.row}
        onPress={onPress}
      >
        <Icon name={icon} size={20} />
        <View style={styles.text}>
          <Text numberOfLines={1} style={styles.name}>
            {event.name}
          </Text>
          <Text style={styles.description}>{description}</Text>
        </View>
        {event.completeStatus === TaskFinishStatus.FINISHED && <Icon name="duihao" size={17} color="#17AAFF" testID="finished" />}
        {isLocked && <Icon name="suo" size={17} color={theme.color_text_caption} testID="locked" />}
      </TouchableOpacity>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 62,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_thin,
  },
  text: { flex: 1, gap: 4 },
  name: { fontSize: 15, color: theme.color_text_base },
  description: { fontSize: 12, lineHeight: 18, color: theme.color_text_caption },
  pass: { fontSize: 11 },
  passed: { color: '#5FC329', backgroundColor: '#DFF3D4' },
  failed: { color: '#FD4056', backgroundColor: '#FFE3E7' },
});
