import { type StyleProp, StyleSheet, Text, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { navigate } from '../../navigation/NavigationService';
import type { PeriodCardRecord } from '../../services/orders/PeriodCardRecord';
import { TagChip } from '../../ui/filter/TagChip';
import { Icon } from '../../ui/icons';
import { theme } from '../../ui/theme';

const Outlined = ({ title, color }: { title: string; color: string }) => (
  <TagChip title={title} fontSize={10} textColor={color} style={[styles.chip, styles.outlined, { borderColor: color }]} />
);

/** One of a student's cards with lesson hours. A tap opens it, read-only. */
export function PeriodCardRow({ card, style }: { card: PeriodCardRecord; style?: StyleProp<ViewStyle> }) {
  const { id, name, subject, residuePeriod = 0, enableScheduling } = card;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      style={[styles.row, style]}
      onPress={() => navigate('PeriodCardDetailScreen', { id, hideActions: true })}
    >
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <View style={styles.chips}>
          <TagChip title={subject} fontSize={10} textColor="#6AC116" backgroundColor="rgb(229,243,220)" style={styles.chip} />
          <Outlined title={`${residuePeriod}课时`} color={theme.brand_primary} />
          {enableScheduling ? <Outlined title="可排课" color="#FF781B" /> : <Outlined title="不可排课" color="#FF3F56" />}
        </View>
      </View>
      <Icon name="youjiantou" size={14} color={theme.color_icon_base} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: theme.h_spacing_lg, paddingVertical: 12 },
  texts: { flex: 1, gap: 8 },
  name: { fontSize: 15, color: theme.color_text_base },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  chip: { height: 20 },
  outlined: { borderWidth: 1 },
});
