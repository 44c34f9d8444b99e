import { PeriodType } from '../../../app/services/orders/PeriodCardRecord';
import type { PeriodCard } from '../orders';
import { scheduleUnitOf } from '../orders/catalogue';
import { plannableOf } from '../orders/hours';

/** What planning has to know of a period card. */
export interface LessonCard {
  id: string;
  studentId: string;
  name: string;
  subject: string;
  /** Hours that are left, without regard to lessons that are only planned. */
  left: number;
  /** One child learns alone. */
  isForOne: boolean;
  /** Slots in a row that one lesson takes. */
  scheduleUnit: number;
  /** Hours that one lesson costs. */
  consumeUnit: number;
}

/** The one place where timetables read the period cards. */
export const toLessonCard = (card: PeriodCard): LessonCard => ({
  id: card.id,
  studentId: card.studentId,
  name: card.plan.name,
  subject: card.plan.subject,
  left: plannableOf(card),
  isForOne: card.plan.periodType === PeriodType.PeriodType1V1,
  scheduleUnit: scheduleUnitOf(card.plan),
  consumeUnit: card.plan.consumeUnit ?? 1,
});
