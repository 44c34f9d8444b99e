import { StyleSheet } from 'react-native';
import { theme } from '../../ui/theme';

/** Of the tabs that show what the detail has loaded: a card on a page that scrolls. */
export const stuTabStyles = StyleSheet.create({
  page: { padding: theme.h_spacing_lg },
  card: { gap: 12, padding: theme.h_spacing_lg, borderRadius: 10, backgroundColor: theme.fill_base },
  title: { fontSize: 15, fontWeight: 'bold', color: theme.color_text_base },
});
