import { BaseScreen } from '../../../navigation/BaseScreen';
import type { DetailsRow } from '../../../ui/details/DetailsView';
import { isAmountNull, isNumNull, isStrNull } from '../../../ui/details/formatters';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { Drb } from '../api';
import { RecordView } from '../details/RecordView';
import { type GoodsScope, goodsType, type ItemStock } from '../records';
import type { ChangeRecordParams } from './ChangeRecordStore';

interface GoodsDetailsParams {
  itemId: string;
  goodType: GoodsScope;
  /** The one warehouse that is meant. */
  houseId?: string;
}

const rowsOf = ({ stockPriceCountDtoList: batches = [], ...stock }: ItemStock): DetailsRow[] => [
  { children: '物品名称', extra: isStrNull(stock.itemName) },
  { children: '物品分类', extra: isStrNull(stock.sortName) },
  { children: '物品单位', extra: isStrNull(stock.unit) },
  ...(batches.length
    ? [
        {
          children: '物品单价,物品数量',
          extra: batches.map(({ price, count }) => ({ leftStr: isAmountNull(price ?? 0), rightStr: isNumNull(count) })),
          type: 3,
        },
      ]
    : []),
  { children: '物品总数量', extra: isNumNull(stock.stockCount) },
  { children: '物品总价', extra: isAmountNull(stock.totalPrice ?? 0), noBotBor: true },
];

/** One item: in all warehouses together, or in one. */
export class GoodsDetailsScreen extends BaseScreen<GoodsDetailsParams> {
  isInOne = this.params.goodType === goodsType._GooDs;
  store = new RecordStore('数据加载中...', () => {
    const { itemId, houseId = '' } = this.params;
    return this.isInOne ? Drb.getRegionDetail({ itemId, houseIds: [houseId] }) : Drb.getGoodsDetails({ itemId });
  });

  get toChangeRecord() {
    const { itemId, houseId } = this.params;
    return { itemId, ...(this.isInOne && { houseIds: houseId }) } satisfies ChangeRecordParams;
  }

  render() {
    return (
      <RecordView
        store={this.store}
        rowsOf={rowsOf}
        isGoRouter
        buttonText="变动记录"
        routers="ChangeRecordScreen"
        toRouterParams={this.toChangeRecord}
      />
    );
  }
}
