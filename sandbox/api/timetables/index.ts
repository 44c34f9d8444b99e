import { countOnCards, followCards } from '../../school/timetables/cardLessons';
import type { Call, Endpoints } from '../endpoint';
import { groups } from './groups';
import { inquiry } from './inquiry';
import { rules } from './rules';
import { scheduling } from './scheduling';

/** Brings the timetable and the period cards in line with each other, before each answer and after it. */
const keepStep =
  (answer: Endpoints[string]) =>
  (call: Call): unknown => {
    followCards(call.world.school);
    try {
      return answer(call);
    } finally {
      countOnCards(call.world.school);
    }
  };

export const inStep = (area: Endpoints): Endpoints =>
  Object.fromEntries(Object.entries(area).map(([endpoint, answer]) => [endpoint, keepStep(answer)]));

export const timetables = [rules, groups, scheduling, inquiry].map(inStep);
