import { type BonusRule, type Coupon, type PriceTier, type Product, SectionType } from '../../../app/screens/orders/api/Commodity';
import { PeriodType } from '../../../app/services/orders/PeriodCardRecord';
import { grades } from '../grades';
import { dayAt } from '../parents/history';
import { drafts, type OfferDraft } from './drafts';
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
  prices: Required<PriceTier>[];
  presentPeriods: Required<BonusRule>[];
  periodMin: number;
  periodMax: number;
  coupons: Coupon[];
  cards: CardPlan[];
}

/** What an order keeps of it. */
export const termsOf = ({ id, version, type, prices, presentPeriods }: Offer) => ({ id, version, type, prices, presentPeriods });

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

/** How many slots in a row a lesson takes. Preparing for a contest takes longer. */
export const scheduleUnitOf = ({ name, consumeUnit = 1 }: CardPlan) => (name.includes('竞赛') ? 3 : consumeUnit);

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
