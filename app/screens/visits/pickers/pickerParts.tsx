import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { PickerBar } from '../../../ui/people/PickerBar';
import { ChoiceMark } from '../../../ui/rows/ChoiceMark';
import { theme } from '../../../ui/theme';

/** How many can be chosen from, under the search bar. */
export const PickerCount = ({ children }: { children: ReactNode }) => <Text style={styles.count}>{children}</Text>;

/** Who is chosen, beside the button that ends the picker. */
export const ChosenBar = ({ name, children }: { name?: string; children: ReactNode }) => (
  <PickerBar>
    <Text numberOfLines={1} style={styles.chosen}>
      已选择:{name}
    </Text>
    {children}
  </PickerBar>
);

export const CHOICE_HEIGHT = 50;

interface ChoiceRowProps {
  name: string;
  isChosen: boolean;
  onPress: () => void;
  /** At the right of the name. */
  children?: ReactNode;
}

/** A name to choose. */
export const ChoiceRow = ({ name, isChosen, onPress, children }: ChoiceRowProps) => (
  <TouchableOpacity accessibilityRole="radio" aria-checked={isChosen} accessibilityLabel={name} style={styles.row} onPress={onPress}>
    <ChoiceMark chosen={isChosen} />
    <Text style={styles.name}>{name}</Text>
    {children}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  count: {
    paddingHorizontal: theme.h_spacing_lg,
    paddingVertical: theme.v_spacing_md,
    fontSize: 13,
    color: theme.color_text_caption,
  },
  chosen: { flex: 1, fontSize: 15, color: theme.color_text_paragraph },
  row: {
    height: CHOICE_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_md,
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  name: { fontSize: 16, color: theme.color_text_base },
});
