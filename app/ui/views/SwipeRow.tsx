import { type ReactNode, useMemo, useState } from 'react';
import { Pressable, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { runOnJS, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { openRow } from './openRow';

interface SwipeAction {
  text: string;
  color: string;
  onPress: () => void;
}

const ACTION_WIDTH = 80;
const FLING = 0.1;
const SLIDE = { duration: 180 };

/** A row that follows the finger to the left, off the actions that lie behind it. */
export function SwipeRow({ actions, children }: { actions: SwipeAction[]; children: ReactNode }) {
  const width = ACTION_WIDTH * actions.length;
  const [isOpen, setOpen] = useState(false);
  const shift = useSharedValue(0);
  const start = useSharedValue(0);

  const { pan, close } = useMemo(() => {
    const settle = (place: number) => {
      'worklet';
      shift.value = withTiming(place, SLIDE, (finished) => {
        if (finished && place === 0) runOnJS(setOpen)(false);
      });
    };
    const close = () => settle(0);
    const begin = () => {
      if (openRow.close !== close) openRow.close();
      openRow.close = close;
      setOpen(true);
    };
    const pan = Gesture.Pan()
      .activeOffsetX([-10, 10])
      .failOffsetY([-10, 10])
      .onStart(() => {
        start.value = shift.value;
        runOnJS(begin)();
      })
      .onUpdate(({ translationX }) => {
        shift.value = Math.max(-width, Math.min(0, start.value + translationX));
      })
      .onEnd(({ velocityX }) => settle(shift.value + FLING * velocityX < -width / 2 ? -width : 0));
    return { pan, close };
  }, [shift, start, width]);

  const place = useAnimatedStyle(() => ({ transform: [{ translateX: shift.value }] }));
  const choose = ({ onPress }: SwipeAction) => {
    close();
    onPress();
  };

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <View style={styles.row}>
        {isOpen && (
          <View style={styles.actions}>
            {actions.map((action) => (
              <TouchableOpacity
                key={action.text}
                accessibilityRole="button"
                style={[styles.action, { backgroundColor: action.color }]}
                onPress={() => choose(action)}
              >
                <Text style={styles.text}>{action.text}</Text>
              </TouchableOpacity>
            ))}
          </View>
        )}
        <Animated.View style={place}>
          {children}
          {isOpen && <Pressable aria-hidden style={StyleSheet.absoluteFill} onPress={close} />}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  row: { overflow: 'hidden' },
  actions: { position: 'absolute', top: 0, bottom: 0, right: 0, flexDirection: 'row' },
  action: { width: ACTION_WIDTH, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 15, color: '#fff' },
});
