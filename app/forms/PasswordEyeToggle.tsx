import { StyleSheet, TouchableOpacity } from 'react-native';
import { Icon } from '../ui/icons';

interface PasswordEyeToggleProps {
  /** The text is masked. */
  checked: boolean;
  color?: string;
  onChecked: () => void;
}

export function PasswordEyeToggle({ checked, color, onChecked }: PasswordEyeToggleProps) {
  return (
    <TouchableOpacity
      style={styles.area}
      onPress={onChecked}
      accessibilityRole="button"
      accessibilityLabel={checked ? '显示密码' : '隐藏密码'}
    >
      <Icon name={checked ? 'yincang' : 'xianshi'} size={18} color={color} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ area: { justifyContent: 'center', height: '100%', paddingHorizontal: 10 } });
