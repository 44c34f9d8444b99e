import type { FormValues } from '../../../forms/FormObject';
import { notice } from '../../../services/notice';
import { SentOnce } from '../../../services/SentOnce';
import { DEFAULT_SIZE } from '../../../ui/paging';
import { regSpaceWrap } from '../../../ui/regSpaceWrap';
import { Drb } from '../api';
import type { CheckEntry, ListedCheck, PickedGoods } from '../records';
import { EntryStore } from './EntryStore';
import { PriceBatches } from './PriceBatches';

export class AddInventoryStore extends EntryStore {
  readonly batches = new PriceBatches();
  private sending?: { text: string; once: SentOnce<ListedCheck, unknown> };

  protected chooseGoods(goods: PickedGoods) {
    super.chooseGoods(goods);
    this.form.setFieldsValue({ unitPrice: undefined, paperCount: '', realCount: '', surplusCount: '', surplusPrice: '' });
    void this.batches.load(goods.id);
  }

  /** A wheel hands out a list. */
  setPrice = ([price]: number[]) => {
    if (price === undefined) return;
    this.form.setFieldsValue({ paperCount: String(this.batches.countAt(price)) });
    const real: string = this.form.getFieldValue('realCount') ?? '';
    if (/^\d/.test(real)) this.showSurplus(real, price);
  };

  setRealCount = (real: string) => {
    const price: number | undefined = this.form.getFieldValue('unitPrice')?.[0];
    if (price !== undefined) this.showSurplus(real, price);
  };

  private showSurplus(real: string, price: number) {
    const isKnown = /^\d/.test(real);
    const surplus = parseFloat(real) - this.batches.countAt(price);
    this.form.setFieldsValue({
      surplusCount: isKnown ? String(surplus) : '0',
      surplusPrice: isKnown ? ((surplus * price) / 100).toFixed(2) : '0',
    });
  }

  protected async refresh() {
    await this.batches.refresh();
    this.setPrice(this.form.getFieldValue('unitPrice') ?? []);
  }

  protected onRefused() {
    notice.text('填写格式不对请重新输入！');
  }

  protected send({ unitPrice: [unitPrice], paperCount, realCount, note }: FormValues) {
    const { id: itemId, sortId: itemSortId, unit } = this.goods!;
    const surplusCount = Number(realCount) - Number(paperCount);
    const check = {
      itemId,
      itemSortId,
      unit,
      unitPrice,
      paperCount: Number(paperCount),
      realCount: Number(realCount),
      surplusCount,
      surplusPrice: surplusCount * unitPrice,
      note: regSpaceWrap(note),
    };
    return this.sendOnce(check);
  }

  /** Unlike a slip, a check says nothing by which the platform would know it again. With other numbers it is another one. */
  private sendOnce(check: CheckEntry) {
    const text = JSON.stringify(check);
    if (this.sending?.text !== text) this.sending = { text, once: new SentOnce(this.ownChecks, () => undefined) };
    return this.sending.once.send(() => Drb.addInventory(check));
  }

  private ownChecks = async () => {
    const { data } = await Drb.getCheckList({ name: this.goods!.name }, 1, DEFAULT_SIZE);
    return data.filter(({ lastOperator }) => lastOperator === userInfo!.name);
  };
}
