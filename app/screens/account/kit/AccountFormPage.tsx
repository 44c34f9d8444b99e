import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { theme } from '../../../ui/theme';
import { AccountStyles } from './AccountStyles';

/** The body of a form screen that has a header of its own. */
export function AccountFormPage({ title, children }: { title?: string; children: ReactNode }) {
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[AccountStyles.scrollView, styles.body]}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
    >
      {!!title && <Text style={styles.title}>{title}</Text>}
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: theme.fill_base },
  body: { paddingTop: 16 },
  title: { marginVertical: 12, fontSize: 20, fontWeight: '500', color: theme.color_text_base },
});
