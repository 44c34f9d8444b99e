import type { DetailsRow } from '../../../ui/details/DetailsView';
import { isAmountNull, isNumNull, isStrNull, isTimeNull } from '../../../ui/details/formatters';
import type { InboundSlip } from '../records';

/** The rows that both kinds of slip have. */
export const slipRows = (operate: string, slip: InboundSlip): DetailsRow[] => [
  { children: `${operate}物品名称`, extra: isStrNull(slip.itemName) },
  { children: `${operate}物品分类`, extra: isStrNull(slip.itemSortName) },
  { children: `${operate}物品单位`, extra: isStrNull(slip.unit) },
  { children: `${operate}物品单价`, extra: isAmountNull(slip.unitPrice) },
  { children: `${operate}物品数量`, extra: isNumNull(slip.count) },
  { children: `${operate}物品总价`, extra: isAmountNull(slip.totalPrice) },
  { children: `${operate}物品日期`, extra: isTimeNull(slip.createdAt) },
  { children: `${operate}员`, extra: isStrNull(slip.userName) },
];

export const pictureAndNote = ({ urlList, note }: InboundSlip): DetailsRow[] => [
  { children: '图片', extra: urlList, type: 2 },
  { children: '备注', extra: note, type: 1 },
];
