import { Children, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Icon, type IconName } from '../../ui/icons';
import { theme } from '../../ui/theme';

interface CardActionProps {
  icon: IconName;
  title: string;
  disabled?: boolean;
  onPress: () => void;
}

export const CardAction = ({ icon, title, disabled, onPress }: CardActionProps) => (
  <TouchableOpacity accessibilityRole="button" disabled={disabled} style={[styles.action, disabled && styles.disabled]} onPress={onPress}>
    <Icon name={icon} size={18} />
    <Text style={styles.title}>{title}</Text>
  </TouchableOpacity>
);

/** One or two `CardAction`s at the foot of a student's card. */
export const CardActions = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => {
  const [first, second] = Children.toArray(children);
  return (
    <View style={[styles.bar, style]}>
      {first}
      {!!second && <View style={styles.divider} />}
      {second}
    </View>
  );
};

export const CARD_ACTIONS_HEIGHT = 44;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
  action: {
    width: '50%',
    flexShrink: 1,
    height: CARD_ACTIONS_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  title: { fontSize: 14, color: theme.color_text_paragraph },
  disabled: { opacity: 0.4 },
  divider: { width: StyleSheet.hairlineWidth, height: 20, backgroundColor: theme.border_color_base },
});
