import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon, type IconName } from '../../../ui/icons';

const ORANGE = '#F5A623';
const RED = '#FF3F56';

/** An orange line that says what a refund or a transfer will cause. */
export const Hint = ({ icon, children }: { icon?: IconName; children: ReactNode }) => (
  <View style={styles.line}>
    {icon && <Icon name={icon} size={12} color={ORANGE} style={styles.icon} />}
    <Text style={styles.text}>{children}</Text>
  </View>
);

/** A red line that says how many hours can leave the card. */
export const Limit = ({ icon, children }: { icon: IconName; children: ReactNode }) => (
  <View style={styles.line}>
    <Icon name={icon} size={12} color={RED} style={styles.icon} />
    <Text style={[styles.text, { color: RED }]}>{children}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 4 },
  icon: { marginTop: 3 },
  text: { flex: 1, fontSize: 12, lineHeight: 18, color: ORANGE },
});
