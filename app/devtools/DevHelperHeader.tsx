import { StyleSheet, Text, TouchableOpacity, useWindowDimensions } from 'react-native';
import { ScreenMetrics } from '../native/ScreenMetrics';
import { ACCENT } from './style';

export function DevHelperHeader({ title, onGoBack }: { title: string; onGoBack: () => void }) {
  const { width } = useWindowDimensions();
  return (
    <TouchableOpacity accessibilityRole="button" style={[styles.bar, { height: ScreenMetrics.isIphoneX() ? 80 : 56 }]} onPress={onGoBack}>
      <Text style={[styles.title, { left: width / 2 - 40 }]}>{title}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: ACCENT },
  title: { position: 'absolute', bottom: 12, color: '#fff', fontSize: 20 },
});
