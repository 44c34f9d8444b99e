import { StyleSheet } from 'react-native';
import { theme } from '../../../ui/theme';

/** Styles of the cards in a student's detail. */
export const stuTabStyles = StyleSheet.create({
  card: { gap: 12, padding: theme.h_spacing_lg, borderRadius: 10, backgroundColor: theme.fill_base },
  title: { fontSize: 15, fontWeight: 'bold', color: theme.color_text_base },
});
