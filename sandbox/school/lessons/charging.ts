import { PeriodType } from '../../../app/services/orders/PeriodCardRecord';
import { SignInStatus } from '../../../app/services/timetables/RollCall';
import type { School } from '..';
import type { PeriodCard } from '../orders';
import { residueOf } from '../orders/hours';
import { teach } from '../orders/moves';
import type { Lesson } from '../timetables/lessons';
import { sessionOf } from './sessions';

/** Whether children who were away pay for a lesson. */
export interface AbsenceRule {
  type: string;
  truantConsume: boolean;
  leaveConsume: boolean;
}

/** Children on leave pay for classes, which keep their place free. */
const rules: Record<PeriodType, AbsenceRule> = {
  [PeriodType.PeriodType1V1]: { type: '一对一', truantConsume: true, leaveConsume: false },
  [PeriodType.PeriodType1VN]: { type: '一对多', truantConsume: true, leaveConsume: false },
  [PeriodType.PeriodTypeClass]: { type: '班课', truantConsume: true, leaveConsume: true },
  [PeriodType.PeriodTypePkgClass]: { type: '组合班课', truantConsume: true, leaveConsume: true },
};

/** Costs nothing. */
const TRIAL: AbsenceRule = { type: '试听课', truantConsume: false, leaveConsume: false };

type Charged = Pick<School, 'periodCards' | 'sessions' | 'students'>;

export function ruleOf({ periodCards }: Pick<School, 'periodCards'>, { children }: Lesson) {
  const card = periodCards.find(({ id }) => id === children[0]?.cardId);
  return card ? rules[card.plan.periodType] : TRIAL;
}

/** Why a lesson can't be charged. */
export class NotCharged extends Error {}

interface Charge {
  by: string;
  /** The lesson was yesterday: children who were not called count as present, and those who cannot pay are left out. */
  isLate?: boolean;
}

/** All children who have to pay do so together: as long as one of them cannot, or was not called, nobody does. */
export function chargeLesson(school: Charged, lesson: Lesson, { by, isLate }: Charge) {
  const { attendance, ...session } = sessionOf(school.sessions, lesson);
  if (session.consumption) throw new NotCharged('该课程已消课');
  const nameOf = (studentId: string) => school.students.find(({ id }) => id === studentId)!.name;
  const { truantConsume, leaveConsume } = ruleOf(school, lesson);
  const cards = lesson.hours ? new Map(school.periodCards.map((card) => [card.id, card])) : undefined;

  const paying: PeriodCard[] = [];
  const unable: string[] = [];
  for (const { studentId, cardId } of lesson.children) {
    const status = attendance.get(studentId)?.status ?? SignInStatus.notSign;
    if (status === SignInStatus.notSign && !isLate) throw new NotCharged(`${nameOf(studentId)}还未点名，请先点名`);
    if (status === SignInStatus.truancy && !truantConsume) continue;
    if (status === SignInStatus.leave && !leaveConsume) continue;
    if (!cards) continue;
    const card = cards.get(cardId);
    if (card && !card.closedAt && residueOf(card) >= lesson.hours) paying.push(card);
    else unable.push(nameOf(studentId));
  }
  if (unable.length && !(isLate && paying.length)) throw new NotCharged(`${unable.join('、')}的剩余课时不足，无法消课`);
  for (const card of paying) teach(card, lesson.hours);
  sessionOf(school.sessions, lesson).consumption = { time: new Date().toISOString(), hours: paying.length * lesson.hours, by };
  return { paying, unable };
}
