import { StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { statusColors } from '../../../crm/lessons/CourseStatusColors';
import type { TeacherDayLesson, TeacherDaySchedule } from '../../../services/timetables/mergeSchoolSchedule';
import { theme } from '../../../ui/theme';

export const SLOT = 45;

function useColumns() {
  const unit = useWindowDimensions().width / 72;
  return { teacher: 14 * unit, time: 10 * unit, group: 18 * unit, course: 30 * unit };
}

/** The titles of the grid's columns. */
export function GridHeader() {
  const columns = useColumns();
  return (
    <View style={styles.header}>
      {(
        [
          ['教师姓名', columns.teacher],
          ['时段', columns.time],
          ['班组名称', columns.group],
          ['课程名称', columns.course],
        ] as const
      ).map(([title, width]) => (
        <Text key={title} style={[styles.title, { width }]}>
          {title}
        </Text>
      ))}
    </View>
  );
}

interface TeacherDayRowProps {
  teacher: TeacherDaySchedule;
  onPress: (lesson: TeacherDayLesson) => void;
}

/** A teacher's lessons of a day, each as high as the slots that it takes. */
export function TeacherDayRow({ teacher: { teacherName, timeRanges, scheduleArr }, onPress }: TeacherDayRowProps) {
  const columns = useColumns();
  return (
    <View style={styles.row}>
      <View style={[styles.cell, { width: columns.teacher }]}>
        <Text numberOfLines={1} style={[styles.text, styles.centred]}>
          {teacherName || '暂无'}
        </Text>
      </View>
      <View>
        {timeRanges.map(({ startTime, endTime }, index) => (
          <View key={index} style={[styles.cell, { width: columns.time, height: SLOT }]}>
            <Text style={styles.small}>{startTime}</Text>
            <Text style={styles.small}>{endTime}</Text>
          </View>
        ))}
      </View>
      <View>
        {scheduleArr.map((lesson) => {
          const { scheduleId, timeArr, groupName, courseName, status } = lesson;
          const { color, backgroundColor } = statusColors(status);
          const height = SLOT * timeArr.length;
          return (
            <View key={scheduleId} style={styles.lesson}>
              <TouchableOpacity
                accessibilityRole="button"
                style={[styles.cell, { width: columns.group, height, backgroundColor }]}
                onPress={() => onPress(lesson)}
              >
                <Text numberOfLines={1} style={[styles.text, styles.centred, { color }]}>
                  {groupName}
                </Text>
              </TouchableOpacity>
              <View style={[styles.cell, styles.course, { width: columns.course, height }]}>
                <Text numberOfLines={1} style={styles.text}>
                  {courseName || '暂无'}
                </Text>
              </View>
            </View>
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { height: 44, flexDirection: 'row', alignItems: 'center', backgroundColor: '#F5F6F8' },
  title: { fontSize: 13, textAlign: 'center', color: theme.color_text_caption },
  row: { flexDirection: 'row', backgroundColor: theme.fill_base },
  lesson: { flexDirection: 'row' },
  cell: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRightWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: '#e5e5e5',
  },
  course: { alignItems: 'flex-start', paddingHorizontal: 8 },
  // As wide as its cell: a width of its own can be a hair too small for the last character.
  centred: { alignSelf: 'stretch', textAlign: 'center' },
  text: { fontSize: 13, color: theme.color_text_paragraph },
  small: { fontSize: 12, color: theme.color_text_paragraph },
});
