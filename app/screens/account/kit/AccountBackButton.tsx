import { HeaderBackButton } from '@react-navigation/elements';
import { StyleSheet, View } from 'react-native';

export function AccountBackButton({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.box}>
      <HeaderBackButton onPress={onPress} tintColor="#4A4A4A" displayMode="minimal" accessibilityLabel="返回" />
    </View>
  );
}

const styles = StyleSheet.create({ box: { width: 55, height: 40, justifyContent: 'center' } });
