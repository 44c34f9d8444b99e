import { BaseScreen } from '../../../navigation/BaseScreen';
import type { DetailsRow } from '../../../ui/details/DetailsView';
import { isAmountNull, isNumNull, isStrNull } from '../../../ui/details/formatters';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { Drb } from '../api';
import type { StockCheck } from '../records';
import { RecordView } from './RecordView';

const rowsOf = (check: StockCheck): DetailsRow[] => [
  { children: '物品名称', extra: isStrNull(check.itemName) },
  { children: '物品所属分类', extra: isStrNull(check.sortName) },
  { children: '物品单位', extra: isStrNull(check.unit) },
  { children: '盘点物品单价', extra: isAmountNull(check.unitPrice) },
  { children: '账面数量', extra: isNumNull(check.paperCount) },
  { children: '实有数量', extra: isNumNull(check.realCount) },
  { children: '盈亏数量', extra: isNumNull(check.surplusCount) },
  { children: '盈亏金额', extra: isAmountNull(check.surplusPrice) },
  { children: '备注', extra: check.note, type: 1, noBotBor: true },
];

/** What somebody counted. The parameter is the check's number. */
export class InventoryDetailsScreen extends BaseScreen<{ itemId: string }> {
  store = new RecordStore('数据加载中...', () => Drb.getInventoryDetail({ id: this.params.itemId }));

  render() {
    return <RecordView store={this.store} rowsOf={rowsOf} />;
  }
}
