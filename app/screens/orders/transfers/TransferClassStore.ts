import { action, computed, observable } from 'mobx';
import { navigate } from '../../../navigation/NavigationService';
import { notice } from '../../../services/notices/notice';
import { LazyRequest } from '../../../ui/loading/attempt';
import { getBonus } from '../api/pricing';
import { TransferClass } from '../api/TransferClass';
import { type RollInCard, type TransferCard, type TransferDetail, TransferKind, type TransferRequest } from '../api/TransferRecord';
import { CardHoursStore, type EnteredCard } from '../shared/CardHoursStore';
import { noHours, type WithHours } from '../shared/hours';
import type { StudentHeader } from '../shared/StuHeaderView';

export interface TransferSource {
  type: TransferKind;
  /** The id of the order, or of the stock-hours record. */
  id: string;
  /** The same for the order and for the hours that it brought onto cards. */
  orderSn?: string;
  /** The id of the order, or of the period card, whose earlier transfers are listed. */
  recordsId: string;
  student: StudentHeader & { studentId?: string };
}

/** A card that hours can leave, with what the user has entered. */
type RollOutCard = WithHours<TransferCard> & EnteredCard;

/** The bonus hours that the page expects after the transfer. */
export const bonusAfter = ({ buyPeriod, refundLockedPeriod, refundedPeriod, rolledOut, stepper, presentPeriods }: RollOutCard) =>
  getBonus(buyPeriod - refundLockedPeriod - refundedPeriod - rolledOut - stepper, presentPeriods);

/** A transfer: the cards that hours leave, and the card that receives them. */
export class TransferClassStore extends CardHoursStore<RollOutCard> {
  @observable.ref accessor applyInfo: TransferDetail | undefined;
  @observable.ref accessor selectPeriodInfo: RollInCard | undefined;

  constructor(readonly source: TransferSource) {
    super();
  }

  /** For an order the user chooses the cards. A stock-hours record has one card, which is always chosen. */
  fetchData = () =>
    LazyRequest(async () => {
      const { id, type } = this.source;
      this.setApplyInfo(await TransferClass.getTransferDetail({ id, type }));
    }, '加载中...');

  mostOf = ({ totalRollOut }: RollOutCard) => totalRollOut;

  /** The bonus hours of the receiving card, by the rules of the first card in the list. */
  @computed get rollInGivePeriod() {
    return getBonus(this.totalRefundCount, this.cards[0]?.presentPeriods);
  }

  get reqParams(): TransferRequest {
    const { configOrdersId, configOrdersVersion } = this.applyInfo!;
    const { id, version } = this.selectPeriodInfo!;
    return {
      configOrdersId,
      configOrdersVersion,
      studentId: this.source.student.studentId!,
      rollOutPeriodCard: this.rollOutPeriodList.map((card) => ({
        id: card.id,
        configPeriodCardId: card.configPeriodCardId,
        configPeriodCardVersion: card.configPeriodCardVersion,
        period: card.stepper,
      })),
      rollInPeriodCard: {
        configPeriodCardId: id,
        configPeriodCardVersion: version,
        period: this.totalRefundCount,
        presentPeriod: this.rollInGivePeriod,
      },
    };
  }

  /** Whether the user has entered something that leaving the page would lose. */
  get isBegun() {
    return !!this.selectPeriodInfo || this.cards.some(({ stepper }) => stepper > 0);
  }

  selectPeriod = () => {
    if (!this.checkedCards.length) return notice.text('请先选择转出课时卡');
    navigate('SelectPeriodScreen', {
      id: this.applyInfo!.configOrdersId,
      periodInId: this.selectPeriodInfo?.id,
      periodOutId: this.checkedCards.map(({ configPeriodCardId }) => configPeriodCardId),
      SelectPeriod: this.setSelectPeriodInfo,
    });
  };

  deleteSelect = () => this.setSelectPeriodInfo();

  /** Why the transfer cannot be sent yet. */
  get fault() {
    const { checkedCards, rollOutPeriodList, selectPeriodInfo } = this;
    if (!checkedCards.length) return '请先选择转出课时卡';
    if (checkedCards.some(({ stepper }) => !stepper)) return '请输入转出课时';
    if (!selectPeriodInfo) return '请先选择转入课时卡';
    const isSame = rollOutPeriodList.some(({ configPeriodCardId }) => configPeriodCardId === selectPeriodInfo.id);
    return isSame ? '转入课时卡不能和转出课时卡一致' : undefined;
  }

  /** Says that the hours do not fit the receiving card, whose lessons always use several hours at once. */
  get misfit() {
    const { consumeUnit } = this.selectPeriodInfo!;
    if (!consumeUnit || this.totalRefundCount % consumeUnit === 0) return undefined;
    const names = this.cards.map(({ name }) => name).join('、');
    return `${names}的转出课时不满足转入课时卡单次课消(${consumeUnit}课时)的整倍数，请修改转出课时`;
  }

  private get rollOutPeriodList() {
    return this.checkedCards.filter(({ stepper }) => stepper > 0);
  }

  @action.bound private setSelectPeriodInfo(card?: RollInCard) {
    this.selectPeriodInfo = card;
  }

  @action private setApplyInfo(info: TransferDetail) {
    const checked = this.source.type === TransferKind.stock;
    this.applyInfo = info;
    this.cards = (info.transferPeriodCards ?? []).map((card) => ({ ...noHours, ...card, checked, stepper: 0 }));
  }
}
