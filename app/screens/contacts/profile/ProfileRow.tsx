import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';

interface ProfileRowProps {
  label: string;
  value?: string;
  last?: boolean;
  onPress?: () => void;
}

export function ProfileRow({ label, value, last, onPress }: ProfileRowProps) {
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      accessibilityLabel={onPress && label}
      disabled={!onPress}
      style={[styles.row, !last && styles.line]}
      onPress={onPress}
    >
      <Text style={styles.label}>{label}</Text>
      <Text numberOfLines={2} style={styles.value}>
        {value}
      </Text>
      {onPress && <Icon name="youjiantou" size={12} color="#9B9B9B" style={styles.arrow} />}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { height: 45, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: theme.border_color_base },
  label: { flex: 1, fontSize: 15, color: theme.color_text_caption },
  value: { maxWidth: 200, fontSize: 15, textAlign: 'right', color: theme.color_text_paragraph },
  arrow: { marginLeft: theme.h_spacing_md },
});
