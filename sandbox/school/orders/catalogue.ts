import { CouponType, SectionType, type BonusRule, type Coupon, type PriceTier, type Product } from '../../../app/services/orders/Commodity';
import { PeriodType } from '../../../app/services/orders/PeriodCardRecord';
import { grades } from '../grades';
import { dayAt } from '../parents/history';
import { largeOffers } from './largeCatalogue';

/** A card that an order can bring: hours in one subject. */
export interface CardPlan extends Omit<Product, 'grade' | 'subject'> {
  subject: string;
  periodType: PeriodType;
  /** Places that are left in a class. */
  seats?: number;
}

/**
 * A kind of order that the school sells to some grades. The office gives it new prices and rules in new lists: orders
 * keep those that they were made with.
 */
export interface Offer {
  id: string;
  name: string;
  version: number;
  type: SectionType;
  /** Ids. */
  grades: string[];
  prices: PriceTier[];
  presentPeriods: BonusRule[];
  periodMin: number;
  periodMax: number;
  coupons: Coupon[];
  cards: CardPlan[];
}

/** What an order keeps of it. */
export const termsOf = ({ id, version, type, prices, presentPeriods }: Offer) => ({ id, version, type, prices, presentPeriods });

export interface OfferDraft extends Pick<Offer, 'name' | 'type'> {
  /** The price of an hour, up to so many hours. */
  prices: [upTo: number, price: number][];
  bonus: [period: number, present: number][];
  coupons: Pick<Coupon, 'name' | 'type' | 'rate' | 'quota' | 'remission'>[];
  cards: (Pick<CardPlan, 'name' | 'subject' | 'personMin' | 'personMax'> & Partial<CardPlan>)[];
  periodMin?: number;
}

const spring = { name: '开学季8.8折', type: CouponType.Discount, rate: 88 };
const large = { name: '满5000减300', type: CouponType.QuotaDeduction, quota: 500_000, remission: 30_000 };
const friend = { name: '老带新立减100', type: CouponType.Deduction, remission: 10_000 };

const alone = { personMin: 1, personMax: 1 };
const group = { personMin: 3, personMax: 8 };
const course = { personMin: 6, personMax: 12 };

const drafts: OfferDraft[] = [
  {
    name: '英语一对一',
    type: SectionType.period,
    prices: [
      [19, 15_880],
      [49, 14_880],
      [200, 13_880],
    ],
    bonus: [
      [10, 1],
      [20, 3],
      [50, 8],
    ],
    coupons: [friend, spring, large],
    cards: [
      { name: '英语同步一对一', subject: '英语', ...alone, consumeUnit: 2 },
      { name: '英语口语一对一', subject: '英语', ...alone, consumeUnit: 1 },
      { name: '英语阅读一对一', subject: '英语', ...alone, periodMin: 10, periodMax: 30, consumeUnit: 4 },
    ],
  },
  {
    name: '数学同步提高班',
    type: SectionType.period,
    prices: [
      [29, 9_880],
      [200, 8_880],
    ],
    bonus: [
      [20, 2],
      [50, 6],
    ],
    coupons: [large],
    cards: [
      { name: '数学提高小组课', subject: '数学', ...group, consumeUnit: 2 },
      { name: '数学错题精讲', subject: '数学', ...group },
    ],
    periodMin: 10,
  },
  {
    name: '语文阅读写作精品小班（含假期集训营）',
    type: SectionType.classes,
    prices: [[200, 7_550]],
    bonus: [[40, 4]],
    coupons: [],
    cards: [
      { name: '语文阅读写作周六上午班', subject: '语文', ...course, totalPeriod: 24, seats: 5 },
      { name: '语文阅读写作周日下午班', subject: '语文', ...course, totalPeriod: 24, seats: 2 },
      {
        name: '语文假期集训营',
        subject: '语文',
        ...course,
        totalPeriod: 16,
        seats: 12,
        validDateStart: dayAt(10, 0),
        validDateEnd: dayAt(40, 0),
      },
    ],
  },
  {
    name: '物理竞赛班',
    type: SectionType.classes,
    prices: [[200, 12_000]],
    bonus: [],
    coupons: [friend],
    cards: [{ name: '物理竞赛周五晚班', subject: '物理', ...course, totalPeriod: 30, seats: 4 }],
  },
  {
    name: '暑期全科衔接营',
    type: SectionType.pkg,
    prices: [[200, 6_660]],
    bonus: [[16, 1]],
    coupons: [spring],
    cards: ['数学', '英语', '语文'].map((subject) => ({
      name: `${subject}衔接课`,
      subject,
      ...course,
      totalPeriod: 16,
      seats: 20,
    })),
  },
];

