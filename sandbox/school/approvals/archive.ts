import type { Filled } from './filled';
import { agreed, idle, type Plan, plan, refused, step } from './plan';

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;
const DAYS = 330;

const HEAD = 1;
const applicants = [3, 4, 5, 7, 10, 11, 12];
const purchases = ['打印试卷', '购买实验器材', '接送外地教师', '布置教室', '订阅期刊'];

const expense = (place: number): Filled => ({
  subject: purchases[place % purchases.length],
  kind: '其他',
  amount: { money: String(40 + ((place * 37) % 900)), upper: true },
});

const leave = (createdAt: number): Filled => {
  const startTime = new Date(createdAt + DAY).toISOString();
  return { leave: { type: 1, startTime, endTime: new Date(createdAt + DAY + 4 * HOUR).toISOString(), duration: 4, durationUnit: 0 } };
};

const decisionOf = (place: number) => {
  if (place % 9 === 4) return step('one', 'rejected', refused(HEAD, '请补充说明后重新提交。'));
  // Some requests are decided by somebody else; they share the record with the head of the school.
  if (place % 20 === 7) return step('one', 'approved', agreed(2, '请王校长知悉。', HEAD));
  return step('one', 'approved', agreed(HEAD));
};

/** A year of small requests, one a day until `end`: nearly all were decided by the head of the school. */
export const createArchive = (end: number): Plan[] =>
  Array.from({ length: DAYS }, (_, place) => {
    const createdAt = end - (place + 1) * DAY + (place % 8) * HOUR;
    const by = applicants[place % applicants.length];
    const decision = decisionOf(place);
    const copies = place % 20 === 11 && decision.status === 'approved' ? [step('copy', 'approved', idle(HEAD))] : [];
    const [template, values] = place % 3 ? ['form-expense', expense(place)] : ['form-leave', leave(createdAt)];
    return {
      ...plan(template, by, decision.status, values, decision, ...copies),
      createdAt,
      readBy: place > 30 ? [HEAD] : [],
    };
  });
