import { StyleSheet, View } from 'react-native';
import { TagChip } from './TagChip';
import { flexStyle } from './TagsView';

interface SelectButtonUIProps<Value> {
  title: string;
  /** The screen keeps what is chosen. */
  checked: boolean;
  /** Place in the group, which gives its buttons a row that wraps. */
  index: number;
  value: Value;
  /** Called when a chosen button is tapped; the other one when it was not chosen. */
  onActiveButtonClick?: (value: Value) => void;
  onInactiveButtonClick?: (value: Value) => void;
}

/** One of the options of a filter, three in a row. */
export function SelectButtonUI<Value>({
  title,
  checked,
  index,
  value,
  onActiveButtonClick,
  onInactiveButtonClick,
}: SelectButtonUIProps<Value>) {
  return (
    <View style={[styles.cell, flexStyle(index)]}>
      <TagChip
        title={title}
        data={value}
        index={index}
        checked={checked}
        style={styles.chip}
        backgroundColor="#F2F2F2"
        textColor="#9B9B9B"
        checkedBackgroundColor="#DEEFFF"
        checkedTextColor="#3296FA"
        onPress={(tapped) => (checked ? onActiveButtonClick : onInactiveButtonClick)?.(tapped)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { width: '33.33%', marginBottom: 15 },
  // A long name makes it wider, as far as its neighbours leave room.
  chip: { minWidth: '75%', maxWidth: '94%' },
});
