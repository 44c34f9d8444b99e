import { StyleSheet, Text, TouchableOpacity, useWindowDimensions } from 'react-native';
import { ACCENT } from './style';

export function DevHelperHeader({ title, onGoBack }: { title: string; onGoBack: () => void }) {
  const { width } = useWindowDimensions();
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.bar} onPress={onGoBack}>
      <Text style={[styles.title, { left: width / 2 - 40 }]}>{title}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  // An iPhone draws its status bar over the header, which is 80 points high on a phone with a notch.
  bar: { height: ios ? containerMarginTop + 36 : 56, backgroundColor: ACCENT },
  title: { position: 'absolute', bottom: 12, color: '#fff', fontSize: 20 },
});
