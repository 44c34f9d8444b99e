import { type StyleProp, StyleSheet, Text, TouchableOpacity, type ViewStyle } from 'react-native';

interface TagChipProps<Data> {
  title?: string;
  data?: Data;
  index?: number;
  checked?: boolean;
  backgroundColor?: string;
  textColor?: string;
  checkedBackgroundColor?: string;
  checkedTextColor?: string;
  fixedWidth?: number;
  fontSize?: number;
  style?: StyleProp<ViewStyle>;
  onPress?: (data: Data, index: number) => void;
}

/** A rounded chip with one line of text. */
export function TagChip<Data>({
  title,
  data,
  index,
  checked = false,
  backgroundColor,
  textColor,
  checkedBackgroundColor,
  checkedTextColor,
  fixedWidth,
  fontSize = 12,
  style,
  onPress,
}: TagChipProps<Data>) {
  return (
    <TouchableOpacity
      accessibilityRole={onPress && 'button'}
      aria-selected={checked}
      disabled={!onPress}
      onPress={() => onPress?.(data as Data, index as number)}
      style={[styles.chip, { width: fixedWidth, backgroundColor: checked ? checkedBackgroundColor : backgroundColor }, style]}
    >
      <Text numberOfLines={1} style={[styles.title, { fontSize, color: checked ? checkedTextColor : textColor }]}>
        {title}
      </Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  chip: { height: 26, borderRadius: 13, paddingHorizontal: 8, alignItems: 'center', justifyContent: 'center' },
  // The title is as wide as the chip: at its own width rounding can cut off the last character.
  title: { alignSelf: 'stretch', textAlign: 'center' },
});
