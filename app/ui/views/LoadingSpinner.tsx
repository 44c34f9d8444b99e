import { useEffect, useRef } from 'react';
import { Animated, Easing } from 'react-native';
import { Icon } from '../icons';

const TURN = 800;

export function LoadingSpinner() {
  const turn = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const spin = Animated.loop(Animated.timing(turn, { toValue: 1, duration: TURN, easing: Easing.linear, useNativeDriver: true }));
    spin.start();
    return () => spin.stop();
  }, [turn]);
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <Icon name="loading" size={30} />
    </Animated.View>
  );
}
