import { getBonusKept } from '../api/pricing';
import type { RefundPeriodCard, RefundRequest } from '../api/RefundRecord';
import type { EnteredCard } from '../shared/CardHoursStore';
import { isOfClass, noHours, type WithHours } from '../shared/hours';

/** A card of the application, with what the user has entered. */
export type RefundCard = WithHours<RefundPeriodCard> & EnteredCard;

export const toRefundCard = (card: RefundPeriodCard, checked: boolean): RefundCard => ({
  ...noHours,
  ...card,
  checked,
  stepper: isOfClass(card) ? (card.normalPeriod ?? 0) : 0,
});

const boughtAfter = ({ buyPeriod, refundLockedPeriod, refundedPeriod, stepper }: RefundCard) =>
  buyPeriod - refundLockedPeriod - refundedPeriod - stepper;

/** The bonus hours that the page expects after the refund. */
export const bonusAfter = (card: RefundCard) => getBonusKept(boughtAfter(card) - card.rolledOut, card.presentPeriods);

/** The last `clockType` at which planned lessons have locked their hours. Those cannot be refunded, so no planned lesson is lost. */
const LOCKS_PLANNED = 2;

/** The hours of planned lessons that the card could not pay for after the refund. */
export const plannedLost = ({ clockType, stepper, walkThrough, normalPeriod }: RefundCard) =>
  clockType <= LOCKS_PLANNED ? 0 : Math.max(0, stepper + walkThrough - normalPeriod);

/** The card as the platform is sent it. */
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
