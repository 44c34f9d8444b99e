import { PeriodType } from '../../../services/orders/PeriodCardRecord';
import { getBonusKept } from '../../../services/orders/pricing';
import type { RefundPeriodCard, RefundRequest } from '../../../services/orders/RefundRecord';

/** A card with what somebody wants refunded of it. */
export interface RefundCard extends RefundPeriodCard {
  /** Hours. */
  stepper: number;
  checked: boolean;
}

const wholeKinds = [PeriodType.PeriodTypeClass, PeriodType.PeriodTypePkgClass];

/** A class is refunded as a whole. */
export const isWhole = ({ periodType }: Pick<RefundPeriodCard, 'periodType'>) => wholeKinds.includes(periodType);

export const toRefundCard = (card: RefundPeriodCard, checked: boolean): RefundCard => ({
  ...card,
  checked,
  stepper: isWhole(card) ? card.normalPeriod : 0,
});

const boughtAfter = ({ buyPeriod, refundLockedPeriod, refundedPeriod, stepper }: RefundCard) =>
  buyPeriod - refundLockedPeriod - refundedPeriod - stepper;

/** Given hours that are expected to stay, as the page shows them. */
export const bonusAfter = (card: RefundCard) => getBonusKept(boughtAfter(card) - card.rolledOut, card.presentPeriods);

/** From "已排课" on, lessons lock their hours: none of those can be refunded. */
const LOCKS_PLANNED = 2;

/** Hours of planned lessons that could not be paid for any more. */
export const plannedLost = ({ clockType, stepper, walkThrough, normalPeriod }: RefundCard) =>
  clockType <= LOCKS_PLANNED ? 0 : Math.max(0, stepper + walkThrough - normalPeriod);

/** As it is applied for. */
export const toRequestCard = (card: RefundCard): RefundRequest['periodCardList'][number] => ({
  id: card.id,
  periodCardNo: card.sn,
  subject: card.subject,
  periodCardTotalId: card.periodCardTotalId,
  period: card.stepper,
  residuePeriod: card.residueBuyPeriod - card.stepper,
  presentPeriod: getBonusKept(boughtAfter(card), card.presentPeriods),
  quit: 0,
});
