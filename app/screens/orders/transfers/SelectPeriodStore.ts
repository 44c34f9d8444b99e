import { action, observable } from 'mobx';
import { notice } from '../../../services/notices/notice';
import { LazyRequest } from '../../../ui/loading/attempt';
import { TransferClass } from '../api/TransferClass';
import type { RollInCard } from '../api/TransferRecord';

export interface SelectPeriodParams {
  /** The order configuration whose cards are offered. */
  id: string;
  /** The id of the card that was chosen before. */
  periodInId?: string;
  /** The ids of the cards that the hours leave: none of them can receive hours. */
  periodOutId?: string[];
  SelectPeriod: (card: RollInCard) => void;
}

/** The cards that hours can move to, one of which is chosen. */
export class SelectPeriodStore {
  @observable.ref accessor originData: RollInCard[] | undefined;
  /** The cards that match the search. */
  @observable.ref accessor data: RollInCard[] = [];
  @observable accessor checkId: string | undefined;

  constructor(private readonly params: SelectPeriodParams) {
    this.checkId = params.periodInId;
  }

  fetch = () => LazyRequest(async () => this.setCards(await TransferClass.getCardConfiguration(this.params.id)));

  @action.bound checkedPress(card: RollInCard) {
    this.checkId = card.id;
  }

  @action.bound onSubmit(text: string) {
    this.data = this.originData?.filter(({ name }) => name.includes(text.trim())) ?? [];
  }

  /** The chosen card, unless something is wrong with the choice: then it says what. */
  checkedCard() {
    const chosen = this.originData?.find(({ id }) => id === this.checkId);
    if (!chosen) notice.text('请先选择课时卡');
    else if (this.params.periodOutId?.includes(chosen.id)) notice.text('转入课时卡不能和转出课时卡一致');
    else return chosen;
    return undefined;
  }

  @action private setCards(cards: RollInCard[]) {
    this.originData = cards;
    this.data = cards;
  }
}
