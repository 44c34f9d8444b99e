import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { myDuty } from '../../services/students/gradesAndRights';
import type { Duty } from '../../services/students/StudentRecord';
import { Icon, type IconName } from '../../ui/icons';
import { theme } from '../../ui/theme';

const duties: { duty: keyof Duty; held: IconName; free: IconName }[] = [
  { duty: 'familyOwner', held: 'youjiachangfuzeren', free: 'wujiachangfuzeren' },
  { duty: 'studentOwner', held: 'youxueyuanfuzeren', free: 'wuxueyuanfuzeren' },
  { duty: 'groupOwner', held: 'youbanzufuzeren', free: 'wubanzufuzeren' },
  { duty: 'teacher', held: 'youxuekejiaoshi', free: 'wuxuekejiaoshi' },
];

interface DutyMarksProps {
  label: string;
  duty?: Duty;
  style?: StyleProp<ViewStyle>;
}

/** What the signed-in user is to a student. */
export const DutyMarks = ({ label, duty: mine, style }: DutyMarksProps) => (
  <View style={[styles.row, style]}>
    <Text style={styles.label}>{label}</Text>
    {duties.map(({ duty, held, free }, index) =>
      mine?.[duty] ? (
        <Icon key={duty} role="img" aria-label={myDuty[index].value} name={held} size={27} />
      ) : (
        <Icon key={duty} name={free} size={27} />
      ),
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  label: { fontSize: 13, color: theme.color_text_paragraph },
});
