import { StyleSheet, TouchableHighlight, type TouchableHighlightProps, View } from 'react-native';
import { theme } from '../../../../ui/theme';

/** A row of the staff picker: a department, or somebody who was found. */
export const StaffRowFrame = ({ children, ...touchable }: TouchableHighlightProps) => (
  <TouchableHighlight underlayColor={theme.fill_tap} {...touchable}>
    <View style={styles.row}>{children}</View>
  </TouchableHighlight>
);

const styles = StyleSheet.create({
  row: {
    height: 45,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_thin,
  },
});
