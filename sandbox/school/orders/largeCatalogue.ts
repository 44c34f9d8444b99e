import { SectionType } from '../../../app/screens/orders/api/Commodity';
import type { OfferDraft } from './drafts';

const SUBJECTS = ['数学', '英语', '语文', '物理', '化学', '生物', '历史'];
const KINDS = ['一对一', '小组课', '冲刺班', '答疑课', '专题课'];
const TOPICS = ['基础', '提高', '培优', '真题', '专项', '晚间', '周末', '假期'];

/** More than anybody can look through: what the last grade before the examinations is offered. */
export const largeOffers = (): OfferDraft[] =>
  SUBJECTS.flatMap((subject) =>
    KINDS.map((kind) => ({
      name: `${subject}${kind}`,
      type: SectionType.period,
      prices: [
        [19, 12_000],
        [300, 11_000],
      ],
      bonus: [[20, 2]],
      coupons: [],
      cards: TOPICS.map((topic) => ({
        name: `${subject}${topic}${kind}`,
        subject,
        ...(kind === '一对一' ? { personMin: 1, personMax: 1 } : { personMin: 3, personMax: 8 }),
        consumeUnit: 1,
      })),
    })),
  );
