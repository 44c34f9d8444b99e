import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { PriceBatch } from '../../../app/screens/warehouse/records';
import { storage } from '../../objectStorage';
import { createWarehouse, DELIVERY_NOTE, type Movement } from '../../school/warehouse';
import { keepsWarehouse } from '../../school/warehouse/functions';
import type { Goods } from '../../school/warehouse/goods';
import { perWorld } from '../../world';
import { type Call, type Endpoints, Refused } from '../endpoint';
import { ownPost } from '../visibility';

/** The one place where stock is written down. */
export const books = perWorld((world) => {
  const content = readFileSync(join(__dirname, '../../school/approvals/receipt.jpg'));
  storage(world).files.set(DELIVERY_NOTE, { content, type: 'image/jpeg', isPrivate: false });
  return createWarehouse();
});

export const withAddresses = ({ origin }: Call, urls: string[]) =>
  urls.map((url) => (url === DELIVERY_NOTE ? `${origin}/files/${DELIVERY_NOTE}` : url));

/** Answers those who keep a warehouse, and nobody else. */
export const forKeepers = (endpoints: Endpoints): Endpoints =>
  Object.fromEntries(
    Object.entries(endpoints).map(([endpoint, answer]) => [
      endpoint,
      (call) => {
        if (!keepsWarehouse(ownPost(call))) throw new Refused('您没有仓库管理权限');
        return answer(call);
      },
    ]),
  );

/** Every campus has a warehouse, and the institution as a whole. */
export const housesOf = ({ world, tenantId }: Call) =>
  world.school.organisations
    .filter((org) => org.tenantId === tenantId && org.isCampus)
    .map(({ id, name, parentId }) => ({ id, name: parentId ? `${name.replace('托管中心', '')}仓库` : '总仓库' }));

/** The institution's goods, with the names of their sorts. */
export function goodsOf({ world, tenantId }: Call) {
  const { sorts, goods } = books(world);
  const names = new Map(sorts.filter((sort) => sort.tenantId === tenantId).map(({ id, name }) => [id, name]));
  return goods.filter(({ sortId }) => names.has(sortId)).map((item) => ({ ...item, sortName: names.get(item.sortId)! }));
}

/** "a4" finds "A4(70g)". */
export const isFound = (name: string, text = '') => name.toLowerCase().includes(text.trim().toLowerCase());

export type NamedGoods = Goods & { sortName: string };

export function itemOf(call: Call, itemId: string): NamedGoods {
  const item = goodsOf(call).find(({ id }) => id === itemId);
  if (!item) throw new Refused('该物品不存在或已删除');
  return item;
}

/** What these lines leave at each price, in the order in which the prices came; nothing may be left of one. */
export function batchesOf(movements: Movement[]): PriceBatch[] {
  const counts = new Map<number, number>();
  for (const { price, change } of movements) counts.set(price, (counts.get(price) ?? 0) + change);
  return [...counts].map(([price, count]) => ({ price, count }));
}

export const sumOf = (batches: PriceBatch[]) => ({
  stockCount: batches.reduce((sum, { count }) => sum + count, 0),
  totalPrice: batches.reduce((sum, { price, count }) => sum + price * count, 0),
});

export function groupBy<Row>(rows: Row[], keyOf: (row: Row) => string) {
  const groups = new Map<string, Row[]>();
  for (const row of rows) {
    const group = groups.get(keyOf(row));
    if (group) group.push(row);
    else groups.set(keyOf(row), [row]);
  }
  return groups;
}

/** All lines of the institution. */
export function movementsOf(call: Call) {
  const houses = new Set(housesOf(call).map(({ id }) => id));
  return books(call.world).movements.filter(({ orgId }) => houses.has(orgId));
}
