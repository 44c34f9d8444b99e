import { type ChangeRecord, type ListedCheck, type ListedSlip, RecordListOperateType, type RegionStockRow } from '../records';
import { formatPrice, formatTime, getCardHeight } from './cardParam';
import { changeCard, checkCard, inboundCard, regionCard, stockCard } from './cards';

const at = '2027-01-01T02:30:00.000Z';
const [slip, stock, check] = [{ createdAt: at } as ListedSlip, {} as RegionStockRow, { updatedAt: at } as ListedCheck];
const record = (operate: RecordListOperateType) => changeCard({ updatedAt: at, operate } as ChangeRecord);

test.each([
  ['a slip', inboundCard(slip), 175.5],
  ['a slip without a date', inboundCard({} as ListedSlip), 142.5],
  ['an item', stockCard(stock), 142.5],
  ['an item in a warehouse', regionCard(stock), 155],
  ['a check', checkCard(check), 238],
  ['what came in', record(RecordListOperateType.INBOUND), 238],
  ['what went out', record(RecordListOperateType.OUTBOUND), 250.5],
  ['no rows', { data: [] }, 55],
])('a list leaves room for the card of %s', (_, card, height) => expect(getCardHeight(card)).toBe(height));

test('what is missing is no amount and no date', () => {
  expect([5, -150, '', undefined].map(formatPrice)).toEqual(['0.05元', '-1.50元', '0.00元', '0.00元']);
  expect([at, 'soon', '', undefined].map(formatTime)).toEqual(['2027/01/01 10:30', 'soon', '', '']);
});
