import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { navigate } from '../../../navigation/NavigationService';
import { Icon, type IconName } from '../../../ui/icons';
import { theme } from '../../../ui/theme';
import { shortDutyText } from './dutyNames';

interface StudentFactProps {
  icon: IconName;
  lineHeight?: number;
  children: ReactNode;
}

/** A line about a student, with an icon before it. */
export const StudentFact = ({ icon, lineHeight, children }: StudentFactProps) => (
  <View style={styles.fact}>
    <Icon name={icon} size={14} />
    <Text numberOfLines={1} style={[styles.text, { lineHeight }]}>
      {children}
    </Text>
  </View>
);

/** Who looks after a student and teaches them; a tap shows the whole team. */
export const TeamNames = ({ studentId, names }: { studentId: string; names: string[] }) => (
  <Text accessibilityRole="link" style={styles.link} onPress={() => navigate('HelpStuGroupDetailScreen', { studentId })}>
    {shortDutyText(names)}
  </Text>
);

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flex: 1, fontSize: 13, color: theme.color_text_paragraph },
  link: { color: theme.color_link },
});
