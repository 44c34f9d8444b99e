import { isDeletable, type Lesson, lessonStates, plannedHours } from './lessons';
import type { PlannedSchool } from './planning';

type Planned = Pick<PlannedSchool, 'timetable' | 'periodCards'>;

/** A child leaves its furthest lessons first, until no more than these hours are planned. The other children keep theirs. */
function endFurthest(lessons: Lesson[], cardId: string, planned: number, allowed: number) {
  const statusOf = lessonStates();
  const isOnCard = (place: { cardId: string }) => place.cardId === cardId;
  const furthest = lessons
    .filter((lesson) => lesson.children.some(isOnCard) && isDeletable(statusOf(lesson)))
    .sort((one, other) => other.day.localeCompare(one.day) || other.sequences[0] - one.sequences[0]);
  let hours = planned;
  for (const lesson of furthest) {
    if (hours <= allowed) return;
    lesson.children = lesson.children.filter((place) => !isOnCard(place));
    hours -= lesson.hours;
  }
}

/**
 * Refunds, transfers and the closing of a card lower the hours that are planned on it: the timetable follows them before
 * anybody looks at it.
 */
export function followCards({ timetable, periodCards }: Planned) {
  const planned = plannedHours(timetable.lessons);
  const lowered = periodCards.filter((card) => (planned.get(card.id) ?? 0) > card.planned);
  if (!lowered.length) return;
  for (const card of lowered) endFurthest(timetable.lessons, card.id, planned.get(card.id)!, card.planned);
  timetable.lessons = timetable.lessons.filter(({ children }) => children.length);
}

/** Tells the cards how many hours are planned on them now, after lessons have come or gone. */
export function countOnCards({ timetable, periodCards }: Planned) {
  const planned = plannedHours(timetable.lessons);
  for (const card of periodCards) card.planned = planned.get(card.id) ?? 0;
}
