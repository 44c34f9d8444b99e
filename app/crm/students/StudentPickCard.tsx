import { Image, StyleSheet, Text, TouchableWithoutFeedback, View } from 'react-native';
import type { StudentRecord } from '../../services/students/StudentRecord';
import { theme } from '../../ui/theme';
import { StudentFacts, StudentName, StudentPicture } from './StudentPerson';

interface StudentPickCardProps {
  data: Partial<StudentRecord>;
  checked?: boolean;
  onPress?: () => void;
}

/** One student in a student picker. */
export const StudentPickCard = ({ data, checked, onPress }: StudentPickCardProps) => (
  <TouchableWithoutFeedback accessibilityRole="radio" aria-checked={checked} onPress={onPress}>
    <View style={styles.card}>
      <View style={styles.top}>
        <Text numberOfLines={1} style={styles.number}>
          学员编号:{data.sn}
        </Text>
        <Image source={checked ? require('../../images/selected.png') : require('../../images/unSelected.png')} style={styles.mark} />
      </View>
      <View style={styles.student}>
        <StudentPicture avatar={data.avatar} size={50} />
        <View style={styles.facts}>
          <View style={styles.line}>
            <StudentName student={data} />
          </View>
          <StudentFacts student={data} hasIcons isShort />
        </View>
      </View>
    </View>
  </TouchableWithoutFeedback>
);

const styles = StyleSheet.create({
  card: { height: 175, backgroundColor: theme.fill_base, borderRadius: 10, paddingHorizontal: theme.h_spacing_lg },
  top: {
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  number: { flexShrink: 1, fontSize: 14, color: theme.color_text_caption },
  mark: { width: 15, height: 15, marginLeft: theme.h_spacing_md },
  student: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  facts: { flex: 1, marginLeft: theme.h_spacing_lg, gap: 6 },
  line: { flexDirection: 'row', alignItems: 'center', gap: theme.h_spacing_sm },
});
