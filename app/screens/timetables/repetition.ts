import { navigate } from '../../navigation/NavigationService';

/** After a lost reply: shows the week of the teacher, above the form. Without an id it is the user. */
export const lookAtWeek = (teacherId = userInfo!.userId) => navigate('TeacherScheduleScreen', { teacherId });

/** How often something is repeated. */
export const frequencies = [
  { label: '每周', value: '0' },
  { label: '隔周', value: '1' },
];
