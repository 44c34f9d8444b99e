import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '../icons';

interface HeaderIconTextProps {
  name: IconName;
  color?: string;
  size?: number;
  children?: string;
  fontColor?: string;
  fontSize?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** An icon with its word beside it. */
export function HeaderIconText({ name, color, size = 20, children, fontColor, fontSize = size, onPress, style }: HeaderIconTextProps) {
  const content = (
    <>
      <Icon name={name} color={color} size={size} />
      {!!children && <Text style={[styles.text, { color: fontColor, fontSize }]}>{children}</Text>}
    </>
  );
  if (!onPress) return <View style={[styles.box, style]}>{content}</View>;
  return (
    <TouchableOpacity accessibilityRole="button" style={[styles.box, style]} onPress={onPress}>
      {content}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  text: { marginLeft: 4 },
});
