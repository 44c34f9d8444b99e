import { type CourseStatus, courseStatusLabels } from '../../../app/services/timetables/CourseStatus';
import { runsCampus } from '../../school/timetables/functions';
import { type Lesson, lessonStates } from '../../school/timetables/lessons';
import { type Call, Refused } from '../endpoint';
import { groupsOf } from '../timetables/groups';
import { ownPost } from '../visibility';

/** Teachers have their own lessons, and people who run the campus have all of them. */
export function ownLessons(call: Call) {
  const { world, user } = call;
  const groups = new Set(groupsOf(call).map(({ id }) => id));
  const isLeading = runsCampus(ownPost(call));
  return world.school.timetable.lessons.filter(({ groupId, teacherId }) => groups.has(groupId) && (isLeading || teacherId === user.userId));
}

export function ownLesson(call: Call, id: string) {
  const lesson = ownLessons(call).find((one) => one.id === id);
  if (!lesson) throw new Refused('该课程不存在，或不是您的课程');
  return lesson;
}

/** Refused when somebody else was quicker: the lesson is in another state by now. */
export function requireState(lesson: Lesson, ...allowed: CourseStatus[]) {
  const status = lessonStates()(lesson);
  if (!allowed.includes(status)) throw new Refused(`课程状态已变为“${courseStatusLabels[status]}”，无法操作`);
}

/** A text that says something. */
export function requireText(text: string | undefined, message: string) {
  const said = text?.trim();
  if (!said) throw new Refused(message);
  return said;
}
