import { type Coupon, CouponType, SectionType } from '../../../app/screens/orders/api/Commodity';
import { dayAt } from '../parents/history';
import type { CardPlan, Offer } from './catalogue';

/** What the office has to say of a kind of order. */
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

export const drafts: OfferDraft[] = [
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
      { name: '语文阅读写作甲班', subject: '语文', ...course, totalPeriod: 24, seats: 5 },
      { name: '语文阅读写作乙班', subject: '语文', ...course, totalPeriod: 24, seats: 2 },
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
    cards: [{ name: '物理竞赛小班', subject: '物理', ...course, totalPeriod: 30, seats: 4 }],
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
