import type { NameFilter } from '../../../app/screens/warehouse/api';
import {
  type CheckEntry,
  type InboundSlip,
  type ListedCheck,
  type ListedSlip,
  type OutboundSlip,
  type PriceBatch,
  RecordListOperateType,
  type SlipEntry,
  type StockCheck,
} from '../../../app/screens/warehouse/records';
import { organisationsOf } from '../../school/membership';
import type { Movement } from '../../school/warehouse';
import { type Call, type Endpoints, pageOf, type Place, Refused } from '../endpoint';
import { nameOf } from '../names';
import { batchesOf, books, forKeepers, goodsOf, isFound, itemOf, withAddresses } from './books';

const { INBOUND, OUTBOUND, CHECK } = RecordListOperateType;

/** What the current organisation's warehouse has in its books. */
const ownMovements = ({ world, orgId }: Call) => books(world).movements.filter((movement) => movement.orgId === orgId);

const ownBatches = (call: Call, itemId: string): PriceBatch[] => batchesOf(ownMovements(call).filter((line) => line.itemId === itemId));

const leftAt = (call: Call, { itemId, unitPrice }: { itemId: string; unitPrice: number }) =>
  ownBatches(call, itemId).find(({ price }) => price === unitPrice)?.count ?? 0;

function requireWhole(...numbers: number[]) {
  if (!numbers.every((number) => Number.isSafeInteger(number) && number >= 0)) throw new Refused('数量或金额不正确');
}

function book(call: Call, line: Omit<Movement, 'id' | 'bookedAt'>) {
  const { movements } = books(call.world);
  const numbers = movements.filter(({ operate }) => operate === line.operate).map(({ id }) => Number(id));
  movements.push({ ...line, id: String(Math.max(0, ...numbers) + 1), bookedAt: new Date().toISOString() });
}

/** Both kinds of slip as the books take them; the sum is worked out here. */
function slipOf(call: Call<SlipEntry>, operate: RecordListOperateType): Omit<Movement, 'id' | 'bookedAt'> {
  const { itemId, unit, unitPrice: price, count, createdAt, userId, urlList = [], note } = call.body;
  itemOf(call, itemId);
  requireWhole(price, count);
  if (!count) throw new Refused('物品数量不能为0');
  const { school } = call.world;
  if (!organisationsOf(school, userId).some(({ tenantId }) => tenantId === call.tenantId)) throw new Refused('该成员不在企业中');
  const change = operate === OUTBOUND ? -count : count;
  return {
    operate,
    orgId: call.orgId,
    itemId,
    unit,
    price,
    change,
    createdAt: String(createdAt),
    urlList,
    note,
    userId,
    operator: call.user.userId,
  };
}

function listOf<Row>(
  call: Call<unknown, NameFilter & Place>,
  wanted: RecordListOperateType,
  convert: (line: Movement, name: string, sort: string) => Row,
) {
  const goods = new Map(goodsOf(call).map((item) => [item.id, item]));
  const { name } = call.query;
  const found = ownMovements(call).filter(({ operate, itemId }) => operate === wanted && isFound(goods.get(itemId)!.name, name));
  const { total, data } = pageOf(found.reverse(), call.query);
  return { total, data: data.map((line) => convert(line, goods.get(line.itemId)!.name, goods.get(line.itemId)!.sortName)) };
}

const toListed =
  (call: Call) =>
  ({ id, operate, createdAt, unit, price, change, operator, userId }: Movement, itemName: string): ListedSlip => ({
    id,
    createdAt,
    itemName,
    unit,
    unitPrice: price,
    count: Math.abs(change),
    totalPrice: Math.abs(change) * price,
    userName: nameOf(call, operate === INBOUND ? userId! : operator),
  });

function lineOf(call: Call<unknown, { id: string }>, wanted: RecordListOperateType) {
  const line = ownMovements(call).find(({ operate, id }) => operate === wanted && id === call.query.id);
  if (!line) throw new Refused('该单据不存在');
  return { line, item: itemOf(call, line.itemId) };
}

function slipDetail(call: Call<unknown, { id: string }>, operate: RecordListOperateType): InboundSlip {
  const { line, item } = lineOf(call, operate);
  const { id: _, ...slip } = toListed(call)(line, item.name);
  return { ...slip, itemSortName: item.sortName, urlList: withAddresses(call, line.urlList), note: line.note };
}

const counted = ({ unit, paperCount = 0, change, note }: Movement) => ({
  unit,
  paperCount,
  realCount: paperCount + change,
  surplusCount: change,
  note,
});

/** What comes in, goes out and is counted in the warehouse of the current organisation. */
export const slips: Endpoints = forKeepers({
  'GET api-hz/ierp/management/stock/list': (call) => listOf(call, INBOUND, toListed(call)),
  'GET api-hz/ierp/management/outbound/list': (call) => listOf(call, OUTBOUND, toListed(call)),

  'GET api-hz/ierp/stock/check/list': (call) =>
    listOf(call, CHECK, (line, itemName, sortName): ListedCheck => ({
      ...counted(line),
      id: line.id,
      updatedAt: line.bookedAt,
      itemName,
      sortName,
      lastOperator: nameOf(call, line.operator),
    })),

  'GET api-hz/ierp/management/outbound/unitPrice': (call: Call<unknown, { itemId: string }>) =>
    ownBatches(call, itemOf(call, call.query.itemId).id),

  'POST api-hz/ierp/management/stock/add'(call: Call<SlipEntry>) {
    book(call, slipOf(call, INBOUND));
  },

  'POST api-hz/ierp/management/outbound/add'(call: Call<SlipEntry>) {
    const slip = slipOf(call, OUTBOUND);
    const left = leftAt(call, call.body);
    if (call.body.count > left) throw new Refused(`库存不足，该单价的物品还剩${left}${slip.unit ?? ''}`);
    book(call, slip);
  },

  'POST api-hz/ierp/stock/check/add'(call: Call<CheckEntry>) {
    const { itemId, unit, unitPrice: price, paperCount, realCount, note } = call.body;
    itemOf(call, itemId);
    requireWhole(price, paperCount, realCount);
    const now = new Date().toISOString();
    const change = realCount - paperCount;
    const who = { operator: call.user.userId, orgId: call.orgId };
    book(call, { operate: CHECK, ...who, itemId, unit, price, change, paperCount, createdAt: now, urlList: [], note });
  },

  'GET api-hz/ierp/management/stock/entryView': (call) => slipDetail(call, INBOUND),

  'GET api-hz/ierp/management/stock/outView': (call): OutboundSlip => ({
    ...slipDetail(call, OUTBOUND),
    receiptor: nameOf(call, lineOf(call, OUTBOUND).line.userId!),
  }),

  'GET api-hz/ierp/stock/check/view'(call): StockCheck {
    const { line, item } = lineOf(call, CHECK);
    return {
      ...counted(line),
      itemName: item.name,
      sortName: item.sortName,
      unitPrice: line.price,
      surplusPrice: line.change * line.price,
    };
  },
});