/** Older pupils pay more. Nothing is sold to those who are about to leave school. */
const levels = [
  { grades: grades.slice(0, 6), surcharge: 0 },
  { grades: grades.slice(6, 9), surcharge: 2_000 },
  { grades: grades.slice(9, 10), surcharge: 4_000 },
  { grades: grades.slice(10, 11), surcharge: 4_000, isLarge: true },
];

/** Hours of a lesson in a class. */
const CLASS_LESSON = 2;

const periodTypes: Record<SectionType, PeriodType> = {
  [SectionType.period]: PeriodType.PeriodType1VN,
  [SectionType.classes]: PeriodType.PeriodTypeClass,
  [SectionType.pkg]: PeriodType.PeriodTypePkgClass,
};

function createOffer(id: string, draft: OfferDraft, gradeIds: string[], surcharge: number): Offer {
  const { name, type, prices, bonus, coupons, cards, periodMin = 1 } = draft;
  const periodMax = prices.at(-1)![0];
  return {
    id,
    name,
    version: 1,
    type,
    grades: gradeIds,
    periodMin,
    periodMax,
    prices: prices.map(([upTo, price], index) => ({
      id: `${id}-price-${index + 1}`,
      version: 1,
      periodMin: index ? prices[index - 1][0] + 1 : 1,
      periodMax: upTo,
      price: price + surcharge,
    })),
    presentPeriods: bonus.map(([period, present], index) => ({ id: `${id}-bonus-${index + 1}`, version: 1, period, present })),
    coupons: coupons.map((coupon, index) => ({
      ...coupon,
      id: `${id}-coupon-${index + 1}`,
      version: 1,
      startDate: dayAt(-30, 0),
      endDate: dayAt(60, 0),
    })),
    cards: cards.map((card, index) => ({
      id: `${id}-card-${index + 1}`,
      version: 1,
      periodMin: 1,
      periodMax,
      totalPeriod: 0,
      periodType: card.personMax === 1 ? PeriodType.PeriodType1V1 : periodTypes[type],
      ...(card.totalPeriod && { consumeUnit: CLASS_LESSON }),
      totalCourse: (card.totalPeriod ?? 0) / CLASS_LESSON,
      ...card,
    })),
  };
}

/** When the hours of a card are locked, as `PeriodSnapShot` counts it. */
export const clockTypes: Record<PeriodType, number> = {
  [PeriodType.PeriodType1V1]: 4,
  [PeriodType.PeriodType1VN]: 2,
  [PeriodType.PeriodTypeClass]: 3,
  [PeriodType.PeriodTypePkgClass]: 3,
};

export const locksPlanned = ({ periodType }: CardPlan) => clockTypes[periodType] <= 2;

/** What the school sells now. */
export const createCatalogue = () =>
  levels.flatMap(({ grades: sold, surcharge, isLarge }, level) =>
    [...drafts, ...(isLarge ? largeOffers() : [])].map((draft, index) =>
      createOffer(
        `offer-${level + 1}-${index + 1}`,
        draft,
        sold.map(({ id }) => id),
        surcharge,
      ),
    ),
  );
