import { navigate } from '../../../navigation/NavigationService';
import { CourseApi } from '../../../services/timetables/CourseApi';
import type { TeacherLessonDetail } from '../../../services/timetables/CourseSearchApi';
import type { TappedLesson } from './LessonSheet';

/** Opens the list of a lesson's students. */
export const openLessonStudents = ({ scheduleId, name, groupId }: TappedLesson<TeacherLessonDetail>) =>
  navigate('ScheduleClassDetailScreen', {
    api: CourseApi.oldGetStudentGroup,
    classData: { id: scheduleId, studentGroupName: name, studentGroupId: groupId },
  });
