import { type StyleProp, StyleSheet, Text, type TextStyle, TouchableOpacity, View, type ViewProps } from 'react-native';
import type { IconName } from '../icons';
import { theme } from '../theme';
import { HeaderIconText } from './HeaderIconText';

const BLACK = '#000000';
const FINGER = { top: 10, bottom: 10, left: 6, right: 6 };

/** The buttons at the right of a screen's header: `headerRight: () => <AppHeaderButtons><Item … /></AppHeaderButtons>`. */
export function AppHeaderButtons({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.buttons, style]} />;
}

interface ItemProps {
  /** Shown if there is no icon; otherwise only screen readers say it. */
  title?: string;
  iconName?: IconName;
  iconSize?: number;
  color?: string;
  onPress?: () => void;
  /** Look of the title. */
  buttonStyle?: StyleProp<TextStyle>;
}

export function Item({ title, iconName, iconSize = 23, color = BLACK, onPress, buttonStyle }: ItemProps) {
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityLabel={title} hitSlop={FINGER} style={styles.button} onPress={onPress}>
      {iconName ? (
        <HeaderIconText name={iconName} color={color} size={iconSize} />
      ) : (
        <Text style={[styles.title, { color }, buttonStyle]}>{title}</Text>
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center', paddingRight: theme.h_spacing_lg - theme.h_spacing_sm },
  button: { paddingHorizontal: theme.h_spacing_sm, minHeight: 32, justifyContent: 'center' },
  title: { fontSize: theme.font_size_caption },
});
