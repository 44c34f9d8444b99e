import { RecordListOperateType } from '../../../app/screens/warehouse/records';
import { userIdOf } from '../people';
import { createGoods, type Goods } from './goods';

const { INBOUND, OUTBOUND, CHECK } = RecordListOperateType;

/** A slip or a check, as one line of the books. All stock is the sum of these. */
export interface Movement {
  /** Slips and checks are numbered separately. */
  id: string;
  operate: RecordListOperateType;
  /** Each campus has a warehouse, and so has the institution itself. */
  orgId: string;
  itemId: string;
  unit?: string;
  /** Stock is counted separately for each price. */
  price: number;
  /** What it adds to the stock; less than 0 for what is gone. */
  change: number;
  /** The book count that a check was made against. */
  paperCount?: number;
  /** When the form was drawn. */
  createdAt: string;
  bookedAt: string;
  /** The person who sent it. */
  operator: string;
  /** Whom a slip names: the clerk who took the goods in, or the receiver of what went out. */
  userId?: string;
  urlList: string[];
  note?: string;
}

/** Stands for a photo of the sandbox's own, which has an address only while the sandbox runs. */
export const DELIVERY_NOTE = 'warehouse/deliveryNote.jpg';

interface House {
  orgId: string;
  /** Makes the counts differ from warehouse to warehouse. */
  shift: number;
  clerks: number[];
  receivers: number[];
}

const houses: House[] = [
  { orgId: 't1-o', shift: 5, clerks: [2], receivers: [1, 23, 24] },
  { orgId: 't1-o-2', shift: 0, clerks: [14, 15], receivers: [4, 5, 6, 7, 8, 9, 11, 12] },
  { orgId: 't1-o-3', shift: 10, clerks: [16], receivers: [17, 18, 19, 20] },
];

const chainHouses = Array.from({ length: 15 }, (_, index): House => ({
  orgId: `t4-o-${index + 2}`,
  shift: 0,
  clerks: [42],
  receivers: [42],
}));

const deliveryNotes = ['随货附送货单，已核对', undefined, '供应商补发', undefined];
const reasons = ['上课使用', undefined, '家长会使用', undefined, '补充教室'];
const findings: Record<string, string | undefined> = { 1: '柜子底层找到一件', '-2': '破损报废' };

type Step = Pick<Movement, 'operate' | 'price' | 'change' | 'paperCount' | 'note'> & { daysAgo: number };

/** Half a year of one item: bought, handed out, bought again at another price, and counted. */
function stepsOf({ usualPrice: price }: Goods, place: number): Step[] {
  const bought = 30 + ((place * 7) % 50);
  const handedOut = 4 + (place % 9);
  const dearer = place % 3 === 1 ? price : price + Math.ceil(price / 10);
  const boughtAgain = 20 + ((place * 5) % 30);
  // Some goods have used up their first batch.
  const handedOutLater = place % 4 ? 3 + (place % 6) : bought - handedOut;
  const left = bought - handedOut - handedOutLater + (dearer === price ? boughtAgain : 0);
  const surplus = left > 2 ? [0, 1, -2][place % 3] : 0;
  return [
    { daysAgo: 170, operate: INBOUND, price, change: bought, note: deliveryNotes[place % 4] },
    { daysAgo: 130, operate: OUTBOUND, price, change: -handedOut, note: reasons[place % 5] },
    { daysAgo: 45, operate: INBOUND, price: dearer, change: boughtAgain, note: deliveryNotes[(place + 1) % 4] },
    { daysAgo: 50, operate: OUTBOUND, price, change: -handedOutLater, note: reasons[(place + 2) % 5] },
    { daysAgo: 35, operate: CHECK, price, change: surplus, paperCount: left, note: findings[surplus] },
  ];
}

const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;

/** Eight o'clock where the school lies. */
const morning = () => Math.floor(Date.now() / DAY) * DAY;

function historyOf({ orgId, clerks, receivers }: House, item: Goods, place: number) {
  return stepsOf(item, place).map(({ daysAgo, ...step }, index): Omit<Movement, 'id'> => {
    const minutes = 60 + ((place * 37 + index * 11) % 480);
    const at = new Date(morning() - (daysAgo - ((place * 13) % 34)) * DAY + minutes * MINUTE).toISOString();
    const operator = userIdOf(clerks[place % clerks.length]);
    const receiver = userIdOf(receivers[(place + index) % receivers.length]);
    return {
      ...step,
      orgId,
      itemId: item.id,
      unit: item.unit,
      createdAt: at,
      bookedAt: at,
      operator,
      userId: { [INBOUND]: operator, [OUTBOUND]: receiver, [CHECK]: undefined }[step.operate],
      urlList: step.operate !== CHECK && place % 3 === 0 ? [DELIVERY_NOTE] : [],
    };
  });
}

const FIRST_NUMBER = 100001;

/** The catalogues of the institutions, and the books of their warehouses from the oldest line to the newest. */
export function createWarehouse() {
  const { sorts, goods } = createGoods();
  const known = goods.filter(({ isNew }) => !isNew);
  const school = known.filter(({ id }) => id.startsWith('t1-'));
  const chain = known.filter(({ id }) => id.startsWith('t4-'));
  const lines = [
    ...houses.flatMap((house) => school.flatMap((item, place) => historyOf(house, item, place + house.shift))),
    ...chain.flatMap((item, place) => historyOf(chainHouses[place % chainHouses.length], item, place)),
  ].sort((one, other) => (one.bookedAt < other.bookedAt ? -1 : 1));
  const next = { [INBOUND]: FIRST_NUMBER, [OUTBOUND]: FIRST_NUMBER, [CHECK]: FIRST_NUMBER };
  const movements = lines.map((line): Movement => ({ ...line, id: String(next[line.operate]++) }));
  return { sorts, goods, movements };
}
