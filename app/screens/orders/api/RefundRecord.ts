import type { FormSubmission } from '../../../services/approvals/FormApi';
import type { PeriodType } from '../../../services/orders/PeriodCardRecord';
import type { BonusRule } from './Commodity';
import type { ProgressStep } from './OrderDetail';
import type { Worth } from './pricing';

export enum RefundStatus {
  reviewing = 1,
  withdrawn,
  refused,
  approved,
  refunded,
}

export const refundStatusNames: Record<number, string> = {
  [RefundStatus.reviewing]: '审批中',
  [RefundStatus.withdrawn]: '已撤回',
  [RefundStatus.refused]: '已拒绝',
  [RefundStatus.approved]: '审批通过',
  [RefundStatus.refunded]: '已退费',
};

/** Hours of an order that can be refunded. */
export interface RefundPeriodCard {
  id: string;
  /** The card's number. */
  sn: string;
  name: string;
  avatar?: string;
  subject?: string;
  /** The student's card that holds them. */
  periodCardTotalId: string;
  periodType: PeriodType;
  /** The most that can be refunded. */
  normalPeriod?: number;
  /** Hours are refunded in multiples of it; 1 where it is missing. */
  consumeUnit?: number;
  residueBuyPeriod?: number;
  buyPeriod?: number;
  refundLockedPeriod?: number;
  refundedPeriod?: number;
  rolledOut?: number;
  presentPeriods?: BonusRule[];
  /** Hours of the lessons that are planned. */
  totalWalkThrough?: number;
  /** How many of them no other hours on the card can pay for. */
  walkThrough?: number;
  /** When hours are locked, see `PeriodSnapShot`. */
  clockType: number;
}

export interface RefundApplyInfo extends Worth {
  signedDateTime: string;
  periodList?: RefundPeriodCard[];
}

export interface RefundRequest {
  /** The order, or the stock-hours record. */
  id: string;
  period: number;
  /** Can have a fraction of a fen. */
  amount: number;
  /** The approval form, filled in. */
  apply: FormSubmission;
  routeId: string;
  periodCardList: {
    id: string;
    periodCardNo: string;
    subject?: string;
    periodCardTotalId: string;
    period: number;
    residuePeriod: number;
    presentPeriod: number;
    quit: 0 | 1;
  }[];
}

export interface RefundRecord {
  id: string;
  status: RefundStatus;
  /** The name of the order or of the card. */
  name: string;
  period: number;
  amount?: number;
  applyRefundTime?: string;
  refundTime?: string;
}

export interface RefundDetail {
  id: string;
  status: RefundStatus;
  name: string;
  /** The form record. */
  applyId: string;
  period: number;
  amount?: number;
  periodCardList?: {
    avatar?: string;
    name: string;
    sn: string;
    subject?: string;
    period: number;
    residueBuyPeriod?: number;
    presentPeriod?: number;
  }[];
  /** The ways in which the money went back. */
  refundRecords?: { name: string; amount: number; time: string }[];
  refundProgressRecord?: ProgressStep[];
}
