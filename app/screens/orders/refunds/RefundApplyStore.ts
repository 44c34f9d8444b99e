import dayjs from 'dayjs';
import { action, comparer, computed, observable } from 'mobx';
import { RecordFormChooser } from '../../../forms/RecordFormChooser';
import type { FormSubmission } from '../../../services/approvals/FormApi';
import { notice } from '../../../services/notices/notice';
import { LazyRequest } from '../../../ui/loading/attempt';
import { refundOf } from '../api/pricing';
import type { RefundApplyInfo, RefundRequest } from '../api/RefundRecord';
import { CardHoursStore, type EnteredCard } from '../shared/CardHoursStore';
import { isOfClass } from '../shared/hours';
import type { StudentHeader } from '../shared/StuHeaderView';
import { type RefundCard, toRefundCard, toRequestCard } from './RefundCard';
import type { RefundKind } from './refundKinds';

export interface RefundSubject {
  /** The id of the order, or of the stock-hours record. */
  id: string;
  /** The same for the order and for the hours that it brought onto cards. */
  orderSn?: string;
  student: StudentHeader;
}

/** An application for a refund: the chosen cards with their hours, and the approval form. */
export class RefundApplyStore extends CardHoursStore<RefundCard> {
  @observable.ref accessor applyInfo: RefundApplyInfo | undefined;
  /** The filled-in form. It is missing as soon as a card or its hours have changed, because it names them. */
  @observable.ref accessor applyData: FormSubmission | undefined;
  /** The form that was filled in last. Its answers are offered again when the form has to be opened for other hours. */
  private typed?: FormSubmission;
  private readonly forms: RecordFormChooser;

  constructor(
    readonly kind: RefundKind,
    readonly subject: RefundSubject,
  ) {
    super();
    const { routeId, parentId } = kind;
    const { firstValues, setApplyData: callBack } = this;
    this.forms = new RecordFormChooser({ routeId, parentId, recordId: subject.id, firstValues, callBack }, [], 'LocalFormDetailScreen');
  }

  /**
   * A refund of a card is about the first card of the reply; the platform might add others, which nobody would see. What the user has entered
   * stays as long as the hours are the same: in between they may have decided on somebody else's approval.
   */
  fetchData = () =>
    LazyRequest(async () => {
      const { isOfCard, getApplyInfo } = this.kind;
      const info = await getApplyInfo(this.subject.id);
      if (comparer.structural(info, this.applyInfo)) return;
      const { periodList = [] } = info;
      const offered = isOfCard ? periodList.slice(0, 1) : periodList;
      this.setApplyInfo(
        info,
        offered.map((card) => toRefundCard(card, isOfCard)),
      );
    }, '加载中...');

  mostOf = ({ normalPeriod }: RefundCard) => normalPeriod;

  protected get tellsLimits() {
    return this.kind.isOfCard;
  }

  /** In fen. With a percentage discount it can have decimals. */
  @computed get refundMoneyAmount() {
    return this.applyInfo ? refundOf(this.applyInfo, this.totalRefundCount) : 0;
  }

  /** Whether the user has chosen or typed something that leaving the page would lose. */
  get isBegun() {
    const isTouched = (card: RefundCard) => card.checked !== this.kind.isOfCard || (!isOfClass(card) && card.stepper > 0);
    return !!this.typed || this.cards.some(isTouched);
  }

  get reqParams(): RefundRequest {
    return {
      id: this.subject.id,
      period: this.totalRefundCount,
      apply: this.applyData!,
      routeId: this.kind.routeId,
      periodCardList: this.checkedCards.filter(({ stepper }) => stepper > 0).map(toRequestCard),
      amount: this.refundMoneyAmount,
    };
  }

  onFillRefundApply = () => {
    if (!this.checkedCards.length && !this.kind.isOfCard) return notice.text('请先选择需要退费的课时卡');
    if (!this.totalRefundCount) return notice.text('请输入退费课时');
    if (this.applyData) this.forms.navigateToForm({ formId: this.applyData.templateId });
    else void this.forms.addRecordHandle();
  };

  /** Why the refund cannot be sent yet. */
  get fault() {
    if (!this.applyData) return '请填写退费申请单';
    if (!this.checkedCards.length) return '请选择需要退费的课时卡';
    if (this.checkedCards.some(({ stepper }) => !stepper)) return '请输入退费课时';
    return this.totalRefundCount > 0 ? undefined : '退费课时必须大于0';
  }

  private firstValues = () => {
    const { subject, applyInfo, typed } = this;
    const { name, owner } = subject.student;
    return {
      fillData: { formValue: typed?.formValue ?? [], tasks: typed?.tasks ?? [] },
      refundApproveValue: {
        studentName: name,
        orderId: subject.orderSn,
        orderPeriod: applyInfo!.currentBuyPeriod,
        orderAmount: applyInfo!.currentPayable,
        orderTime: dayjs(applyInfo!.signedDateTime).format('YYYY/MM/DD HH:mm'),
        orderSubmitter: owner,
        refundPeriodCardList: this.reqParams.periodCardList.map((card) => ({
          id: card.periodCardNo,
          name: card.subject,
          period: card.period,
        })),
        refundPeriod: this.totalRefundCount,
        refundAmount: this.refundMoneyAmount,
        refundSubmitter: '',
        reason: '',
      },
    };
  };

  @action.bound private setApplyData(applyData: FormSubmission) {
    this.applyData = applyData;
    this.typed = applyData;
  }

  @action private setApplyInfo(info: RefundApplyInfo, cards: RefundCard[]) {
    this.applyInfo = info;
    this.cards = cards;
    this.applyData = undefined;
  }

  /** A form that was filled in before names other hours, so it has to be confirmed again. */
  @action protected change(changed: number, patch: Partial<EnteredCard>) {
    super.change(changed, patch);
    this.applyData = undefined;
  }
}
