import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { theme } from '../ui/theme';

/** Cards one under the other, on a page that scrolls. Its end keeps clear of an iPhone's bar. */
export const CardPage = ({ children }: { children: ReactNode }) => <ScrollView contentContainerStyle={styles.page}>{children}</ScrollView>;

const styles = StyleSheet.create({
  page: { gap: theme.v_spacing_lg, padding: theme.h_spacing_lg, paddingBottom: theme.h_spacing_lg + FooterHeight },
});
