import { Icon } from '@ant-design/react-native';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { goBack } from './NavigationService';

/** For screens that have a search field in place of their header. */
export const BackButton = () => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel="返回" style={styles.back} onPress={goBack}>
    <Icon name="left" size="md" color="#000" />
  </TouchableOpacity>
);

const styles = StyleSheet.create({ back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' } });
