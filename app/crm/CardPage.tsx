import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { theme } from '../ui/theme';
import { ShadowView } from '../ui/views/ShadowView';

/** Cards one under the other, on a page that scrolls. Its end keeps clear of an iPhone's bar. */
export const CardPage = ({ children }: { children: ReactNode }) => <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>;

export const RecordCard = ({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) => (
  <ShadowView style={[styles.card, style]}>{children}</ShadowView>
);

const styles = StyleSheet.create({
  page: { gap: theme.v_spacing_lg, padding: theme.h_spacing_lg, paddingBottom: theme.h_spacing_lg + FooterHeight },
  card: {
    borderRadius: 10,
    backgroundColor: theme.fill_base,
    overflow: 'hidden',
    shadowOpacity: 0.08,
    shadowRadius: 6,
    shadowOffset: { width: 0, height: 2 },
  },
});
