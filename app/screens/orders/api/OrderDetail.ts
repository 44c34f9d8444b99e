import type { OrderStatus } from '../../../services/orders/OrderRecord';
import type { PeriodStatus } from '../../../services/orders/PeriodCardRecord';
import type { PriceTier } from './Commodity';
import type { Discount } from './pricing';

export enum OrderType {
  /** Lesson hours were bought. */
  hours = 1,
  /** Classes with their lessons. */
  lessons,
}

/** A step of a purchase or of a refund, done or to come. */
export interface ProgressStep {
  progress: string;
  operated: boolean;
  time?: string;
  operator?: string;
}

/** A card as an order buys it. */
export interface BoughtCard {
  periodAvatar?: string;
  periodName: string;
  personMin: number;
  personMax: number;
  /** The card's number. */
  sn: string;
  subject?: string;
  periodTotal?: number;
  prePresentPeriod?: number;
  price?: number;
  amount?: number;
}

/** What has become of a card since it was paid. Missing hours count as 0. */
export interface IssuedCard {
  avatar?: string;
  status: PeriodStatus;
  periodDateStart: string;
  periodDateEnd: string;
  consumeBuyPeriod?: number;
  rollOutTotalPeriod?: number;
  residueBuyPeriod?: number;
  refundLockedPeriod?: number;
  refundedPeriod?: number;
  /** Hours of the student's whole card that nothing has locked. */
  totalUnlockedPeriod?: number;
}

interface OrderTerms {
  /** The order's number. */
  sn: string;
  ordersName: string;
  type: OrderType;
  periodTotal?: number;
  /** Hours that are given beside those bought. */
  prePresentPeriod?: number;
  /** The price of one hour. */
  price?: number;
  amount?: number;
  discountName?: string;
  /** The deposit; 0 or missing where there is none. */
  subscription?: number;
  /** The form record of a recommendation. */
  recommendId?: string;
  purchaseProgresses?: ProgressStep[];
}

/** An order as it stands now. */
export interface OrderDetail extends OrderTerms {
  id: string;
  status: OrderStatus;
  /** 1 a student's first order, 2 a further one. */
  signedType: 1 | 2;
  /** Why it was cancelled or closed. */
  reason?: string;
  studentId: string;
  stuAvatar?: string;
  stuName: string;
  /** 0 a girl; both say the same. */
  stuGender: 0 | 1;
  gender: 0 | 1;
  /** When it was signed. */
  stuGrade?: string;
  ownerName?: string;
  discount?: number;
  payable?: number;
  /** The deposit was paid. */
  paidSub?: 0 | 1;
  consumeBuyPeriod?: number;
  residueBuyPeriod?: number;
  refundLockedPeriod?: number;
  refundedPeriod?: number;
  /** Before the order is paid they have no `IssuedCard` fields. */
  periodCards?: (BoughtCard & Partial<IssuedCard>)[];
}

/** A paid order as it was bought. */
export interface OrderPurchaseRecord extends OrderTerms {
  totalCourse?: number;
  discountFee?: number;
  periodCards?: BoughtCard[];
}

/** The rules by which something is sold. */
export interface OrderConfig {
  prices?: (Pick<PriceTier, 'periodMin' | 'periodMax' | 'price'> & { grade: string })[];
  /** `quota` hours that are used bring `present` more, `accumulation` in all. */
  presents?: { quota?: number; present?: number; accumulation?: number }[];
  discounts?: Discount[];
  /** A single discount, where there is no list. */
  discount?: Partial<Discount>;
}
