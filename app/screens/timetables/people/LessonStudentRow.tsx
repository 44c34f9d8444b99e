import { StyleSheet, Text, View } from 'react-native';
import type { LessonStudent } from '../../../services/timetables/CourseRecord';
import { TagChip } from '../../../ui/filter/TagChip';
import { Icon } from '../../../ui/icons';
import { theme } from '../../../ui/theme';

export const ROW_HEIGHT = 65;

interface LessonStudentRowProps {
  student: LessonStudent;
  gradeColor: string;
  showsHours?: boolean;
}

/** A student of a lesson, and whether they were there. */
export const LessonStudentRow = ({ student, gradeColor, showsHours }: LessonStudentRowProps) => {
  const { name, gender, grade, periodCardName, attendStatus, residueValidPeriod = 0 } = student;
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        <Icon name={gender === 0 ? 'studentGirl' : 'studentBoy'} size={15} />
        <TagChip title={grade} fontSize={11} textColor="#ffffff" backgroundColor={gradeColor} style={styles.grade} />
        {showsHours && <Text style={styles.hours}>剩余有效课时:{residueValidPeriod}</Text>}
      </View>
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.card}>
          {showsHours ? '课时卡名称:' : '课时卡名称: '}
          {periodCardName}
        </Text>
        <Text style={[styles.state, attendStatus === '正常' && styles.normal]}>{attendStatus}</Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    height: ROW_HEIGHT,
    justifyContent: 'space-evenly',
    paddingHorizontal: theme.h_spacing_lg,
    backgroundColor: theme.fill_base,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: theme.border_color_base,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 15, color: theme.color_text_base },
  grade: { height: 18, borderRadius: 9 },
  hours: { marginLeft: 'auto', fontSize: 12, color: theme.color_text_caption },
  card: { flex: 1, fontSize: 13, color: theme.color_text_caption },
  state: { fontSize: 13, color: '#FD4056' },
  normal: { color: '#7ED321' },
});
