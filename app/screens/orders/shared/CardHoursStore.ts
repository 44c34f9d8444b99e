import { action, computed, observable } from 'mobx';
import { notice } from '../../../services/notices/notice';
import type { PeriodType } from '../../../services/orders/PeriodCardRecord';
import { hoursToKeep } from './hours';

/** A card that hours can leave, with what the user has entered. */
export interface EnteredCard {
  name: string;
  periodType: PeriodType;
  /** Hours leave it in multiples of this; without it, or with 0, any number can. */
  consumeUnit?: number;
  checked: boolean;
  /** The hours that leave it. */
  stepper: number;
}

/** The cards of a refund or a transfer: which of them are chosen, and how many hours leave each. */
export abstract class CardHoursStore<Card extends EnteredCard> {
  @observable.ref accessor cards: Card[] = [];

  /** The most hours that can leave a card. */
  abstract mostOf(card: Card): number;

  /** Whether the user is told when typed hours lie outside the limits. */
  protected get tellsLimits() {
    return false;
  }

  @computed get checkedCards() {
    return this.cards.filter(({ checked }) => checked);
  }

  @computed get totalRefundCount() {
    return this.checkedCards.reduce((total, { stepper }) => total + stepper, 0);
  }

  onCheckChange = (checked: boolean, index: number) => this.change(index, { checked });

  /** Reads the digits at the beginning of the text; without any the hours are 0. */
  onStepperChange = (typed: number | string, index: number) => this.change(index, { stepper: parseInt(String(typed), 10) || 0 });

  /** Corrects typed hours when the field is left, and returns what is kept. */
  emitPeriod = (typed: number, index: number, isInFront: boolean) => {
    const card = this.cards[index];
    const unit = card.consumeUnit || 1;
    const { kept, fault } = hoursToKeep(typed, this.mostOf(card), unit);
    if (fault === 'uneven' && isInFront) notice.text(`所填课时必须为${unit}的整数倍`);
    if (fault === 'tooFew' && this.tellsLimits) notice.text('不能少于0课时');
    if (fault === 'tooMany' && this.tellsLimits) notice.text(`不能多于${kept}课时`);
    this.onStepperChange(kept, index);
    return kept;
  };

  @action protected change(changed: number, patch: Partial<EnteredCard>) {
    this.cards = this.cards.map((card, index) => (index === changed ? { ...card, ...patch } : card));
  }
}
