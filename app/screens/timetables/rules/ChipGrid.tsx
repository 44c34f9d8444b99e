import { StyleSheet, View } from 'react-native';
import { TagChip } from '../../../ui/filter/TagChip';
import { theme } from '../../../ui/theme';

interface ChipGridProps {
  choices: { label: string; value: string; checked: boolean }[];
  disabled: boolean;
  onPress: (value: string) => void;
}

/** Choices, three to a row. */
export const ChipGrid = ({ choices, disabled, onPress }: ChipGridProps) => (
  <View style={styles.grid}>
    {choices.map(({ label, value, checked }) => (
      <TagChip
        key={value}
        title={label}
        data={value}
        checked={checked && !disabled}
        fontSize={13}
        backgroundColor="#f2f2f2"
        textColor={disabled ? '#c8c8c8' : '#9b9b9b'}
        checkedBackgroundColor="#DBF2FF"
        checkedTextColor={theme.brand_primary}
        style={styles.chip}
        onPress={disabled ? undefined : onPress}
      />
    ))}
  </View>
);

const GAP = 12;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  chip: { width: '30.5%', height: 30, borderRadius: 15 },
});
