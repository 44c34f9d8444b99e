import type { ChangeRecord, ListedCheck, ListedSlip, RegionStockRow, StockRow } from '../records';
import { operateNames, RecordListOperateType } from '../records';
import { type CardParam, type CardRow, ValueType } from './cardParam';

const NUMBER_COLOR = '#54BFF8';

const price = (key: string, value?: number): CardRow => ({ key, value, valueType: ValueType.PRICE });
const whole = (key: string, value?: string): CardRow => ({ key, value, isSingleLine: true });
const number = (key: string, value: string): CardRow => ({ ...whole(key, value), valueColor: NUMBER_COLOR });

/** A slip that came in or went out. */
const slipCard =
  (operate: string) =>
  (slip: ListedSlip): CardParam => ({
    title: { key: `${operate}日期`, value: slip.createdAt, valueType: ValueType.DATE, showIcon: true },
    data: [
      whole(`${operate}物品名称`, slip.itemName),
      price('物品单价', slip.unitPrice),
      { key: '物品数量', value: `${slip.count ?? 0}${slip.unit ?? ''}` },
      price('总价', slip.totalPrice),
      { key: `${operate}员`, value: slip.userName },
    ],
  });

export const inboundCard = slipCard('入库');
export const outboundCard = slipCard('出库');

const stockRows = (row: StockRow, countLabel: string): CardRow[] => [
  whole('物品名称', row.itemName),
  { key: '物品分类', value: row.sortName },
  { key: '物品单位', value: row.unit },
  { key: countLabel, value: row.stockCount ?? 0 },
  price('总价', row.totalPrice),
];

export const stockCard = (row: StockRow): CardParam => ({ data: stockRows(row, '物品数量') });

export const regionCard = (row: RegionStockRow): CardParam => ({
  data: [...stockRows(row, '库存数量'), whole('所属仓库', row.houseName)],
});

const lastChange = (updatedAt: string) => ({ key: '最后操作时间', value: updatedAt, valueType: ValueType.TIME });

export const checkCard = (check: ListedCheck): CardParam => ({
  title: lastChange(check.updatedAt),
  data: [
    whole('物品名称', check.itemName),
    number('盘点单号', check.id),
    { key: '物品分类', value: check.sortName },
    { key: '物品单位', value: check.unit },
    { key: '账面数量', value: check.paperCount ?? 0 },
    { key: '实有数量', value: check.realCount ?? 0 },
    { key: '备注', value: check.note },
    { key: '盈(数量)', value: check.surplusCount ?? 0 },
    { key: '操作人', value: check.lastOperator },
  ],
});

export function changeCard(record: ChangeRecord): CardParam {
  const operate = operateNames[record.operate] ?? '';
  return {
    title: lastChange(record.updatedAt),
    data: [
      whole('物品名称', record.itemName),
      number(`${operate}单号`, record.id),
      { key: '物品分类', value: record.sortName },
      { key: '物品单位', value: record.unit },
      { key: '物品数量', value: record.stockCount ?? 0 },
      price('总价', record.totalPrice),
      { key: '备注', value: record.note },
      { key: '操作', value: operate },
      { key: '最后操作人', value: record.lastModifier },
      ...(record.operate === RecordListOperateType.OUTBOUND ? [{ key: '领取人', value: record.receiptor }] : []),
    ],
  };
}
