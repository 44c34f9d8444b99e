import { StyleSheet } from 'react-native';
import { theme } from '../../../ui/theme';

/** The style of a row in a list of all records: the height that the list was told, and a line under it. */
export const listedRow = (height: number) => ({
  height,
  paddingVertical: 0,
  backgroundColor: theme.fill_base,
  borderBottomWidth: StyleSheet.hairlineWidth,
  borderBottomColor: theme.border_color_base,
});
