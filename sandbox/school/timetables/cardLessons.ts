import { isDeletable, lessonStates, plannedHours } from './lessons';
import { toLessonCard } from './cards';
import type { PlannedSchool } from './planning';

/** Hours of the lessons that are planned on a period card. */
export const totalWalkThrough = ({ timetable }: Pick<PlannedSchool, 'timetable'>, cardId: string) =>
  plannedHours(timetable.lessons).get(cardId) ?? 0;

/**
 * For whoever has taken hours from a period card: its child leaves the lessons that the card cannot pay any more, the
 * furthest ones first. The other children keep theirs. Returns how many lessons the child has left.
 */
export function endUnpaidLessons({ timetable, periodCards }: Pick<PlannedSchool, 'timetable' | 'periodCards'>, cardId: string) {
  const card = periodCards.find(({ id }) => id === cardId);
  const left = card ? toLessonCard(card).left : 0;
  const statusOf = lessonStates();
  const isOnCard = (place: { cardId: string }) => place.cardId === cardId;
  const furthest = timetable.lessons
    .filter((lesson) => lesson.children.some(isOnCard) && isDeletable(statusOf(lesson)))
    .sort((one, other) => other.day.localeCompare(one.day) || other.sequences[0] - one.sequences[0]);

  let planned = totalWalkThrough({ timetable }, cardId);
  let ended = 0;
  while (planned > left && ended < furthest.length) {
    const lesson = furthest[ended++];
    lesson.children = lesson.children.filter((place) => !isOnCard(place));
    planned -= lesson.hours;
  }
  timetable.lessons = timetable.lessons.filter(({ children }) => children.length);
  return ended;
}
