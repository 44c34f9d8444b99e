import type { OrderRecord } from '../../../services/orders/OrderRecord';

/** The price of an hour, by how many are bought together; both ends belong to the tier. */
export interface PriceTier {
  id: string;
  version: number;
  periodMin?: number;
  periodMax?: number;
  /** In fen, as all amounts. */
  price?: number;
}

/** Whoever buys `period` hours gets `present` more for free. */
export interface BonusRule {
  id: string;
  version: number;
  period?: number;
  present?: number;
}

export interface Product {
  id: string;
  name: string;
  version: number;
  avatar?: string;
  /** The grade's label. */
  grade: string;
  subject?: string;
  /** How many learn together. */
  personMin: number;
  personMax: number;
  /** Fewest and most hours, where they are chosen. */
  periodMin: number;
  periodMax: number;
  /** Hours are bought in multiples of it. */
  consumeUnit?: number;
  /** The hours can only be used between these days. */
  validDateStart?: string;
  validDateEnd?: string;
  /** The hours of a class. */
  totalPeriod: number;
  /** The lessons of a class. */
  totalCourse: number;
  headCount?: number;
}

export enum SectionType {
  /** Hours are chosen. */
  period = 1,
  /** Classes are chosen one by one. */
  classes,
  /** All classes are bought together. */
  pkg,
}

/** A kind of order, with the products that it is made of. */
export interface ProductSection {
  id: string;
  name: string;
  version: number;
  type: SectionType;
  prices?: PriceTier[];
  presentPeriods?: BonusRule[];
  /** Fewest and most hours of one order. */
  periodMin: number;
  periodMax: number;
  children?: Product[];
}

export enum CouponType {
  None,
  /** A percentage of the price is paid. */
  Discount,
  /** An amount off, from a price on. */
  QuotaDeduction,
  /** An amount off. */
  Deduction,
}

export interface Coupon {
  id: string;
  version: number;
  name: string;
  type: CouponType;
  /** In percent: 85 is 8.5折. */
  rate?: number;
  quota?: number;
  remission?: number;
  startDate: string;
  endDate: string;
}

/** The product that a coupon is offered for. */
export type OfferedCoupon = Coupon & { orderId: string };

/** One order of a submission. */
export interface OrderRequest {
  id: string;
  version: number;
  name: string;
  amount: number;
  subscription?: number;
  /** Id and version of the first rule. The platform finds the whole table by them. */
  presentPeriod?: { id: string; version: number };
  periodPriceId?: string;
  periodPriceVersion?: number;
  discountId?: string;
  discountVersion?: number;
  periodCards: { id: string; name: string; version: number; period: number }[];
  recommendId?: string;
  ordersRemark?: string;
}

export type MadeOrder = Required<Pick<OrderRecord, 'id' | 'status' | 'stuName' | 'createdAt' | 'ordersName'>>;

/** What has changed about a product while somebody ordered it. Without any change it is not sold any more. */
export interface ProductCorrection {
  id: string;
  version?: number;
  periodCards?: { id: string }[];
  /** Products that are sold no more. */
  periodIds?: string[];
  ordersPresentPeriodList?: BonusRule[];
  ordersPricePeriodList?: PriceTier[];
  discountChange?: boolean;
}

export interface OrderProblem {
  msg: string;
  data?: ProductCorrection[];
}

/** All orders of a submission are made, or none. */
export interface OrderReply {
  succeed: boolean;
  successResult?: MadeOrder[];
  errorResult?: OrderProblem[];
}

export interface CouponReply {
  commodityDiscountDtoList?: { id: string; discountDtos?: Coupon[] }[];
}
