import { StyleSheet, Text } from 'react-native';
import { theme } from '../../../ui/theme';

/** Tells which answers the platform has not got, in the exam and beside its result. */
export const AnswerFault = ({ text }: { text: string }) => (
  <Text aria-live="polite" numberOfLines={2} style={styles.text}>
    {text}
  </Text>
);

const styles = StyleSheet.create({ text: { flexShrink: 1, marginRight: 8, fontSize: 13, lineHeight: 18, color: theme.brand_error } });
