import type { PeriodCard } from '../orders/periodCards';

/** What planning has to know of a period card. */
export interface LessonCard {
  id: string;
  studentId: string;
  name: string;
  subject: string;
  /** Hours that are left, without regard to lessons that are only planned. */
  left: number;
  /** Slots in a row that one lesson takes. */
  scheduleUnit: number;
  /** Hours that one lesson costs. */
  consumeUnit: number;
}

const units: Record<string, Pick<LessonCard, 'scheduleUnit' | 'consumeUnit'>> = {
  英语一对一: { scheduleUnit: 1, consumeUnit: 2 },
  物理竞赛班: { scheduleUnit: 3, consumeUnit: 3 },
};

const usual = { scheduleUnit: 1, consumeUnit: 1 };

/** The one place where timetables read the period cards. */
export const toLessonCard = ({ id, studentId, name, subject, residuePeriod }: PeriodCard): LessonCard => ({
  id,
  studentId,
  name,
  subject,
  left: residuePeriod,
  ...(units[name] ?? usual),
});
