import { StyleSheet, Text, View } from 'react-native';
import { BaseScreen } from '../../../navigation/BaseScreen';
import type { LessonStudentsRequest } from '../../../services/timetables/CourseApi';
import type { LessonStudent } from '../../../services/timetables/CourseRecord';
import { Icon } from '../../../ui/icons';
import { type FetchPage, PlainListStore } from '../../../ui/paging';
import { theme } from '../../../ui/theme';
import { LessonStudentList } from './LessonStudentList';

interface LessonStudentsParams {
  /** Lists the students. */
  api: FetchPage<LessonStudent, LessonStudentsRequest>;
  /** `id` is the lesson's. */
  classData: { id: string; studentGroupName?: string; studentGroupId?: string };
}

/** The students of a lesson that was looked up. */
export class ScheduleClassDetailScreen extends BaseScreen<LessonStudentsParams> {
  store = new PlainListStore(
    this.params.api,
    { scheduleId: this.params.classData.id, studentGroupId: this.params.classData.studentGroupId },
    { searchedFields: ['name'] },
  );

  render() {
    return (
      <>
        <View style={styles.head}>
          <Icon name="studentCardTeachers" size={22} />
          <Text numberOfLines={1} style={styles.name}>
            {this.params.classData.studentGroupName}
          </Text>
        </View>
        <LessonStudentList store={this.store} />
      </>
    );
  }
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: theme.h_spacing_lg, backgroundColor: theme.fill_base },
  name: { flex: 1, fontSize: 16, fontWeight: 'bold', color: theme.color_text_base },
});
