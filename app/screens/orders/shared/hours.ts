import { PeriodType } from '../../../services/orders/PeriodCardRecord';

/** Hours as a page shows them. The platform leaves them out where there are none. */
export const hours = (count = 0) => `${count}课时`;

/** What a card may have none of. */
export const noHours = {
  ...{ buyPeriod: 0, residueBuyPeriod: 0, refundLockedPeriod: 0, refundedPeriod: 0, rolledOut: 0 },
  ...{ normalPeriod: 0, totalRollOut: 0, totalWalkThrough: 0, walkThrough: 0 },
};

export type WithHours<Card> = Card & typeof noHours;

/** The hours of a class are only refunded all together, and never transferred. */
export const isOfClass = ({ periodType }: { periodType: PeriodType }) =>
  periodType === PeriodType.PeriodTypeClass || periodType === PeriodType.PeriodTypePkgClass;

interface Steps {
  min: number;
  max: number;
  /** Hours are taken in multiples of it. */
  step: number;
}

/** The largest number of hours not above a limit that can be taken. */
export const lastStep = (max: number, step: number) => max - (max % step);

/** The smallest multiple of `step` that is not below `min`. */
export const firstStep = (min: number, step: number) => (min % step ? lastStep(min, step) + step : min);

/** Goes to 0 when the next step would be below `min`. */
export const stepDown = (hours: number, { min, step }: Steps) => (hours > min && hours - step >= min ? hours - step : 0);

export function stepUp(hours: number, { min, max, step }: Steps) {
  if (hours < min) return firstStep(min, step);
  return hours + step <= lastStep(max, step) ? hours + step : hours;
}

/** The nearest number that can be taken; from the middle on the next one. */
export function roundToStep(hours: number, step: number) {
  const rest = hours % step;
  return hours - rest + (rest && rest * 2 >= step ? step : 0);
}

/** The typed hours, brought to what is allowed, and what was wrong with them. */
export function hoursToKeep(typed: number, most: number, step: number): { kept: number; fault?: 'tooFew' | 'tooMany' | 'uneven' } {
  const last = lastStep(most, step);
  if (typed < 0) return { kept: 0, fault: 'tooFew' };
  if (typed > last) return { kept: last, fault: 'tooMany' };
  const kept = roundToStep(typed, step);
  return kept === typed ? { kept } : { kept, fault: 'uneven' };
}
