import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { goBack } from '../navigation/NavigationService';
import { Icon } from '../ui/icons';
import { HEADER_HEIGHT } from '../ui/theme';

interface OwnTopBarProps {
  title: string;
  /** The colour of the title and the arrow. */
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** At the right end. */
  children?: ReactNode;
}

/** The header of a screen whose colour or picture runs up to the phone's status bar. */
export const OwnTopBar = ({ title, color = '#fff', style, children }: OwnTopBarProps) => (
  <View style={[styles.bar, style]}>
    <TouchableOpacity accessibilityRole="button" accessibilityLabel="返回" style={styles.back} onPress={goBack}>
      <Icon name="zuojiantou" size={17} color={color} />
    </TouchableOpacity>
    <Text accessibilityRole="header" numberOfLines={1} style={[styles.title, { color }]}>
      {title}
    </Text>
    <View style={styles.buttons}>{children}</View>
  </View>
);

const SIDE = 80;

const styles = StyleSheet.create({
  bar: { height: HEADER_HEIGHT, marginTop: ios ? containerMarginTop : 10, flexDirection: 'row', alignItems: 'center' },
  back: { width: SIDE, height: HEADER_HEIGHT, paddingLeft: 15, justifyContent: 'center' },
  title: { flex: 1, textAlign: 'center', fontSize: 17, fontWeight: 'bold' },
  buttons: { width: SIDE, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 18, paddingRight: 15 },
});
