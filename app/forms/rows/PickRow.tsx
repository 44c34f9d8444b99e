import { List } from '@ant-design/react-native';
import { StyleSheet, Text, View } from 'react-native';
import { FieldLabel, type FieldLabelProps } from '../../ui/rows/FieldParts';
import { theme } from '../../ui/theme';

interface PickRowProps extends FieldLabelProps {
  /** What was chosen; the placeholder stands there until then. */
  text?: string;
  placeholder?: string;
  disabled?: boolean;
  /** Without it the row only shows its text. */
  onPress?: () => void;
}

/** A row can hold thousands of names: it shows the first ones, the picker shows them all. */
const MOST_LINES = 5;

const Content = ({ text, placeholder, ...label }: PickRowProps) => (
  <View style={styles.content}>
    <FieldLabel {...label} />
    <Text numberOfLines={MOST_LINES} style={[styles.text, !text && styles.placeholder]}>
      {text || placeholder}
    </Text>
  </View>
);

export function PickRow({ disabled, onPress, ...content }: PickRowProps) {
  const open = disabled ? undefined : onPress;
  return (
    <List.Item arrow={open && 'horizontal'} onPress={open} styles={rowInField}>
      <Content {...content} />
    </List.Item>
  );
}

/** The kit's list row without the margin and the line that the field around it has. */
export const rowInField = { Item: { paddingLeft: 0 }, Line: { borderBottomWidth: 0, paddingVertical: 0 } };

const styles = StyleSheet.create({
  content: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  text: {
    flex: 1,
    paddingVertical: theme.v_spacing_sm,
    textAlign: 'right',
    color: theme.color_text_base,
    fontSize: theme.font_size_heading,
  },
  placeholder: { color: theme.color_text_placeholder },
});
