import { StyleSheet } from 'react-native';
import { theme } from '../../../ui/theme';

/** The gradient of the account screens' buttons; links have its first colour. */
export const ACCOUNT_COLORS = ['#677AF6', '#7799FF'] as const;

export const AccountStyles = StyleSheet.create({
  container: { flex: 1, paddingTop: containerMarginTop, backgroundColor: theme.fill_base },
  scrollView: { paddingHorizontal: 20, paddingBottom: 20 + FooterHeight },
  title: { marginTop: 16, marginBottom: 20, fontSize: 25, fontWeight: '500', color: theme.color_text_base },
  loginButton: { alignSelf: 'stretch', marginHorizontal: 5, height: 40, marginTop: 28, borderRadius: 20 },
  form: { flexGrow: 0, backgroundColor: 'transparent' },
  nextField: { marginTop: 20 },
  links: { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'center', marginTop: 8 },
  link: { paddingVertical: 8, fontSize: 14, color: ACCOUNT_COLORS[0] },
});
