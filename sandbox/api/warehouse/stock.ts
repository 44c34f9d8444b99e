import type { NameFilter, RecordFilter, RegionFilter } from '../../../app/screens/warehouse/api';
import {
  type ChangeRecord,
  type GoodsCatalogue,
  type GoodsItem,
  type ItemStock,
  RecordListOperateType,
  type RegionStockRow,
  type StockRow,
  type WarehouseInfo,
} from '../../../app/screens/warehouse/records';
import { organisationsOf } from '../../school/membership';
import type { Movement } from '../../school/warehouse';
import { type Call, pageOf, type Place, Refused } from '../endpoint';
import { nameOf } from '../names';
import { batchesOf, books, forKeepers, goodsOf, groupBy, housesOf, isFound, itemOf, movementsOf, type NamedGoods, sumOf } from './books';

type ListCall<Filter> = Call<unknown, Filter & Place>;

/** One value of a list reaches the service as a text, several as a list of texts. */
const listed = (value?: unknown) => (value === undefined ? [] : [value].flat().map(String));

const aboutItem = ({ id, name, sortName, unit }: NamedGoods) => ({ itemId: id, itemName: name, sortName, unit });

const toItem = ({ id, name, sortId, sortName, unit }: NamedGoods): GoodsItem => ({ id, name, itemSortId: sortId, sortName, unit });

function stockOf(call: Call<unknown, { itemId: string }>, movements: Movement[]): ItemStock {
  const item = itemOf(call, call.query.itemId);
  const batches = batchesOf(movements.filter(({ itemId }) => itemId === item.id));
  return { ...aboutItem(item), ...sumOf(batches), stockPriceCountDtoList: batches };
}

const toRecord = (
  call: Call,
  item: NamedGoods,
  { id, operate, bookedAt, unit, price, change, note, ...movement }: Movement,
): ChangeRecord => {
  const isCheck = operate === RecordListOperateType.CHECK;
  const moved = isCheck ? change : Math.abs(change);
  return {
    id,
    operate,
    updatedAt: bookedAt,
    itemName: item.name,
    sortName: item.sortName,
    unit,
    stockCount: moved,
    totalPrice: moved * price,
    note,
    lastModifier: nameOf(call, movement.operator),
    receiptor: operate === RecordListOperateType.OUTBOUND ? nameOf(call, movement.userId) : undefined,
  };
};

/** The newest first. */
function recordsOf(call: ListCall<RecordFilter>, movements: Movement[]) {
  const item = itemOf(call, call.query.itemId);
  const operates = listed(call.query.operates);
  const found = movements.filter(({ itemId, operate }) => itemId === item.id && (!operates.length || operates.includes(String(operate))));
  const { total, data } = pageOf(found.reverse(), call.query);
  return { total, data: data.map((movement) => toRecord(call, item, movement)) };
}

/** What lies in the warehouses, for all of them together or for some. */
export const stock = forKeepers({
  'GET api-hz/ierp/stock/list'(call: ListCall<NameFilter>) {
    const { name } = call.query;
    const { total, data } = pageOf(
      goodsOf(call).filter((item) => isFound(item.name, name)),
      call.query,
    );
    const lines = groupBy(movementsOf(call), ({ itemId }) => itemId);
    return { total, data: data.map((item): StockRow => ({ ...aboutItem(item), ...sumOf(batchesOf(lines.get(item.id) ?? [])) })) };
  },

  /** A card for each warehouse in which an item has ever lain. */
  'GET api-hz/ierp/stock/region/list'(call: ListCall<RegionFilter>) {
    const { name } = call.query;
    const chosen = listed(call.query.houseIds);
    const houses = housesOf(call).filter(({ id }) => !chosen.length || chosen.includes(id));
    const lines = groupBy(movementsOf(call), ({ itemId }) => itemId);
    const places = goodsOf(call).flatMap((item) => {
      const inHouses = groupBy(lines.get(item.id) ?? [], ({ orgId }) => orgId);
      return houses
        .filter((house) => inHouses.has(house.id) && (isFound(item.name, name) || isFound(house.name, name)))
        .map((house) => ({ item, house, movements: inHouses.get(house.id)! }));
    });
    const { total, data } = pageOf(places, call.query);
    return {
      total,
      data: data.map(({ item, house, movements }): RegionStockRow => ({
        ...aboutItem(item),
        ...sumOf(batchesOf(movements)),
        houseId: house.id,
        houseName: house.name,
      })),
    };
  },

  'GET api-hz/ierp/stock/detail': (call) => stockOf(call, movementsOf(call)),

  'GET api-hz/ierp/stock/regionDetail'(call: Call<unknown, { itemId: string; houseIds: string | string[] }>) {
    const chosen = listed(call.query.houseIds);
    const names = housesOf(call).filter(({ id }) => chosen.includes(id));
    return {
      ...stockOf(
        call,
        movementsOf(call).filter(({ orgId }) => chosen.includes(orgId)),
      ),
      houseName: names.map(({ name }) => name).join('、'),
    };
  },

  'GET api-hz/ierp/stock/record/list': (call) => recordsOf(call, movementsOf(call)),

  'GET api-hz/ierp/stock/record/regionList': (call: ListCall<RecordFilter & { houseId: string }>) =>
    recordsOf(
      call,
      movementsOf(call).filter(({ orgId }) => orgId === call.query.houseId),
    ),

  'GET api-hz/ierp/stock/warehouses': (call): WarehouseInfo[] => housesOf(call),

  /** By sorts, or what a search finds. */
  'GET api-hz/ierp/config/sortAndItem/list'(call: Call<unknown, { name?: string; orgId?: string }>): GoodsCatalogue {
    const { world, user, tenantId } = call;
    const { name, orgId } = call.query;
    const isOwn = organisationsOf(world.school, user.userId).some((org) => org.id === orgId && org.tenantId === tenantId);
    if (orgId && !isOwn) throw new Refused('没有权限');
    const goods = goodsOf(call).map(toItem);
    if (name) return goods.filter((item) => isFound(item.name, name));
    const bySort = groupBy(goods, ({ itemSortId }) => itemSortId);
    return books(world)
      .sorts.filter((sort) => sort.tenantId === tenantId)
      .map((sort) => ({ name: sort.name, sortItemDtoList: bySort.get(sort.id) ?? [] }));
  },
});
