import { computed } from 'mobx';
import { notice } from '../../../services/notices/notice';
import { fenToYuan } from '../../../services/utils/money';
import { RecordStore } from '../../../ui/loading/RecordStore';
import { Drb } from '../api';
import type { PriceBatch } from '../records';

/** At which prices the chosen item lies in the warehouse. */
export class PriceBatches extends RecordStore<PriceBatch[]> {
  private itemId = '';

  constructor() {
    super('数据加载中...', () => Drb.getPrice({ itemId: this.itemId }));
  }

  /** The options of the price's wheel. */
  @computed get options() {
    return (this.data ?? []).map(({ price }) => ({ label: fenToYuan(price), value: price }));
  }

  countAt = (price: number) => this.data?.find((batch) => batch.price === price)?.count ?? 0;

  /** Removes the prices of the former item at once. */
  loadFor(itemId: string) {
    this.itemId = itemId;
    this.setData(undefined);
    return this.load();
  }

  /** Runs instead of opening an empty wheel: the prices may not have loaded, or a colleague may just have booked some goods. */
  loadAgain = async () => {
    if (!this.itemId) return notice.text('请先选择物品');
    await this.load();
    if (this.data?.length === 0) notice.text('该物品没有库存');
  };
}
