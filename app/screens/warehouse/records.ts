/** Every slip and every check leaves a change record of its kind. */
export enum RecordListOperateType {
  INBOUND = 1,
  OUTBOUND = 2,
  CHECK = 3,
}

export const operateNames: Record<number, string> = {
  [RecordListOperateType.INBOUND]: '入库',
  [RecordListOperateType.OUTBOUND]: '出库',
  [RecordListOperateType.CHECK]: '盘点',
};

/** Whether an item's stock is shown for all warehouses or for one. */
export const goodsType = { _GooD: 'good', _GooDs: 'goods' } as const;

export type GoodsScope = (typeof goodsType)[keyof typeof goodsType];

/** All amounts are in fen. */
interface Slip {
  itemName: string;
  unit?: string;
  unitPrice?: number;
  count?: number;
  totalPrice?: number;
  createdAt: string;
  /** The clerk. */
  userName: string;
}

export interface ListedSlip extends Slip {
  id: string;
}

export interface InboundSlip extends Slip {
  itemSortName: string;
  urlList?: string[];
  note?: string;
}

export interface OutboundSlip extends InboundSlip {
  /** Name of the receiver. */
  receiptor: string;
}

/** A slip as it is sent; of one that goes out `userId` is the receiver. */
export interface SlipEntry {
  itemId: string;
  itemSortId: string;
  unit?: string;
  unitPrice: number;
  count: number;
  totalPrice: number;
  /** When the form was drawn: a slip that is sent again says the same. */
  createdAt: Date;
  userId: string;
  urlList: string[];
  note?: string;
}

/** How many pieces of an item were bought at one price. */
export interface PriceBatch {
  price: number;
  count: number;
}

export interface StockRow {
  itemId: string;
  itemName: string;
  sortName: string;
  unit?: string;
  stockCount?: number;
  totalPrice?: number;
}

export interface RegionStockRow extends StockRow {
  houseId: string;
  houseName: string;
}

export interface ItemStock extends StockRow {
  stockPriceCountDtoList?: Partial<PriceBatch>[];
}

interface CheckResult {
  unit?: string;
  /** The count in the books, the real one, and the difference. */
  paperCount?: number;
  realCount?: number;
  surplusCount?: number;
  note?: string;
}

export interface ListedCheck extends CheckResult {
  id: string;
  updatedAt: string;
  itemName: string;
  sortName: string;
  lastOperator: string;
}

export interface StockCheck extends CheckResult {
  itemName: string;
  sortName: string;
  unitPrice?: number;
  surplusPrice?: number;
}

export interface CheckEntry {
  itemId: string;
  itemSortId: string;
  unit?: string;
  unitPrice: number;
  paperCount: number;
  realCount: number;
  surplusCount: number;
  surplusPrice: number;
  note?: string;
}

export interface ChangeRecord {
  /** Number of the slip or the check: one of each kind can have the same. */
  id: string;
  operate: RecordListOperateType;
  updatedAt: string;
  itemName: string;
  sortName: string;
  unit?: string;
  /** How many pieces were moved; for a check the surplus. */
  stockCount?: number;
  totalPrice?: number;
  note?: string;
  lastModifier: string;
  /** Only outbound slips have a receiver. */
  receiptor?: string;
}

export interface WarehouseInfo {
  id: string;
  name: string;
}

export interface GoodsItem {
  id: string;
  name: string;
  itemSortId: string;
  sortName: string;
  unit?: string;
}

export interface GoodsSort {
  name: string;
  sortItemDtoList?: GoodsItem[];
}

/** Sorts with their items, or the items alone that a search has found. */
export type GoodsCatalogue = GoodsSort[] | GoodsItem[];

/** What the goods picker hands to a form. */
export interface PickedGoods {
  id: string;
  name: string;
  sortId: string;
  sortName: string;
  unit?: string;
}
