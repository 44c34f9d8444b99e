import dayjs from 'dayjs';
import { navigate } from '../../navigation/NavigationService';

/**
 * After a lost reply: shows the teacher's week in which it would stand, above the form. A repetition begins some weeks after the day. Without
 * an id it is the user.
 */
export const lookAtWeek = (day: string, weeksLater: number, teacherId = userInfo!.userId) =>
  navigate('TeacherScheduleScreen', { teacherId, day: dayjs(day).add(weeksLater, 'week').format() });

/** How often something is repeated. */
export const frequencies = [
  { label: '每周', value: '0' },
  { label: '隔周', value: '1' },
];
