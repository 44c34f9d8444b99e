import { action, computed, observable } from 'mobx';
import { newestOnly } from '../../../services/newestOnly';
import { notice } from '../../../services/notice';
import { fenToYuan } from '../../../services/utils/money';
import { attempt } from '../../../ui/attempt';
import { Drb } from '../api';
import type { PriceBatch } from '../records';

/** At which prices the chosen item lies in the warehouse. */
export class PriceBatches {
  @observable.ref accessor list: PriceBatch[] = [];
  private itemId = '';
  private readonly begin = newestOnly();

  /** The options of the price's wheel. */
  @computed get options() {
    return this.list.map(({ price }) => ({ label: fenToYuan(price), value: price }));
  }

  countAt = (price: number) => this.list.find((batch) => batch.price === price)?.count ?? 0;

  /** Another item's prices are gone at once. */
  load = async (itemId = this.itemId) => {
    const isNewest = this.begin();
    this.itemId = itemId;
    this.set([]);
    return attempt('数据加载中...', async () => {
      const batches = await Drb.getPrice({ itemId });
      if (isNewest()) this.set(batches);
    });
  };

  /** In place of an empty wheel: the prices may not have come, or a colleague has just taken some goods in. */
  loadAgain = async () => {
    if (!this.itemId) notice.text('请先选择物品');
    else if ((await this.load()) && !this.list.length) notice.text('该物品没有库存');
  };

  /** The same item's counts of today; without an answer the old ones stay. */
  refresh = async () => {
    const isNewest = this.begin();
    const batches = await Drb.getPrice({ itemId: this.itemId }).catch(() => undefined);
    if (batches && isNewest()) this.set(batches);
  };

  @action private set(batches: PriceBatch[]) {
    this.list = batches;
  }
}
