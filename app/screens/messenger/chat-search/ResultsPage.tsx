import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '../../../ui/theme';

/** A screen with a search field at its top. */
export const ResultsPage = ({ children }: { children: ReactNode }) => <View style={styles.page}>{children}</View>;

const styles = StyleSheet.create({ page: { flex: 1, paddingTop: containerMarginTop, backgroundColor: theme.fill_base } });
