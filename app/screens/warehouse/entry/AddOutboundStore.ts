import { action, observable } from 'mobx';
import type { FormValues } from '../../../forms/FormObject';
import { fenToYuan } from '../../../services/utils/money';
import { Drb } from '../api';
import { type PickedGoods, RecordListOperateType } from '../records';
import { WHOLE } from './amounts';
import { PriceBatches } from './PriceBatches';
import { SlipStore } from './SlipStore';

export class AddOutboundStore extends SlipStore {
  protected readonly operate = RecordListOperateType.OUTBOUND;
  protected readonly book = Drb.addOutbound;
  readonly batches = new PriceBatches();
  /** How many pieces there are at the chosen price. */
  @observable accessor stockNumber = 0;

  private get price(): number | undefined {
    return this.form.getFieldValue('unitPrice')?.[0];
  }

  @action protected chooseGoods(goods: PickedGoods) {
    super.chooseGoods(goods);
    this.stockNumber = 0;
    this.form.setFieldsValue({ unitPrice: undefined, stockNumber: '', count: 1, totalPrice: '' });
    void this.batches.loadFor(goods.id);
  }

  /** A wheel hands out a list. */
  setPrice = ([price]: number[]) => {
    if (price !== undefined) this.showStock(price, 1);
  };

  setCount = (count: number | string) => {
    const isKnown = this.price !== undefined && WHOLE.test(String(count));
    this.form.setFieldsValue({ totalPrice: isKnown ? fenToYuan(this.price * Math.min(Number(count), this.stockNumber)) : '0' });
  };

  @action private showStock(price: number, wanted: number) {
    this.stockNumber = this.batches.countAt(price);
    const count = Math.max(1, Math.min(wanted, this.stockNumber));
    this.form.setFieldsValue({ stockNumber: String(this.stockNumber), count, totalPrice: fenToYuan(price * count) });
  }

  protected async refresh() {
    await this.batches.loadQuietly();
    if (this.price !== undefined) this.showStock(this.price, this.form.getFieldValue('count'));
  }

  protected correct() {
    const { form, stockNumber } = this;
    if (!stockNumber || !(form.getFieldValue('count') > stockNumber)) return undefined;
    this.showStock(this.price!, stockNumber);
    return `库存只有${stockNumber}，出库物品数量已改为${stockNumber}`;
  }

  protected faultOf() {
    return this.stockNumber ? undefined : '库存不足';
  }

  protected entryOf(values: FormValues) {
    return this.slipOf(values, values.unitPrice[0]);
  }
}
