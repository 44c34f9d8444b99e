import { BaseScreen } from '../../../navigation/BaseScreen';
import { Header } from '../../../navigation/ScreenFrame';
import { StudentTabs } from '../shared/StudentTabs';
import type { StudentHeader } from '../shared/StuHeaderView';
import type { RefundSubject } from './RefundApplyStore';
import { RefundApplyView } from './RefundApplyView';
import { cardRefund, orderRefund, type RefundKind } from './refundKinds';
import { RefundRecordView } from './RefundRecordView';

interface RefundPageProps {
  kind: RefundKind;
  subject: RefundSubject;
  /** Only the earlier refunds are shown. */
  recordOnly?: boolean;
}

const RefundPage = ({ kind, subject, recordOnly }: RefundPageProps) => (
  <>
    <Header title={recordOnly ? '退费记录' : '退费'} />
    <StudentTabs
      student={subject.student}
      event={kind.event}
      isOfCard={kind.isOfCard}
      renderForm={
        recordOnly
          ? undefined
          : (showRecords) => <RefundApplyView tabLabel="退费申请" kind={kind} subject={subject} showRecords={showRecords} />
      }
      records={<RefundRecordView tabLabel="退费记录" id={subject.id} kind={kind} />}
    />
  </>
);

interface OrderRefundParams {
  orderId: string;
  orderSn?: string;
  basicInfo: StudentHeader;
  recordOnly?: boolean;
}

/** Refunds of an order's hours. */
export class OrderRefundScreen extends BaseScreen<OrderRefundParams> {
  subject: RefundSubject = { id: this.params.orderId, orderSn: this.params.orderSn, student: this.params.basicInfo };

  render() {
    return <RefundPage kind={orderRefund} subject={this.subject} recordOnly={this.params.recordOnly} />;
  }
}

interface PeriodRefundParams {
  /** The id of the stock-hours record. */
  periodId: string;
  orderSn?: string;
  stuInfo: StudentHeader;
  recordOnly?: boolean;
}

/** Refunds of the hours in one stock-hours record. */
export class PeriodRefundScreen extends BaseScreen<PeriodRefundParams> {
  subject: RefundSubject = { id: this.params.periodId, orderSn: this.params.orderSn, student: this.params.stuInfo };

  render() {
    return <RefundPage kind={cardRefund} subject={this.subject} recordOnly={this.params.recordOnly} />;
  }
}
