import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '../theme';
import { KeyboardSpace } from '../views/KeyboardSpace';

/** The bottom of a picker, which stays above the keyboard. */
export const PickerBar = ({ children }: { children: ReactNode }) => (
  <>
    <View style={styles.bar}>{children}</View>
    <KeyboardSpace />
  </>
);

const styles = StyleSheet.create({
  bar: {
    height: 50 + FooterHeight,
    paddingBottom: FooterHeight,
    paddingHorizontal: theme.h_spacing_lg,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: theme.border_color_base,
  },
});
