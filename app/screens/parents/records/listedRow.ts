import { StyleSheet } from 'react-native';
import { theme } from '../../../ui/theme';

/** A row of a full list: as high as the list has been told, with a line under it. */
export const listedRow = (height: number) => ({
  height,
  paddingVertical: 0,
  backgroundColor: theme.fill_base,
  borderBottomWidth: StyleSheet.hairlineWidth,
  borderBottomColor: theme.border_color_base,
});
