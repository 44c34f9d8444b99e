import type { InfoChangeRecord } from '../../../app/services/parents/InfoLibApi';
import type { Person } from '../people';
import { atWork } from './history';

export interface FamilyChange extends InfoChangeRecord {
  /** The campus where it was done. */
  orgId: string;
}

const ACTIONS = ['录入', '分配', '剔除', '共享', '放弃', '放弃共享', '取消共享', '转让', '返回库'];
const COUNT = 120;
const HOUR = 60 * 60 * 1000;

/** Places of a campus's adviser-in-chief and of its consultants. */
const STAFF = [10, 11, 12, 13];

/** What the advisers of a campus did in the last weeks, the latest first. */
export const createFamilyChanges = (people: Person[], now = Date.now()) =>
  Array.from({ length: COUNT }, (_, index): FamilyChange => ({
    orgId: 't1-o-2',
    action: ACTIONS[index % ACTIONS.length],
    count: 1 + ((index * 7) % 12),
    name: people[STAFF[index % STAFF.length] - 1].name,
    createdAt: atWork(now - (1 + index * 7) * HOUR, now),
  }));
